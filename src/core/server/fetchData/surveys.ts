import type {
  CsatEligibility,
  CsatRating,
  NpsEligibility,
  NpsRating,
  PlatformName,
} from '../records/surveys';
import { requestAPI } from '../requestAPI';
import { healthUrl, query } from '../url';
import { asMember } from './calls';

export const surveyOperations = {
  getSatisfaction: (deviceId: string) =>
    requestAPI<CsatEligibility>({
      method: 'get',
      urlString: healthUrl`zazidoriv/satisfaction/csat/eligibility`,
      useBearerToken: true,
      deviceId,
    }),

  satisfactionRate: (rating: CsatRating) =>
    asMember.post(healthUrl`zazidoriv/satisfaction/csat/rate`, rating),

  getNps: (platform: PlatformName) =>
    asMember.get<NpsEligibility>(
      healthUrl`zazidoriv/satisfaction/nps/eligibility` + query({ platform }),
    ),

  npsRate: (rating: NpsRating) => asMember.post(healthUrl`zazidoriv/satisfaction/nps/rate`, rating),
};
