import { logEvent } from '../../platform/analytics';
import { isProduction } from '../settings/AppConfig';
import type { AnalyticsTag } from './AnalyticsTags';

/** Counts an event, in production builds only. Some names end in the id of what was opened. */
export function fireTag(name: AnalyticsTag | `${AnalyticsTag}_${number}`): void {
  if (isProduction()) logEvent(name);
}
