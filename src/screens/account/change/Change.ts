import type { AnalyticsTag } from '../../../core/analytics/AnalyticsTags';
import type { TextKey } from '../../../core/i18n/translate';

/** What belongs to one kind of change after which a member has to log in anew. */
export type Change = {
  /** The login that he has from now on, if that is what has changed. */
  username?: string;
  /** Said where biometric login is off. */
  success: { title: TextKey; text: TextKey; button: TextKey };
  /** What his answers are counted as where it is on, and the "OK" at the end. */
  events: { refusal: AnalyticsTag; reactivation: AnalyticsTag; success: AnalyticsTag };
  /** Saves credentials that let him in again. Fails when there is nothing to save. */
  reactivate: () => Promise<void>;
  /** Drops what would be refused from now on. */
  forget: () => Promise<unknown>;
};
