import type { Adherent, UserInfo } from '../server/records/member';
import { StorageKeys } from '../storage/StorageKeys';
import { saveItem, valueForKey } from '../storage/storage';
import { isSessionOver } from './session';

/** What the servers last said of the member who is logged in; null for a visitor. */
export const storedMember = () => valueForKey<UserInfo>(StorageKeys.userInfo);

/** Keeps what the servers have just said of the member. After a logout there is nobody to keep. */
export async function keepMember(record: UserInfo): Promise<void> {
  if (!isSessionOver()) await saveItem(StorageKeys.userInfo, JSON.stringify(record));
}

/** Brings the record up to date with what the servers have accepted, without asking them again. */
export async function changeAdherent(changes: Partial<Adherent>): Promise<void> {
  const record = await storedMember();
  if (record) await keepMember({ ...record, adherent: { ...record.adherent, ...changes } });
}
