import type { Adherent } from './member';

/** The journeys after which the member may be asked how it went. */
export type CsatJourney =
  | 'CREATE_PEC'
  | 'CANCEL_PEC'
  | 'CREATE_AMC'
  | 'CREATE_DEVIS'
  | 'UPDATE_RIB'
  | 'UPLOAD_MISSING_DOCS_PEC'
  | 'UPLOAD_MISSING_DOCS_AMC'
  | 'UPLOAD_MISSING_DOCS_DEVIS'
  | 'UPLOAD_MISSING_DOCS_DOSSIER'
  | 'DETAIL_AMC'
  | 'DETAIL_REPAYMENT'
  | 'DETAIL_PEC'
  | 'DETAIL_DEVIS'
  | 'PHARMACY'
  | 'APPROVED_ESTABLISHMENT'
  | 'MEDICAL_APPOINTMENT'
  | 'NEED_HELP'
  | 'FAQ';

/** The journeys whose survey is open on this device. */
export type CsatEligibility = CsatJourney[];

export type NpsEligibility = { npsEligible: boolean };

export type PlatformName = 'ANDROID' | 'IOS';

/** Whether the member would recommend the app, from 1 to 10. The member's own fields are optional. */
export type NpsRating = {
  platform: PlatformName;
  brand: string;
  model: string;
  rating: number;
  deviceId: string;
  /** Null when nothing was ever typed. */
  message: string | null;
  version: string;
} & Partial<Pick<Adherent, 'contractNumber' | 'adherentNumber' | 'name'>>;

/** How a journey went, from 1 to 5. */
export type CsatRating = NpsRating & {
  journey: CsatJourney;
  /** Seconds. */
  journeyDuration: number;
};
