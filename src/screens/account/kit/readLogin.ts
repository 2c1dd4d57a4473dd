import { KeycloakHelper } from '../../../core/session/KeycloakHelper';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { valueForKey } from '../../../core/storage/storage';

/** What the account of the member who is logged in is named after; null when it can't be told. */
export async function readLogin(): Promise<string | null> {
  const token = await valueForKey<string>(StorageKeys.accessToken);
  return (token && new KeycloakHelper().getPreferredUsername(token)) || null;
}
