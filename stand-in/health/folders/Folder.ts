import type {
  CareNature,
  CounterVisitType,
  FolderStatusCode,
  MobileStatus,
} from '../../../src/core/server/records/folders.ts';
import type { Beneficiary } from '../../../src/core/server/records/member.ts';

export type FolderKind = 'FACTURE' | 'DEVIS' | 'AMC';

/**
 * A claim, quote or complementary claim. Their answers name the same things apart: each kind has a
 * file that does so.
 */
export type Folder = {
  kind: FolderKind;
  number: string;
  status: FolderStatusCode;
  /** Where it stands, when that doesn't follow from its status. */
  group?: MobileStatus;
  beneficiary: Beneficiary;
  doctor: string | null;
  nature: CareNature;
  pathology: string | null;
  /** "DD/MM/YYYY", like the other dates. */
  received: string;
  consulted: string;
  /** The last step of the insurer. */
  treated: string | null;
  fees: number;
  services: Service[];
  payment: Payment | null;
  documents: StoredDocument[];
  /** The documents asked for, or why it was rejected. */
  motifs: string[];
  /** Who asked for documents. */
  issuer: string | null;
  counterVisit: CounterVisitType | null;
  /** The member may ask for help with it. */
  claimable: boolean;
};

export type Service = {
  name: string;
  fees: number;
  /** The part of the fees that counts, and the percentage of it that is reimbursed. */
  base: number;
  rate: number;
};

export type Payment = { mode: string; payee: string; rib: string | null };

export type StoredDocument = {
  id: number;
  name: string;
  day: string;
  /** Sent because the insurer asked for it. */
  complement: boolean;
};

const statuses: Record<FolderStatusCode, { group: MobileStatus; label: string }> = {
  EA: { group: '6', label: 'Déposé' },
  ET: { group: '1', label: 'En cours de traitement' },
  DR: { group: '1', label: 'Documents reçus' },
  EV: { group: '1', label: 'En attente de validation' },
  CI_C: { group: '1', label: 'Complément d’information' },
  CI_M: { group: '1', label: 'Complément médical' },
  CR: { group: '1', label: 'Complément reçu' },
  CV: { group: '1', label: 'Contre-visite' },
  R_CV: { group: '1', label: 'Rapport de contre-visite reçu' },
  CH: { group: '1', label: 'En cours de règlement' },
  AC: { group: '2', label: 'Accordé' },
  RE: { group: '5', label: 'Réglé' },
  RJ: { group: '4', label: 'Rejeté' },
  RJ_C: { group: '4', label: 'Rejeté par la compagnie' },
  RJ_E: { group: '4', label: 'Rejeté par l’employeur' },
};

export const labelOf = ({ status }: Folder) => statuses[status].label;

/** Quotes hardly know the group of deposited ones: these are in progress. */
export function groupOf({ kind, status, group }: Folder): MobileStatus {
  if (group) return group;
  return kind === 'DEVIS' && status === 'EA' ? '1' : statuses[status].group;
}

export const asksForDocuments = ({ status }: Folder) => status === 'CI_C' || status === 'CI_M';

/** Its amounts are known. */
export const isSettled = ({ status }: Folder) => status === 'RE' || status === 'AC';

export const reimbursed = ({ base, rate }: Service) => (base * rate) / 100;

export const totalReimbursed = ({ services }: Folder) =>
  services.reduce((total, service) => total + reimbursed(service), 0);

const adviser = {
  doctor: 'Fouad Mernissi',
  doctorAdress: '12, rue Ibn Sina, Maârif',
  doctorPhoneNumber: '05 22 36 14 80',
  doctorCity: 'Casablanca',
};

/** What the insurer's last letter says of a counter-visit; nothing when it orders none. */
export const counterVisitDoctor = ({ counterVisit }: Folder) => (counterVisit ? adviser : {});

export const hasLetter = ({ motifs, counterVisit }: Folder) =>
  motifs.length > 0 || counterVisit !== null;

export const documentAnswer = ({ id, name, day }: StoredDocument) => ({
  id,
  nomDocument: name,
  dateEnregistrement: day,
});

/** The documents of a claim or a quote. */
export const documentAnswers = ({ documents }: Folder) => ({
  documents: documents.filter(({ complement }) => !complement).map(documentAnswer),
  cirDocuments: documents.filter(({ complement }) => complement).map(documentAnswer),
});
