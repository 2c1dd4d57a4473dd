/*
 * Serves the paged list of claims and quotes, and the detail of one folder, under the French field
 * names of these answers. A request first identifies the member, then reads that member's folders
 * from the shared store, and the functions here translate them. Nothing is changed in a folder on
 * the way.
 */
import { Hono } from 'hono';
import type { DossierMaladieDetail } from '../../../src/core/server/records/claims.ts';
import type { FolderSummary } from '../../../src/core/server/records/folders.ts';
import { Refusal, requireFields } from '../../refusal.ts';
import type { World } from '../../world.ts';
import {
  counterVisitDoctor,
  documentAnswers,
  type Folder,
  groupOf,
  hasLetter,
  isSettled,
  reimbursed,
  totalReimbursed,
} from './Folder.ts';
import { folderPage, type ListRequest, listItem } from './list.ts';

/**
 * The common list item plus three fields about the care.
 */
const summary = (folder: Folder): FolderSummary => ({
  ...listItem(folder),
  medecin: folder.doctor,
  pathologie: folder.pathology,
  nature: folder.nature,
});

/**
 * Without a payment its three fields are undefined, so they drop out of the JSON, whereas unknown
 * amounts are sent as null.
 */
function detail(folder: Folder): DossierMaladieDetail {
  const { payment, beneficiary } = folder;
  // Amounts appear only for "RE" and "AC". A service with fees 186.5, base 160 and rate 70 then
  // gives 112 reimbursed and 74.5 not; in any other status both are null, even if the folder has a
  // payment.
  const settled = isSettled(folder);
  // Used twice below: inside the last letter, and as a list of its own that is empty rather than
  // null when there are no motifs. A counter-visit without motifs still yields a letter, with an
  // empty list in it.
  const correspondanceDetail = folder.motifs.map((motif) => ({ motif }));
  return {
    dossierMaladie: {
      numeroDeclaration: folder.number,
      statutCode: folder.status,
      statutMobile: groupOf(folder),
      typePaiement: payment?.mode,
      beneficiaire: payment?.payee,
      rib: payment?.rib,
      malade: beneficiary.beneficiaryName,
      numeroBeneficiaire: Number(beneficiary.beneficiaryNumber),
      medecin: folder.doctor,
      dateReception: folder.received,
      dateConsultation: folder.consulted,
      dateTraitement: folder.treated,
      pathologie: folder.pathology,
      frais: folder.fees,
      decompte: settled ? totalReimbursed(folder) : null,
      emetteur: folder.issuer,
      ...documentAnswers(folder),
    },
    lastCorrespondence: hasLetter(folder)
      ? {
          correspondenceDate: folder.treated,
          correspondanceDetail,
          pattern: folder.counterVisit && 'Médecin conseil',
          ...counterVisitDoctor(folder),
        }
      : null,
    counterVisitType: folder.counterVisit,
    detailDossiers: folder.services.map((service) => ({
      nomPrestation: service.name,
      fraisEngage: service.fees,
      montantNonRembourse: settled ? service.fees - reimbursed(service) : null,
      baseRembourssement: settled ? service.base : null,
      tauxRemboursement: settled ? service.rate : null,
      decompte: settled ? reimbursed(service) : null,
    })),
    claimable: folder.claimable,
    correspondanceDossiers: correspondanceDetail,
  };
}

/** Claims, and the list that they share with quotes. */
export function claimRoutes(world: World): Hono {
  const routes = new Hono();

  routes.post('/dossierMaladies/declarationsParType', async (c) => {
    const member = world.member(c);
    const request = await c.req.json<ListRequest & { numeroAdherent: unknown; type: string }>();
    requireFields(request, 'numeroAdherent', 'type');
    // The number may come as text or as a number, so both sides are compared as text.
    if (String(request.numeroAdherent) !== String(member.adherent.adherentNumber)) {
      throw new Refusal(403);
    }
    const folders = world.folders.of(member).filter(({ kind }) => kind === request.type);
    return c.json(folderPage(folders, request, summary));
  });

  routes.get('/dossierMaladies/:number/detail', (c) =>
    c.json(detail(world.folders.find(world.member(c), c.req.param('number')))),
  );

  return routes;
}
