/*
 * Asks which satisfaction and NPS questions are still open, and posts the ratings that answer
 * them.
 */
import {
  type CsatRating,
  csatEligibility,
  type NpsRating,
  npsEligibility,
  type PlatformName,
} from '../records/surveys';
import { requestAPI } from '../requestAPI';
import { healthUrl, query } from '../url';
import { asMember, expecting } from './calls';

export const surveyOperations = {
  // Goes to `requestAPI` directly because the device is named by the `deviceId` option, not in the
  // address. The token is taken when there is one, so visitors can ask too.
  getSatisfaction: (deviceId: string) =>
    expecting(
      csatEligibility,
      requestAPI({
        method: 'get',
        urlString: healthUrl`zazidoriv/satisfaction/csat/eligibility`,
        useBearerToken: true,
        deviceId,
      }),
    ),

  satisfactionRate: (rating: CsatRating) =>
    asMember.post(healthUrl`zazidoriv/satisfaction/csat/rate`, rating),

  getNps: (platform: PlatformName) =>
    expecting(
      npsEligibility,
      asMember.get(healthUrl`zazidoriv/satisfaction/nps/eligibility` + query({ platform })),
    ),

  npsRate: (rating: NpsRating) => asMember.post(healthUrl`zazidoriv/satisfaction/nps/rate`, rating),
};
