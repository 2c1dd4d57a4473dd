import { BiometricsHelper } from '../../core/services/BiometricsHelper';
import { currentSession } from '../../core/session/session';
import { type LoginData, UserDataManager } from '../../core/session/UserDataManager';

/**
 * Keeps what the identity server has answered to a login, unless its session has ended meanwhile,
 * and the password, in case the member turns on biometric login.
 */
export async function startSession(
  login: LoginData,
  password: string,
  session = currentSession(),
): Promise<void> {
  await UserDataManager.saveLoginData(login, session);
  BiometricsHelper.getInstance().biometryManager();
  await BiometricsHelper.getInstance()
    .setUserPassword(password)
    // It is only kept for an offer: nobody stays outside for it.
    .catch(() => undefined);
}
