/*
 * Fills a success alert with translated texts: `isActivation` picks the title and the text alike,
 * so the two agree. It holds no state, and `callback` has to set `show` to false.
 */
import { translate } from '../../core/i18n/translate';
import { SuccessAlert } from '../../ui/popups/SuccessAlert';

type Props = {
  show: boolean;
  /** Hides it. */
  callback: () => void;
  /** Whether biometric login was turned on or off. */
  isActivation: boolean;
};

export const SuccessBiometryPopUp = ({ show, callback, isActivation }: Props) => (
  <SuccessAlert
    show={show}
    title={translate(
      isActivation
        ? 'biometrics_success_alert_title'
        : 'biometrics_success_desactivation_alert_title',
    )}
    text={translate(
      isActivation
        ? 'biometrics_success_alert_activation_text'
        : 'biometrics_success_alert_disactivation_text',
    )}
    button={translate('ok')}
    onPress={callback}
  />
);
