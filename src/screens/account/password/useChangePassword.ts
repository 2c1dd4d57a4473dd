import { useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';
import { useNewPassword } from '../newPassword/useNewPassword';

async function change(newPassword: string): Promise<void> {
  await fetchData.passwordChangeRequest({ newPassword });
  // The old one is of no use for biometric login any more. The change holds even if this fails.
  await BiometricsHelper.getInstance()
    .setUserPassword(newPassword)
    .catch(() => undefined);
}

/** Gives a member who is logged in another password. */
export function useChangePassword({ send }: Requests) {
  const password = useNewPassword();
  const [isChanged, setChanged] = useState(false);
  return {
    password,
    isChanged,
    passwordChangeRequestApi(newPassword: string) {
      fireTag(AnalyticsTags.changePwdWithNewOne);
      send(
        'new password',
        () => change(newPassword),
        () => setChanged(true),
      );
    },
  };
}
