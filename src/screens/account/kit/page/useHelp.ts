import { createContext, use } from 'react';
import type { AnalyticsTag } from '../../../../core/analytics/AnalyticsTags';

type OpenHelp = (event?: AnalyticsTag) => void;

export const HelpContext = createContext<OpenHelp>(() => undefined);

/** Opens the "Contactez-nous" of the page that it stands in, and counts it under the event given. */
export const useHelp = (): OpenHelp => use(HelpContext);
