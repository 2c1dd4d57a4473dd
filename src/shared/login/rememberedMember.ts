import type { Sex, UserInfo } from '../../core/server/records/member';
import { StorageKeys } from '../../core/storage/StorageKeys';
import { readText, saveItem, valueForKey } from '../../core/storage/storage';

/** The member who last logged in on this phone, as the login screen greets him. */
export type PrincipalBenifitInfos = {
  adherentName: string;
  adherentSexe: Sex;
  /** Also the login. */
  adherentPhoneNumber: string;
  /** Picture as base64 JPEG. */
  avatar: string | null;
};

const saveCard = (card?: PrincipalBenifitInfos) =>
  saveItem(StorageKeys.principalBenifitInfos, card && JSON.stringify(card));

const isLoginKept = async () => Boolean(await readText(StorageKeys.username).catch(() => null));

async function changeCard(
  change: (card: PrincipalBenifitInfos) => PrincipalBenifitInfos | undefined,
): Promise<void> {
  const card = await valueForKey<PrincipalBenifitInfos>(StorageKeys.principalBenifitInfos);
  if (card) await saveCard(change(card));
}

/** Whom the login screen knows again: by the login that he had remembered, and with a card. */
export const rememberedMember = {
  /** Null while one of the two is missing. */
  async read(): Promise<(PrincipalBenifitInfos & { username: string }) | null> {
    const username = await readText(StorageKeys.username).catch(() => null);
    const card = await valueForKey<PrincipalBenifitInfos>(StorageKeys.principalBenifitInfos);
    return username && card ? { ...card, username } : null;
  },

  /** Keeps a login for the next time. Without one, the last is forgotten. */
  keepLogin: (username?: string) => saveItem(StorageKeys.username, username),

  keepCard({ adherent, avatar }: UserInfo): Promise<void> {
    return saveCard({
      adherentName: adherent.name,
      adherentSexe: adherent.sex,
      adherentPhoneNumber: adherent.phone,
      avatar,
    });
  },

  removeCard: () => saveCard(),

  /**
   * A remembered login gives way to a new phone number; where none is remembered, none is from now
   * on. A card stays only if it is that of `oldLogin`: it would greet a member with another's name.
   */
  async changeLogin(phone: string, oldLogin?: string | null): Promise<void> {
    if (!(await isLoginKept())) return;
    await rememberedMember.keepLogin(phone);
    const isOwn = (card: PrincipalBenifitInfos) => card.adherentPhoneNumber === oldLogin;
    await changeCard((card) => (isOwn(card) ? { ...card, adherentPhoneNumber: phone } : undefined));
  },

  /** Of whom no login is remembered, no new picture is either. */
  async changeAvatar(avatar: string | null): Promise<void> {
    if (await isLoginKept()) await changeCard((card) => ({ ...card, avatar }));
  },
};
