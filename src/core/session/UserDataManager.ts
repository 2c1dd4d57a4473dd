import { StorageKeys } from '../storage/StorageKeys';
import { deleteItemsFor, saveItem } from '../storage/storage';
import { currentSession } from './session';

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

/** The records of the member's session on this phone. */
export const UserDataManager = {
  /** Keeps an answer of the identity server, unless its session has ended meanwhile. */
  async saveLoginData(loginData: LoginData, session = currentSession()): Promise<void> {
    const records: [key: string, value: unknown][] = [
      [StorageKeys.userData, loginData],
      [StorageKeys.clientId, loginData.clientID],
      [StorageKeys.mail, loginData.email],
      [StorageKeys.accessToken, loginData.access_token],
      [StorageKeys.refreshToken, loginData.refresh_token],
      [StorageKeys.sub, loginData.sub],
    ];
    for (const [key, value] of records) {
      if (session !== currentSession()) return;
      await saveItem(key, JSON.stringify(value));
    }
  },

  /** Starts the removal of the session's records and does not wait for it. */
  deleteAll(): void {
    void deleteItemsFor(sessionKeys);
  },
};
