import type { Sex, UserInfo } from '../../core/server/records/member';
import { StorageKeys } from '../../core/storage/StorageKeys';
import { readText, saveItem, valueForKey } from '../../core/storage/storage';

/** The member who last logged in on this phone, as the login screen greets him. */
export type PrincipalBenifitInfos = {
  adherentName: string;
  adherentSexe?: Sex | null;
  /** Also the login. */
  adherentPhoneNumber: string;
  /** Picture as base64 JPEG. */
  avatar: string | null;
};

const saveCard = (card?: PrincipalBenifitInfos) =>
  saveItem(StorageKeys.principalBenifitInfos, card && JSON.stringify(card));

const readLogin = () => readText(StorageKeys.username).catch(() => null);

/**
 * The card that goes with the remembered login. Each member who logs in leaves one, whether he wants
 * to be remembered or not.
 */
async function readCard(username: string | null): Promise<PrincipalBenifitInfos | null> {
  const card = await valueForKey<PrincipalBenifitInfos>(StorageKeys.principalBenifitInfos);
  return username && card?.adherentPhoneNumber === username ? card : null;
}

/** Whom the login screen knows again: by the login that he had remembered, and with his card. */
export const rememberedMember = {
  /** Null while one of the two is missing. */
  async read(): Promise<(PrincipalBenifitInfos & { username: string }) | null> {
    const card = await readCard(await readLogin());
    return card && { ...card, username: card.adherentPhoneNumber };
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
   * on. Only the card of `oldLogin` goes with it.
   */
  async changeLogin(phone: string, oldLogin: string | null = null): Promise<void> {
    if (!(await readLogin())) return;
    await rememberedMember.keepLogin(phone);
    const card = await readCard(oldLogin);
    if (card) await saveCard({ ...card, adherentPhoneNumber: phone });
  },

  /** Of whom no login is remembered, no new picture is either. */
  async changeAvatar(avatar: string | null): Promise<void> {
    const card = await readCard(await readLogin());
    if (card) await saveCard({ ...card, avatar });
  },
};
