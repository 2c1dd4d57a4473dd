import { BiometricsHelper } from '../../../../core/services/BiometricsHelper';

/**
 * Drops what biometric login would log the member in with, as soon as the servers refuse it. Says
 * whether it was on: he may want it back.
 */
export async function dropCredentials(): Promise<boolean> {
  const biometrics = BiometricsHelper.getInstance();
  const wasOn = biometrics.isLoginOn();
  // The servers have changed them, whatever the phone's own store says.
  if (wasOn) await biometrics.removeLoginCredentials().catch(() => undefined);
  return wasOn;
}

/** The same for the owner of a login, who is not logged in. */
export const dropCredentialsOf = (login: string): Promise<boolean> =>
  BiometricsHelper.getInstance()
    .removeLoginCredentialsForForgotedPassword(login)
    .catch(() => false);
