import { scale } from '../../../../core/theme/windowDimensions';
import type { HelpSheet } from '../page/StepCard';

/** The rules of a password. */
export const ConfirmPasswordSheet: HelpSheet = {
  title: 'sign_up_account_creation_info_sheet_title',
  texts: [['text', 'forgot_password_third_text_info']],
  height: scale(357),
};
