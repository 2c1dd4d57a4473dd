import type {
  HelpRequest,
  HelpRequestReference,
  ProspectRequest,
  SosCallRequest,
} from '../records/assistance';
import { healthUrl } from '../url';
import { asMember, asVisitor } from './calls';

export const assistanceOperations = {
  sosCall: (report: SosCallRequest) =>
    asMember.post(healthUrl`zazidoriv/emergency/pec/sos/call`, report),

  assistanceRequest: (request: HelpRequest) =>
    asMember.post<HelpRequestReference>(healthUrl`zazidoriv/assistance`, request),

  prospectingRequest: (request: ProspectRequest) =>
    asVisitor.post(healthUrl`zazidoriv/prospect`, request),
};
