import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import type { Change } from './Change';

/** The member logs in with another password. */
export const passwordChange: Change = {
  success: {
    title: 'change_password_success_pop_up_title',
    text: 'change_password_success_pop_up_text_info',
    button: 'ok',
  },
  events: {
    refusal: AnalyticsTags.biometryPasswordNotReactivation,
    reactivation: AnalyticsTags.biometryPasswordReactivation,
    success: AnalyticsTags.biometryPasswordSuccessReactivation,
  },
};
