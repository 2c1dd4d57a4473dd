import { satisfaction } from '../../tables/satisfaction';
import { oneOf, record, usableList } from '../shapes';
import type { Adherent } from './member';

/** The journeys after which the member may be asked how it went. */
export type CsatJourney = (typeof satisfaction)[keyof typeof satisfaction];

/** The journeys whose survey is open on this device. */
export type CsatEligibility = CsatJourney[];

export const csatEligibility = usableList(oneOf(...Object.values(satisfaction)));

export type NpsEligibility = { npsEligible: boolean };

export const npsEligibility = record<NpsEligibility>({ npsEligible: oneOf(true, false) });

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
