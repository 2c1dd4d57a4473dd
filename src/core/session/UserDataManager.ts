import { ApiError } from '../server/http';
import { StorageKeys } from '../storage/StorageKeys';
import { deleteItemsFor, saveItem } from '../storage/storage';
import { beginLogin, currentLogin, currentSession } from './session';

/** The identity server's answer to a login and to a renewal. */
export type LoginData = {
  access_token: string;
  refresh_token: string;
  /** The member number. */
  clientID: string | number;
  email?: string;
  sub?: string;
};

const sessionKeys = [
  StorageKeys.userData,
  StorageKeys.userInfo,
  StorageKeys.category,
  StorageKeys.contractNumber,
  StorageKeys.clientId,
  StorageKeys.mail,
  StorageKeys.accessToken,
  StorageKeys.refreshToken,
  StorageKeys.sub,
];

/** False for what a proxy may have answered in place of tokens. */
export function hasTokens(answer: unknown): boolean {
  const { access_token, refresh_token }: Partial<LoginData> = Object(answer);
  return Boolean(access_token && refresh_token);
}

type SessionRecord = [key: string, value: unknown];

const recordsOf = (loginData: LoginData): SessionRecord[] => [
  [StorageKeys.userData, loginData],
  [StorageKeys.clientId, loginData.clientID],
  [StorageKeys.mail, loginData.email],
  [StorageKeys.accessToken, loginData.access_token],
  [StorageKeys.refreshToken, loginData.refresh_token],
  [StorageKeys.sub, loginData.sub],
];

/** Stops when somebody logs in or out meanwhile. */
async function write(records: SessionRecord[]): Promise<void> {
  const login = currentLogin();
  for (const [key, value] of records) {
    if (login !== currentLogin()) return;
    await saveItem(key, JSON.stringify(value));
  }
}

/** The records of the member's session on this phone. */
export const UserDataManager = {
  /**
   * Keeps the answer to a login, unless its session has ended meanwhile. Fails with an answer that
   * nobody can be logged in with.
   */
  async saveLoginData(loginData: LoginData, session = currentSession()): Promise<void> {
    if (!hasTokens(loginData)) throw new ApiError('No tokens came');
    if (session !== currentSession()) return;
    beginLogin();
    // What was known of another member, whose session nobody has ended, goes first.
    await write([[StorageKeys.userInfo, undefined], ...recordsOf(loginData)]);
  },

  /** Keeps the answer to a renewal. It is the same member's: what it does not say stays as it is. */
  saveRenewedData: (loginData: LoginData): Promise<void> =>
    write(recordsOf(loginData).filter(([, value]) => value != null)),

  /** Starts the removal of the session's records and does not wait for it. */
  deleteAll(): void {
    void deleteItemsFor(sessionKeys);
  },
};
