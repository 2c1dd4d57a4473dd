import { BiometricsHelper } from '../../../../core/services/BiometricsHelper';
import { storedMember } from '../../../../core/session/memberRecord';

/**
 * Drops what biometric login would log the member in with, as soon as the servers refuse it. Says
 * whether it was on: he may want it back.
 */
export async function dropCredentials(): Promise<boolean> {
  const wasOn = BiometricsHelper.getInstance().isLoginOn();
  const member = await storedMember();
  // Also while the sensor can't be used: it may come back.
  if (member) await dropCredentialsOf(member.adherent.phone);
  return wasOn;
}

/** The same for the owner of a login, who is not logged in. */
export const dropCredentialsOf = (login: string): Promise<boolean> =>
  BiometricsHelper.getInstance()
    .removeLoginCredentialsForForgotedPassword(login)
    .catch(() => false);
