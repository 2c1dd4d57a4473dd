/*
 * Asks the member to confirm a change of biometric login, with one alert for both directions. The
 * flag picks a set of translation keys, and the two answers go back to the owner, which also
 * decides when the alert closes.
 */
import { BiometricIdIcon } from '../../../assets/startup/BiometricIdIcon';
import { translate } from '../../../core/i18n/translate';
import { biometricId } from '../../../core/services/biometricId';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { Answers } from '../../../ui/popups/Answers';
import { PictureAlert } from '../../../ui/popups/PictureAlert';

type Props = {
  showModal: boolean;
  /** Whether the member is turning biometric login on or off. */
  isSecurityActivated: boolean;
  /** Cancels. */
  firstButtonFunction: () => void;
  /** Confirms. */
  secondButtonFunction: () => void;
};

/**
 * `as const` keeps each key as its literal type instead of widening it to `string`.
 */
const activation = {
  title: 'biometrics_settings_activated_Modale_Title',
  message: 'biometrics_settings_activated_Modale_message',
  confirm: 'biometrics_settings_activate_Modale_button',
} as const;

const deactivation = {
  title: 'biometrics_settings_desactivated_Modale_Title',
  message: 'biometrics_settings_desactivated_Modale_message',
  confirm: 'biometrics_settings_desactivate_Modale_button',
} as const;

/**
 * The toggle has already moved when this shows, so true means that activation is being asked for,
 * not that it has been done: on picks `activation`, off picks `deactivation`.
 */
export function SecurityAlert({ showModal, isSecurityActivated, ...actions }: Props) {
  const texts = isSecurityActivated ? activation : deactivation;
  return (
    <PictureAlert
      visible={showModal}
      drawing={
        <BiometricIdIcon
          typeID={biometricId.faceAndTouchID}
          width={scale(56)}
          height={scale(63)}
          color={color.forestGreen}
        />
      }
      title={translate(texts.title)}
      message={translate(texts.message)}
    >
      <Answers
        no={translate('biometrics_settings_cancel_Modale_button')}
        yes={translate(texts.confirm).trim()}
        onNo={actions.firstButtonFunction}
        onYes={actions.secondButtonFunction}
      />
    </PictureAlert>
  );
}
