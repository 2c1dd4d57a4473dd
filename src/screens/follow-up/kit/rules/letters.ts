import type { AnalyticsTag } from '../../../../core/analytics/AnalyticsTags';
import type { TextKey } from '../../../../core/i18n/translate';

/** What the insurer wrote on a folder. */
export type Letter = {
  /** "E-document", by the key that its folder has for it. */
  title: TextKey;
  /** Which document it is. */
  name: TextKey;
  /** Counts its downloads. */
  event?: AnalyticsTag;
  /** Of a folder that is paid: how the insurer worked it out. */
  isStatement?: boolean;
};
