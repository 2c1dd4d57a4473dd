import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import type { Change } from './Change';

/** The member logs in with another phone number. */
export const loginChange = (phone: string): Change => ({
  username: phone,
  success: {
    title: 'forgot_password_success_pop_up_title',
    text: 'change_id_success_text_pop_up',
    button: 'forgot_password_success_pop_up_button',
  },
  events: {
    refusal: AnalyticsTags.biometryChangeIdNotReactivation,
    reactivation: AnalyticsTags.biometryChangeIdReactivation,
    success: AnalyticsTags.biometryChangeIdSuccessReactivation,
  },
});
