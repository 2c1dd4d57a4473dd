import { useState } from 'react';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { dropCredentialsOf } from '../kit/change/dropCredentials';
import { useNewPassword } from '../kit/newPassword/useNewPassword';

export type TemporaryPasswordProps = ScreenProps<'ChangeTemporaryPasswordScreen'>;

/** Puts a password of the member's own in the place of one that was made for him. */
export function useTemporaryPassword(props: TemporaryPasswordProps, requests: Requests) {
  const { componentId, data: phone = '', otherData: temporaryPassword = '', refresh } = props;
  const password = useNewPassword();
  const [showSccessPopUp, setShowSccessPopUp] = useState(false);

  function changeTemporaryPasswordApi(newPassword: string) {
    const change = async () => {
      await fetchData.changeTemporaryPassword({ password: newPassword, phone, temporaryPassword });
      // They hold the password that the temporary one has replaced.
      await dropCredentialsOf(phone);
    };
    requests.send('new password', change, () => setShowSccessPopUp(true));
  }

  return {
    password,
    showSccessPopUp,
    confirm: () => password.confirm(changeTemporaryPasswordApi),
    finish() {
      setShowSccessPopUp(false);
      pop(componentId);
      refresh?.();
    },
  };
}
