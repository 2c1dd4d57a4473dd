/*
 * Creates, cancels and completes prior approvals. Files are uploaded beforehand under an
 * operationCode and wait there: waitingFiles looks at them for the checks, and takeFiles is called
 * only once the request is accepted. The functions change the stored approvals directly, and set
 * the treated date together with the status.
 */
import type { UserInfo } from '../../../src/core/server/records/member.ts';
import type { CancelPecRequest, CreatePecRequest } from '../../../src/core/server/records/pec.ts';
import { explained, requireFields } from '../../refusal.ts';
import type { SentDocument, World } from '../../world.ts';
import { takeFiles, waitingFiles } from '../documents/waitingFiles.ts';
import { beneficiaryOf, completeFolder, requireDocuments } from '../folders/requests.ts';
import { form, kindOf } from './forms.ts';
import type { PriorApproval } from './PriorApproval.ts';

/**
 * Replaces the upload code with the kind shown to members: 'DEV_ADH' becomes 'Devis', and an
 * unknown code 'Autres'.
 */
const kept = (files: SentDocument[]): PriorApproval['documents'] =>
  files.map(({ id, name, code }) => ({ id, name, kind: kindOf(code) }));

/** A new request waits for the employer. */
export function create(world: World, member: UserInfo, request: CreatePecRequest): PriorApproval {
  requireFields(request, 'categorie', 'numeroContrat', 'dateConsultation', 'telephone');
  requireFields(request, 'numeroAdherent', 'numeroBeneficiaire', 'medecin', 'typePrestataire');
  requireFields(request, 'operationCode', 'montantEnregistre');
  const { operationCode, montantEnregistre: fees } = request;
  const beneficiary = beneficiaryOf(member, request.numeroBeneficiaire);
  // The codes in the form are text and the request sends a number, so '12' is converted to match
  // 12. A request that sends the text '12' finds no provider.
  const provider = form.prestataires.find(
    ({ codeTypePrestataire }) => Number(codeTypePrestataire) === request.typePrestataire,
  );
  if (!provider || typeof fees !== 'number') {
    throw explained(400, 'Demande incorrecte', 'Vérifiez le type de prestataire et les frais.');
  }
  const files = waitingFiles(world, member, operationCode);
  // With files coded ORD_ADH and DEV_ADH only, CIN_ADH is missing and the request is refused.
  // AUTRE_ADH is marked 'N', so it never counts as missing.
  const isMissing = ({ code, obligatoire }: (typeof form.documents)[number]) =>
    obligatoire === 'O' && !files.some((file) => file.code === code);
  if (form.documents.some(isMissing)) {
    throw explained(400, 'Documents manquants', 'Veuillez joindre les documents obligatoires.');
  }
  // The checks are all above this point, so a refused request draws no number and leaves its files
  // waiting. Services stay empty at first, and so does the granted amount.
  const approval: PriorApproval = {
    number: String(world.nextNumber()),
    status: '1',
    requested: world.clock.day(),
    treated: world.clock.day(),
    beneficiary,
    provider: provider.typePrestataire,
    city: null,
    doctor: request.medecin,
    pathology: null,
    fees,
    services: [],
    phone: request.telephone,
    email: request.email ?? null,
    documents: kept(takeFiles(world, member, operationCode)),
    motif: null,
    askedFor: [],
    canUpload: false,
    counterVisit: null,
    claimable: true,
  };
  // of returns the stored array itself, so adding in front saves the approval and keeps the newest
  // first.
  world.priorApprovals.of(member).unshift(approval);
  return approval;
}

/** At once while the insurer has not started on it; else somebody checks that first. */
export function cancel(world: World, member: UserInfo, request: CancelPecRequest): void {
  requireFields(request, 'motif', 'numeroDeclaration');
  const approval = world.priorApprovals.find(member, request.numeroDeclaration);
  // The statuses that can still be cancelled. Those already granted, rejected, expired or
  // cancelled are refused, as is '9', where a cancellation is under way.
  if (!['1', '2', '7', '8', '10'].includes(approval.status)) {
    throw explained(400, 'Annulation impossible', 'Cette demande ne peut plus être annulée.');
  }
  // From '1' or '2' the request becomes 'a' and moves to the cancelled group. From '7', '8' or
  // '10' it becomes '9', which still counts as in progress.
  approval.status = approval.status === '1' || approval.status === '2' ? 'a' : '9';
  approval.treated = world.clock.day();
}

type MissingDocuments = { numeroDeclaration: string | number; operationCode: string };

/** The documents that the insurer asked for, on a prior approval or a claim. */
export function complete(world: World, member: UserInfo, request: MissingDocuments): void {
  requireFields(request, 'numeroDeclaration', 'operationCode');
  const { numeroDeclaration: number, operationCode } = request;
  // Only looks at the files. They must stay available until the checks below have passed.
  const files = waitingFiles(world, member, operationCode);
  requireDocuments(files);
  // Searches the list directly instead of using priorApprovals.find, which would throw a 404. Here
  // a missing approval means that the number may belong to a folder, so completeFolder gets its
  // turn.
  const approval = world.priorApprovals.of(member).find((one) => one.number === String(number));
  if (!approval) {
    completeFolder(world, member, {
      declarationNumber: String(number),
      documents: files.map(({ id }) => id),
    });
  } else if (approval.status !== '7') {
    throw explained(400, 'Envoi impossible', 'Aucun document n’est attendu pour ce dossier.');
  } else {
    // Only status '7' leads here, so a second sending for the same request is refused until the
    // status is '7' again.
    approval.status = '10';
    approval.treated = world.clock.day();
    approval.documents.push(...kept(files));
  }
  // Comes last for both kinds of request: if completeFolder or a check throws, this is not reached
  // and the member can try again with the same files.
  takeFiles(world, member, operationCode);
}
