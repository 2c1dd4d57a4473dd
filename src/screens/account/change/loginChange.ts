/*
 * Describes a change of login for the pop-ups after it: their texts, their events, and what a yes
 * or a no does to the phone. Both answers call `keepLogin` first; a yes then saves credentials for
 * the new number, a no removes those there are.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';
import { changeAdherent } from '../../../core/session/memberRecord';
import { rememberedMember } from '../../../shared/login/rememberedMember';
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
  // Each step waits for the one before. If one throws, the rest don't run and the caller gets the
  // failure.
  async reactivate() {
    await rememberedMember.keepLogin();
    // The credentials take their login from there.
    await changeAdherent({ phone });
    await BiometricsHelper.getInstance().saveLoginCredentials();
  },
  async forget() {
    await rememberedMember.keepLogin();
    await BiometricsHelper.getInstance().removeLoginCredentials();
  },
});
