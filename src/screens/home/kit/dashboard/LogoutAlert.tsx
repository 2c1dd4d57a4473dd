/*
 * Shows the question before a logout, with a power icon, a title, a message and the answers no and
 * yes. It is steered wholly from outside: it neither hides itself nor logs anybody out, but passes
 * each answer to its callback.
 */
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { Icon } from '../../../../ui/icon/Icon';
import { Answers } from '../../../../ui/popups/Answers';
import { PictureAlert } from '../../../../ui/popups/PictureAlert';

type Props = {
  /**
   * Neither answer changes this here, so the parent has to set it back to false in both callbacks,
   * as `MemberMenu` does.
   */
  showModal: boolean;
  /** Stays. */
  firstButtonFunction: () => void;
  /** Leaves. */
  secondButtonFunction: () => void;
};

/** Asks before a member logs out. */
export const LogoutAlert = ({ showModal, firstButtonFunction, secondButtonFunction }: Props) => (
  <PictureAlert
    visible={showModal}
    drawing={<Icon name="power" size={scale(40)} color={color.flushOrange} />}
    drawingTestID="profile_logout_icon"
    title={translate('profile_logout_title')}
    titleTestID="profile_logout_title"
    message={translate('profile_logout_message')}
    messageTestID="profile_logout_message"
  >
    <Answers
      no={translate('no')}
      yes={translate('yes')}
      noColor={color.emperor}
      onNo={firstButtonFunction}
      onYes={secondButtonFunction}
      testID="profile_logout"
    />
  </PictureAlert>
);
