import type { HelpRequest, ProspectRequest, SosCallRequest } from '../records/assistance';
import { orElse, text } from '../shapes';
import { healthUrl } from '../url';
import { asMember, asVisitor, expecting } from './calls';

export const assistanceOperations = {
  sosCall: (report: SosCallRequest) =>
    asMember.post(healthUrl`zazidoriv/emergency/pec/sos/call`, report),

  /** Answers with the number that the request got, or with none: it has arrived all the same. */
  assistanceRequest: (request: HelpRequest) =>
    expecting(orElse(text, ''), asMember.post(healthUrl`zazidoriv/assistance`, request)),

  prospectingRequest: (request: ProspectRequest) =>
    asVisitor.post(healthUrl`zazidoriv/prospect`, request),
};
