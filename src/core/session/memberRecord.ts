import { type Adherent, memberShape, type UserInfo } from '../server/records/member';
import { StorageKeys } from '../storage/StorageKeys';
import { saveItem, valueForKey } from '../storage/storage';
import { isSessionOver } from './session';

let changes = 0;
let questions = 0;
/** The question whose answer was kept last. */
let answered = 0;

/** What the servers last said of the member who is logged in; null for a visitor. */
export const storedMember = () => valueForKey(StorageKeys.userInfo, memberShape);

/** After a logout there is nobody to keep. */
async function keepMember(record: UserInfo): Promise<void> {
  if (!isSessionOver()) await saveItem(StorageKeys.userInfo, JSON.stringify(record));
}

/**
 * Asks the servers what they know of the member, and keeps it, unless a later question was answered
 * first. When he changes something meanwhile their answer may be older than that: they are asked again.
 */
export async function renewMember(ask: () => Promise<{ data: UserInfo }>): Promise<UserInfo> {
  const before = changes;
  questions += 1;
  const question = questions;
  const { data } = await ask();
  if (before !== changes) return renewMember(ask);
  if (question > answered) {
    answered = question;
    await keepMember(data);
  }
  return data;
}

/** Brings the record up to date with what the servers have accepted, without asking them again. */
export async function changeAdherent(accepted: Partial<Adherent>): Promise<void> {
  changes += 1;
  const record = await storedMember();
  if (record) await keepMember({ ...record, adherent: { ...record.adherent, ...accepted } });
}
