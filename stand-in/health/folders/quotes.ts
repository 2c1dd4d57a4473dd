/*
 * Answers for quotes: one route shows a folder in detail, the other deposits a new quote. A read
 * goes from the member to the folder and then through detail, which reshapes the stored folder
 * into the client's field names and changes nothing. A deposit is checked for its fields here and
 * then handed to the shared deposit function, which stores a folder of kind DEVIS and gives back
 * its number.
 */
import { Hono } from 'hono';
import type { DevisDepositRequest, DevisDetails } from '../../../src/core/server/records/quotes.ts';
import { requireFields } from '../../refusal.ts';
import type { World } from '../../world.ts';
import {
  counterVisitDoctor,
  documentAnswers,
  type Folder,
  groupOf,
  hasLetter,
  isSettled,
  labelOf,
  reimbursed,
  totalReimbursed,
} from './Folder.ts';
import { deposit } from './requests.ts';

/**
 * Amounts and letters depend on the status: unless it is 'AC', the service lines come out as an
 * empty list and the letter's pattern as null. A line with fees of 400 of which 280 is reimbursed
 * shows 120 as not refunded.
 */
function detail(folder: Folder): DevisDetails {
  const { payment, beneficiary, services } = folder;
  const isGranted = folder.status === 'AC';
  // For these two statuses receptionDate is null, while requestDate still shows the day of
  // deposit.
  const isOnlyRegistered = folder.status === 'ET' || folder.status === 'RJ_E';
  return {
    sicknessFile: {
      declarationNumber: folder.number,
      beneficiaryNumber: Number(beneficiary.beneficiaryNumber),
      codeStatus: folder.status,
      mobileStatus: groupOf(folder),
      status: labelOf(folder),
      issuer: folder.issuer,
      sick: beneficiary.beneficiaryName,
      doctor: folder.doctor,
      consultationDate: folder.consulted,
      receptionDate: isOnlyRegistered ? null : folder.received,
      requestDate: folder.received,
      pathology: folder.pathology,
      nature: folder.nature,
      costs: folder.fees,
      grantedPecAmount: isSettled(folder) ? totalReimbursed(folder) : null,
      paiementType: payment?.mode,
      beneficiairy: payment?.payee,
      ...documentAnswers(folder),
    },
    lastCorrespondence:
      isGranted || hasLetter(folder)
        ? {
            correspondenceDate: folder.treated,
            pattern: isGranted ? services.map(({ name }) => name).join(', ') : null,
            correspondanceDetail: folder.motifs.map((pattern) => ({ pattern })),
            ...counterVisitDoctor(folder),
          }
        : null,
    sicknessFilesDetails: isGranted
      ? services.map((service) => ({
          serviceName: service.name,
          costs: service.fees,
          nonRefundedAmount: service.fees - reimbursed(service),
          refundBase: service.base,
          refundRate: service.rate,
          refundStatement: reimbursed(service),
        }))
      : [],
    counterVisitType: folder.counterVisit,
    claimable: folder.claimable,
  };
}

export function quoteRoutes(world: World): Hono {
  const routes = new Hono();

  routes.get('/devis/:number/details', (c) =>
    c.json(detail(world.folders.find(world.member(c), c.req.param('number')))),
  );

  routes.post('/devis', async (c) => {
    const member = world.member(c);
    const request = await c.req.json<DevisDepositRequest>();
    // Presence is checked before deposit reads the body. A doctor is required here, although
    // readStatement would accept a statement without one.
    requireFields(request, 'adherentNumber', 'category', 'contractNumber', 'beneficiaryNumber');
    requireFields(request, 'doctor', 'nature', 'consultationDate', 'fees', 'documents');
    return c.json(deposit(world, member, 'DEVIS', request, request.documents).number);
  });

  return routes;
}
