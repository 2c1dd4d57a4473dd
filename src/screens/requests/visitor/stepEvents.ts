import { type AnalyticsTag, AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import type { EditableStep } from './pecOfflineValidator';

type StepEvents = {
  /** "Continuer", whatever comes of it. */
  next: AnalyticsTag;
  /** The pencil of the recap, and a change that is kept. */
  edit?: AnalyticsTag;
  save?: AnalyticsTag;
};

/** What is counted of each step. */
export const stepEvents: Record<EditableStep, StepEvents> = {
  phone: { next: AnalyticsTags.pecExternConfimPhone },
  identity: {
    next: AnalyticsTags.pecExternUserInfo,
    edit: AnalyticsTags.pecExternChangeInfo,
    save: AnalyticsTags.pecExternSaveInfo,
  },
  service: {
    next: AnalyticsTags.pecExternPrestationDetail,
    edit: AnalyticsTags.pecExternChangePrestation,
    save: AnalyticsTags.pecExternSavePrestation,
  },
  documents: {
    next: AnalyticsTags.pecExternAddDocument,
    edit: AnalyticsTags.pecExternChangeDocument,
    save: AnalyticsTags.pecExternSaveDocument,
  },
};
