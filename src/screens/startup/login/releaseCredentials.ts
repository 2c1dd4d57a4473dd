import { fromBase64 } from '../../../core/server/encoding';
import { BiometricsHelper, type LoginCredentials } from '../../../core/services/BiometricsHelper';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { valueForKey } from '../../../core/storage/storage';

/** What biometric login logs in with, once the sensor knows the member; null when it doesn't. */
export async function releaseCredentials(): Promise<LoginCredentials | null> {
  if (!(await BiometricsHelper.getInstance().verifySignature())) return null;
  const saved = await valueForKey<LoginCredentials>(StorageKeys.loginCredentials);
  return saved && { username: saved.username, password: fromBase64(saved.password) };
}
