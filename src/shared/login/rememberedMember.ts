import type { Sex, UserInfo } from '../../core/server/records/member';
import { StorageKeys } from '../../core/storage/StorageKeys';
import { deleteItemFor, readText, saveItem, valueForKey } from '../../core/storage/storage';

/** The member who last logged in on this phone, as the login screen greets him. */
export type PrincipalBenifitInfos = {
  adherentName: string;
  adherentSexe: Sex;
  /** Also the login. */
  adherentPhoneNumber: string;
  /** Picture as base64 JPEG. */
  avatar: string | null;
};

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
    const card: PrincipalBenifitInfos = {
      adherentName: adherent.name,
      adherentSexe: adherent.sex,
      adherentPhoneNumber: adherent.phone,
      avatar,
    };
    return saveItem(StorageKeys.principalBenifitInfos, JSON.stringify(card));
  },

  removeCard: () => deleteItemFor(StorageKeys.principalBenifitInfos),
};
