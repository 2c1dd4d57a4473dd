import type { AnalyticsTag } from '../../../../core/analytics/AnalyticsTags';
import type { TextKey } from '../../../../core/i18n/translate';

/** What belongs to one kind of change after which a member has to log in anew. */
export type Change = {
  /** The login that he has from now on, if that is what has changed. */
  username?: string;
  /** Said where biometric login was off. */
  success: { title: TextKey; text: TextKey; button: TextKey };
  /** What his answers are counted as where it was on, and the "OK" at the end. */
  events: { refusal: AnalyticsTag; reactivation: AnalyticsTag; success: AnalyticsTag };
};

/** What a change that the servers have accepted has done to the phone. */
export type Changed = {
  /** Biometric login was on: its credentials are gone. */
  hadBiometry: boolean;
};
