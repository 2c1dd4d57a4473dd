/*
 * Sends another password to the server and then renews the login kept on the phone. `changed`
 * stays null until `change` has resolved, and then carries `hadBiometry`. The order inside
 * `change` matters, because the old credentials go before the new password is stored.
 */
import { useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';
import type { Changed } from '../kit/change/Change';
import { dropCredentials } from '../kit/change/dropCredentials';
import { useNewPassword } from '../kit/newPassword/useNewPassword';

async function change(newPassword: string): Promise<Changed> {
  // A rejection here ends `change`, so the phone keeps its old credentials when the server has not
  // taken the password.
  await fetchData.passwordChangeRequest({ newPassword });
  const hadBiometry = await dropCredentials();
  // For new ones. The change holds even if this fails.
  await BiometricsHelper.getInstance()
    .setUserPassword(newPassword)
    .catch(() => undefined);
  return { hadBiometry };
}

/** Gives a member who is logged in another password. */
export function useChangePassword({ send }: Requests) {
  const password = useNewPassword();
  const [changed, setChanged] = useState<Changed | null>(null);
  return {
    password,
    changed,
    passwordChangeRequestApi(newPassword: string) {
      fireTag(AnalyticsTags.changePwdWithNewOne);
      send('new password', () => change(newPassword), setChanged);
    },
  };
}
