/*
 * Shows the pop-ups after a change and ends in a logout. `hadBiometry` picks the first one: the
 * success message without it, the question with it. A yes runs the prompt, then the save, then the
 * third pop-up. A no leaves at once, because the change has dropped the old credentials before
 * this is shown; a save that fails leaves too, for the same reason.
 */
import { useState } from 'react';
import { fireTag } from '../../../../core/analytics/fireTag';
import { translate } from '../../../../core/i18n/translate';
import { useRequests } from '../../../../core/requests/useRequests';
import { BiometricsHelper } from '../../../../core/services/BiometricsHelper';
import { AppManager } from '../../../../core/session/AppManager';
import { SuccessBiometryPopUp } from '../../../../shared/biometrics/SuccessBiometryPopUp';
import { SuccessAlert } from '../../../../ui/popups/SuccessAlert';
import { BiometryReActivationAlert } from './BiometryReActivationAlert';
import type { Change, Changed } from './Change';

type PopUp = 'success' | 'question' | 'reactivated';

/**
 * Stands where a change has just succeeded: says so, asks whether biometric login is to go on, and
 * logs the member out, whatever he answers.
 */
export function AfterChange({ username, success, events, hadBiometry }: Change & Changed) {
  const biometrics = BiometricsHelper.getInstance();
  // Only the value at the first render counts; from then on `setPopUp` alone decides.
  const [popUp, setPopUp] = useState<PopUp | null>(hadBiometry ? 'question' : 'success');
  const { send } = useRequests();

  // Closes the pop-up without waiting for the logout to end.
  function leave() {
    setPopUp(null);
    void AppManager.logOut(true);
  }

  // Relies on the stored member being up to date: the credentials take their login from it, and
  // useChangeUserIds has put the new number there before it sets `changed`.
  const save = () =>
    send(
      'credentials',
      () => biometrics.saveLoginCredentials(),
      () => setPopUp('reactivated'),
      leave,
    );

  function reactivate() {
    // The event belongs to the task, not before `send`: a second press during a running request
    // doesn't start the task, and so isn't counted.
    const prompt = () => {
      fireTag(events.reactivation);
      return biometrics.verifySignature();
    };
    // False, from a prompt that wasn't passed, saves nothing and leaves the question on show.
    const onEnd = (isPassed: boolean) => isPassed && save();
    // After a prompt that is cancelled or fails, both answers are still open.
    send('credentials', prompt, onEnd, () => undefined);
  }

  return (
    <>
      <SuccessAlert
        show={popUp === 'success'}
        title={translate(success.title)}
        text={translate(success.text, username)}
        button={translate(success.button)}
        onPress={leave}
      />
      <BiometryReActivationAlert
        showModal={popUp === 'question'}
        firstButtonFunction={() => {
          fireTag(events.refusal);
          leave();
        }}
        secondButtonFunction={reactivate}
        username={username}
      />
      <SuccessBiometryPopUp
        show={popUp === 'reactivated'}
        callback={() => {
          fireTag(events.success);
          leave();
        }}
        isActivation
      />
    </>
  );
}
