/*
 * Reads the history of RIB requests and the document of a single one, and posts new requests, all
 * as the member.
 */
import type { Adherent } from '../records/member';
import { type RibDemande, type RibUpdateRequest, ribDocument, ribHistory } from '../records/rib';
import { healthUrl } from '../url';
import { asMember, expecting } from './calls';
import { operationCode } from './operationCode';

export const ribOperations = {
  getRibHistory: () => expecting(ribHistory, asMember.get(healthUrl`zazidoriv/rib/history`)),

  /** Only a rejected request has a document. */
  getRejectedFile: (id: NonNullable<RibDemande['id']>) =>
    expecting(ribDocument, asMember.get(healthUrl`zazidoriv/rib/${id}/document-infos`)),

  async submitRibUpdateRequest(adherent: Adherent, rib: string, operationId: string) {
    // The code is awaited while the body is built, so nothing is posted when getting it fails. The
    // member's identifiers come from the caller's `adherent`; unlike `createPEC`, nothing is
    // looked up in the session.
    const data: RibUpdateRequest = {
      typeDemande: 'MODIFICATION_RIB',
      numeroAdherent: adherent.adherentNumber,
      numeroContrat: adherent.contractNumber,
      categorie: adherent.category,
      rib,
      operationCode: await operationCode(operationId),
    };
    return asMember.post(healthUrl`zazidoriv/rib`, data);
  },
};
