/*
 * Shows one of three pop-ups at a time and ends in a logout. The first one depends on whether
 * biometric login is on: a plain success message, or the question whether to turn it on again. A
 * yes goes through the prompt, then `change.reactivate`, then the last pop-up; a no, or a save
 * that fails, goes through `change.forget`. Whichever way is taken, the pop-ups close in `leave`.
 */
import { useState } from 'react';
import { fireTag } from '../../../core/analytics/fireTag';
import { translate } from '../../../core/i18n/translate';
import { useRequests } from '../../../core/requests/useRequests';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';
import { AppManager } from '../../../core/session/AppManager';
import { SuccessBiometryPopUp } from '../../../shared/biometrics/SuccessBiometryPopUp';
import { SuccessAlert } from '../../../ui/popups/SuccessAlert';
import { BiometryReActivationAlert } from './BiometryReActivationAlert';
import type { Change } from './Change';

type PopUp = 'success' | 'question' | 'reactivated';

/**
 * Stands where a change has just succeeded: says so, asks whether biometric login is to go on, and
 * logs the member out, whatever he answers.
 */
export function AfterChange({ username, success, events, ...change }: Change) {
  const biometrics = BiometricsHelper.getInstance();
  // The initializer runs on the first render only, so credentials that are saved or dropped later
  // don't swap the pop-up on show.
  const [popUp, setPopUp] = useState<PopUp | null>(() =>
    biometrics.isLoginOn() ? 'question' : 'success',
  );
  const { send } = useRequests();

  function leave() {
    setPopUp(null);
    void AppManager.logOut(true);
  }

  // `leave` follows success and failure alike: he is logged out even when the credentials couldn't
  // be dropped.
  const forget = () => send('credentials', change.forget, leave, leave);
  const save = () => send('credentials', change.reactivate, () => setPopUp('reactivated'), forget);

  function reactivate() {
    fireTag(events.reactivation);
    const onEnd = (isPassed: boolean) => isPassed && save();
    // After a prompt that is cancelled or fails, both answers are still open.
    send(
      'credentials',
      () => biometrics.verifySignature(),
      onEnd,
      () => undefined,
    );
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
          // Comes before the request, so a refusal is counted even if `forget` then fails.
          fireTag(events.refusal);
          forget();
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
