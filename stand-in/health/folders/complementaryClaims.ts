/*
 * Lists complementary claims, shows one, and lets members deposit or edit them. Unlike the other
 * kinds, their detail uses mostly English field names and splits the amounts differently. Deposits
 * and edits both turn the request into a common statement, which the shared request functions
 * read. An edit works on the folder held in the store, so later lists and details show it at once.
 */
import { Hono } from 'hono';
import type {
  AmcDepositRequest,
  AmcFileDetail,
  EditPayload,
} from '../../../src/core/server/records/complementaryClaims.ts';
import { explained, requireFields } from '../../refusal.ts';
import type { World } from '../../world.ts';
import {
  asksForDocuments,
  counterVisitDoctor,
  documentAnswer,
  type Folder,
  groupOf,
  hasLetter,
  isSettled,
  labelOf,
  reimbursed,
  totalReimbursed,
} from './Folder.ts';
import { folderPage, listItem } from './list.ts';
import { deposit, readStatement, takeDocuments } from './requests.ts';

/** Until the employer has validated it. */
const isEditable = ({ status }: Folder) => status === 'EA';

/**
 * The two flags tell the app what the member may do: edit while the status is "EA", add documents
 * while it is "CI_C" or "CI_M". No status allows both.
 */
function detail(folder: Folder): AmcFileDetail {
  const { payment, beneficiary } = folder;
  // When settled, the fees of a service split into three parts that add up again. Fees 186.5, base
  // 160 and rate 70 give 26.5 above the base, 48 of the base that is not reimbursed, and 112 as
  // countdown. Claims report the first two as one sum, 74.5.
  const settled = isSettled(folder);
  return {
    sicknessFile: {
      declarationNumber: folder.number,
      beneficiaryNumber: Number(beneficiary.beneficiaryNumber),
      rank: beneficiary.type,
      sick: beneficiary.beneficiaryName,
      nature: folder.nature,
      pathology: folder.pathology,
      doctor: folder.doctor,
      consultationDate: folder.consulted,
      costs: folder.fees,
      codeStatus: folder.status,
      mobileStatut: groupOf(folder),
      status: labelOf(folder),
      treatmentDate: folder.treated,
      receptionDate: folder.received,
      paimentType: payment?.mode,
      paymentMethod: payment?.mode,
      beneficiary: payment?.payee,
      countdown: settled ? totalReimbursed(folder) : null,
      rib: payment?.rib,
      issuer: folder.issuer,
      documents: folder.documents.map((document) => ({
        ...documentAnswer(document),
        numeroDM: document.complement ? null : folder.number,
      })),
    },
    amcEdit: isEditable(folder),
    amcUpload: asksForDocuments(folder),
    lastCorrespondence: hasLetter(folder)
      ? {
          correspondanceDetail: folder.motifs.map((motif) => ({ motif })),
          ...counterVisitDoctor(folder),
        }
      : null,
    fileCorrespondence: folder.counterVisit !== null,
    fileDetails: folder.services.map((service) => ({
      serviceName: service.name,
      costsIncurred: service.fees,
      amountNotRefunded: settled ? service.fees - service.base : null,
      refundBasis: settled ? service.base : null,
      amountAlereadyRefunded: settled ? service.base - reimbursed(service) : null,
      countdown: settled ? reimbursed(service) : null,
    })),
    counterVisitType: folder.counterVisit,
    claimable: folder.claimable,
  };
}

export function complementaryClaimRoutes(world: World): Hono {
  const routes = new Hono();

  routes.post('/amc/list', async (c) => {
    // The kind is fixed here, while the list of claims and quotes takes it from the request.
    const folders = world.folders.of(world.member(c)).filter(({ kind }) => kind === 'AMC');
    return c.json(folderPage(folders, await c.req.json(), listItem));
  });

  routes.get('/amc/:number/detail', (c) =>
    c.json(detail(world.folders.find(world.member(c), c.req.param('number')))),
  );

  routes.post('/amc', async (c) => {
    const member = world.member(c);
    const request = await c.req.json<AmcDepositRequest>();
    requireFields(request, 'beneficiaryNumber', 'doctor', 'type', 'consultationDate');
    requireFields(request, 'engagedFees', 'documents');
    // The shared functions read "nature" and "fees", which this request calls "type" and
    // "engagedFees".
    const statement = { ...request, nature: request.type, fees: request.engagedFees };
    return c.json({
      reference: deposit(world, member, 'AMC', statement, request.documents).number,
    });
  });

  routes.post('/amc/update', async (c) => {
    const member = world.member(c);
    const request = await c.req.json<EditPayload & Omit<AmcDepositRequest, 'doctor'>>();
    requireFields(request, 'declarationNumber', 'beneficiaryNumber', 'type', 'consultationDate');
    requireFields(request, 'engagedFees', 'idDocumentsToDelete', 'documents');
    // Looked up among the member's own folders, so the number of someone else's gives 404.
    const folder = world.folders.find(member, request.declarationNumber);
    // Checked before anything is read into the folder or any document is taken: a refused edit
    // leaves both as they were.
    if (!isEditable(folder)) {
      throw explained(400, 'Modification impossible', 'Votre employeur a validé ce dossier.');
    }
    const statement = { ...request, nature: request.type, fees: request.engagedFees };
    // Folder documents have numeric ids, and a Set compares without converting: "12" would not
    // match 12. Ids that the folder doesn't have are ignored.
    const deleted = new Set(request.idDocumentsToDelete.map(Number));
    // Changes the folder in place, since the store holds this very object. Both arguments are
    // worked out before the first field is assigned, so a refusal while reading the statement or
    // taking documents leaves the folder unchanged. Documents that stay come first, new ones after
    // them.
    Object.assign(folder, readStatement(member, statement), {
      documents: [
        ...folder.documents.filter(({ id }) => !deleted.has(id)),
        ...takeDocuments(world, request.documents),
      ],
    });
    return c.json({});
  });

  return routes;
}
