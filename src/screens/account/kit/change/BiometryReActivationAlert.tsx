import { SmilingFace } from '../../../../assets/startup/SmilingFace';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { Answers } from '../../../../ui/popups/Answers';
import { PictureAlert } from '../../../../ui/popups/PictureAlert';

type Props = {
  showModal: boolean;
  /** Leaves biometric login off. */
  firstButtonFunction: () => void;
  /** Turns it on again. */
  secondButtonFunction: () => void;
  /** The new login. Without it, the password has changed. */
  username?: string;
};

/** Says that a change has turned biometric login off, and offers to turn it on again. */
export const BiometryReActivationAlert = ({ showModal, username, ...answers }: Props) => (
  <PictureAlert
    visible={showModal}
    drawing={<SmilingFace color={color.forestGreen} width={scale(56)} height={scale(56)} />}
    title={translate(
      username ? 'biometrics_change_username_title' : 'biometrics_change_password_title',
    ).trim()}
    message={translate(
      username
        ? 'biometrics_change_username_description'
        : 'biometrics_change_password_description',
      username,
    )}
  >
    <Answers
      no={translate('biometrics_change_credentials_not_now')}
      yes={translate('biometrics_change_credentials_reactivation')}
      onNo={answers.firstButtonFunction}
      onYes={answers.secondButtonFunction}
    />
  </PictureAlert>
);
