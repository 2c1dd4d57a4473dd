/*
 * Turns what a member sends into stored folders, and adds later documents to them. A deposit
 * validates the statement, looks up the uploaded documents, and only then builds a folder and puts
 * it at the front of the member's list. A completion finds an existing folder, checks that it
 * expects documents, and moves it on to its next status. Refusals are thrown before a folder is
 * stored or changed, so a failed request leaves the folders as they were.
 */
import type {
  CareNature,
  DossierMissingDocsRequest,
} from '../../../src/core/server/records/folders.ts';
import type { Beneficiary, UserInfo } from '../../../src/core/server/records/member.ts';
import { explained, Refusal, requireFields } from '../../refusal.ts';
import type { World } from '../../world.ts';
import { asksForDocuments, type Folder, type FolderKind, type StoredDocument } from './Folder.ts';

/**
 * A nature outside this table gives undefined, which readStatement turns into a 400.
 */
const natures: Partial<Record<string, CareNature>> = {
  OPTICAL: 'OPTIQUE',
  DENTAL: 'DENTAIRE',
  MEDICAL: 'MEDICALE',
};

/** What a member says of a folder, at its deposit or when correcting it. */
type Statement = {
  beneficiaryNumber: string | number;
  nature: string;
  doctor?: string | null;
  consultationDate: string;
  fees: string | number;
};

type Stated = Pick<Folder, 'beneficiary' | 'nature' | 'doctor' | 'consulted' | 'fees'>;

/**
 * Numbers are compared as text, so 2 and '2' find the same beneficiary. An unknown one is refused
 * with 404.
 */
export function beneficiaryOf({ beneficiaries }: UserInfo, number: string | number): Beneficiary {
  const found = beneficiaries.find((one) => one.beneficiaryNumber === String(number));
  if (!found) throw new Refusal(404);
  return found;
}

/** The statement as it is kept; refused when it makes no sense. */
export function readStatement(member: UserInfo, statement: Statement): Stated {
  const nature = natures[statement.nature];
  const fees = Number(statement.fees);
  // Tests the shape only, two digits, two digits and four digits: '05/03/2024' passes,
  // '2024-03-05' does not.
  const isDay = /^\d{2}\/\d{2}\/\d{4}$/.test(statement.consultationDate);
  if (!nature || !isDay || Number.isNaN(fees)) {
    throw explained(400, 'Demande incorrecte', 'Vérifiez la nature, la date et le montant.');
  }
  return {
    beneficiary: beneficiaryOf(member, statement.beneficiaryNumber),
    nature,
    doctor: statement.doctor ?? null,
    consulted: statement.consultationDate,
    fees,
  };
}

/** Documents that were uploaded before, by their ids. */
export const takeDocuments = (
  { clock, documents }: World,
  ids: (string | number)[],
  complement = false,
): StoredDocument[] =>
  ids.map((id) => {
    // The store is keyed by number, so an id sent as text is converted first. One unknown id
    // refuses the whole batch.
    const sent = documents.get(Number(id));
    if (!sent) throw new Refusal(404);
    return { id: sent.id, name: sent.name, day: clock.day(), complement };
  });

export function deposit(
  world: World,
  member: UserInfo,
  kind: FolderKind,
  statement: Statement,
  documents: (string | number)[],
): Folder {
  // The statement and the documents are read before nextNumber is called, so a refused deposit
  // uses up no number.
  const folder: Folder = {
    kind,
    ...readStatement(member, statement),
    documents: takeDocuments(world, documents),
    number: String(world.nextNumber()),
    status: 'EA',
    pathology: null,
    received: world.clock.day(),
    treated: null,
    services: [],
    payment: null,
    motifs: [],
    issuer: null,
    counterVisit: null,
    claimable: true,
  };
  // Goes in front because the lists are kept newest first, and readers take the first match as the
  // latest.
  world.folders.of(member).unshift(folder);
  return folder;
}

export function requireDocuments(documents: unknown[]): void {
  if (documents.length === 0) {
    throw explained(400, 'Envoi impossible', 'Aucun document n’a été joint.');
  }
}

/** The documents that the insurer asked for arrive. */
export function completeFolder(
  world: World,
  member: UserInfo,
  request: DossierMissingDocsRequest,
): void {
  requireFields(request, 'declarationNumber', 'documents');
  requireDocuments(request.documents);
  const folder = world.folders.find(member, request.declarationNumber);
  if (!asksForDocuments(folder)) {
    throw explained(400, 'Envoi impossible', 'Aucun document n’est attendu pour ce dossier.');
  }
  // takeDocuments runs in full before push, so an unknown id throws while the folder still has its
  // old documents, status and date.
  folder.documents.push(...takeDocuments(world, request.documents, true));
  folder.status = 'CR';
  folder.treated = world.clock.day();
}
