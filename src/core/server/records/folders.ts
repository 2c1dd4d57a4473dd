import type { folderStatus } from '../../tables/folders';
import { flag, id, list, optional, orElse, readable, record, type Shape, text } from '../shapes';
import type { Adherent, Beneficiary } from './member';

type StatusName = keyof typeof folderStatus;
type GroupName = Extract<StatusName, `${string}Mobile`>;

/** Status of a claim, quote or complementary claim. */
export type FolderStatusCode = (typeof folderStatus)[Exclude<StatusName, GroupName>];

/** What lists filter by; "0" stands for all. */
export type MobileStatusFilter = (typeof folderStatus)[GroupName];

/** The group that a folder stands in; "3": cancelled. */
export type MobileStatus = Exclude<MobileStatusFilter, '0'> | '3';

export type CareNature = 'OPTIQUE' | 'DENTAIRE' | 'MEDICALE';
export type CareNatureRequest = 'OPTICAL' | 'DENTAL' | 'MEDICAL';

/** Where the insurer's medical adviser makes a counter-visit. */
export type CounterVisitType = 'CV_OFFICE' | 'CV_HOSPITAL' | 'CV_FOLDER' | 'CV_HOME';

export type FolderPage<Item> = {
  content: Item[];
  /** No page follows. */
  last: boolean;
};

export const pageOf = <Item>(item: Shape<Item>) =>
  record<FolderPage<Item>>({ content: list(item) });

/** A complementary claim as its list shows it. */
export type AmcListItem = {
  numeroDeclaration: string;
  statutMobile: MobileStatus;
  statutCode: FolderStatusCode;
  /** Label of the status. */
  statut?: string | null;
  /** "DD/MM/YYYY", like every date of these records. */
  dateReception?: string | null;
  /** The patient. */
  malade?: string | null;
  /** Engaged fees and reimbursed amount, in dirhams. */
  frais?: number | null;
  decompte?: number | null;
};

/** A claim or a quote as their lists show it. */
export type FolderSummary = AmcListItem & {
  medecin?: string | null;
  pathologie?: string | null;
  nature?: CareNature;
};

const summary = { numeroDeclaration: text, ...readable('dateReception', 'malade') };
export const folders = pageOf(record<FolderSummary>({ ...summary, ...readable('medecin') }));
export const complementaryClaims = pageOf(record<AmcListItem>(summary));

export type FolderDocument = {
  id: string | number;
  /** Stored file name; may lack an extension or be empty. */
  nomDocument?: string | null;
  dateEnregistrement: string;
};

/** The insurer's medical adviser who makes the counter-visit. */
export type CounterVisitDoctor = {
  doctor?: string | null;
  doctorAdress?: string | null;
  doctorPhoneNumber?: string | null;
  doctorCity?: string | null;
};

/** A document that the insurer asks for, or why a folder was rejected. */
export type CorrespondenceMotif = { motif: string };

export const motifs = optional(list(record<CorrespondenceMotif>({ motif: text })));
const document = { id, ...readable('nomDocument') };
const documents = optional(list(record<FolderDocument>(document)));
const adviser = readable('doctor', 'doctorAdress', 'doctorPhoneNumber', 'doctorCity');

/** A claim file (`fetchData.getDetail`). */
export type DossierMaladieDetail = {
  dossierMaladie: DossierMaladie;
  lastCorrespondence?: DossierCorrespondence | null;
  counterVisitType?: CounterVisitType | null;
  detailDossiers?: DossierService[] | null;
  /** The member may ask for help with this file. */
  claimable?: boolean;
  /** The documents asked for. */
  correspondanceDossiers?: CorrespondenceMotif[] | null;
};

export type DossierMaladie = {
  numeroDeclaration: string;
  statutCode: FolderStatusCode;
  statutMobile?: MobileStatus;
  /** How it was paid ("Virement", "Chèque") and to whom. */
  typePaiement?: string | null;
  beneficiaire?: string | null;
  rib?: string | null;
  malade: string;
  numeroBeneficiaire: string | number;
  medecin?: string | null;
  dateReception?: string | null;
  dateConsultation?: string | null;
  dateTraitement?: string | null;
  pathologie?: string | null;
  frais?: number | null;
  decompte?: number | null;
  /** Who asked for documents; without one, none can be sent from the app. */
  emetteur?: string | null;
  documents?: FolderDocument[] | null;
  /** Documents that were added later. */
  cirDocuments?: FolderDocument[] | null;
};

export type DossierCorrespondence = CounterVisitDoctor & {
  correspondenceDate?: string | null;
  correspondanceDetail?: CorrespondenceMotif[] | null;
  /** Speciality of the doctor. */
  pattern?: string | null;
};

export type DossierService = {
  nomPrestation: string;
  fraisEngage: number;
  montantNonRembourse?: number | null;
  baseRembourssement?: number | null;
  /** Percent. */
  tauxRemboursement?: number | null;
  decompte?: number | null;
};

export const claimDetail = record<DossierMaladieDetail>({
  dossierMaladie: record<DossierMaladie>({
    numeroDeclaration: text,
    statutCode: text,
    malade: orElse(text, ''),
    numeroBeneficiaire: id,
    ...readable('typePaiement', 'beneficiaire'),
    documents,
    cirDocuments: documents,
  }),
  lastCorrespondence: optional(
    record<DossierCorrespondence>({ ...adviser, correspondanceDetail: motifs }),
  ),
  detailDossiers: optional(list(record<DossierService>({ nomPrestation: text }))),
  claimable: flag,
  correspondanceDossiers: motifs,
});

/** A complementary claim (`fetchData.getAmcDetails`). */
export type AmcFileDetail = {
  sicknessFile: AmcSicknessFile;
  /** The member may still correct it. */
  amcEdit: boolean;
  /** The member may send the documents asked for. */
  amcUpload: boolean;
  lastCorrespondence?: AmcCorrespondence | null;
  /** The last correspondence names the doctor of the counter-visit. */
  fileCorrespondence?: boolean;
  fileDetails?: AmcConsumption[] | null;
  counterVisitType?: CounterVisitType | null;
  claimable?: boolean;
};

export type AmcSicknessFile = {
  declarationNumber: string;
  beneficiaryNumber: string | number;
  rank: Beneficiary['type'];
  sick?: string | null;
  nature: CareNature;
  pathology: string | null;
  doctor?: string | null;
  consultationDate: string;
  costs: number;
  codeStatus: FolderStatusCode;
  mobileStatut: MobileStatus;
  status: string;
  treatmentDate?: string | null;
  receptionDate: string;
  /** How it was paid: as a code text, then as shown. */
  paimentType?: string | null;
  paymentMethod?: string | null;
  /** Who was paid. */
  beneficiary?: string | null;
  /** Reimbursed amount. */
  countdown?: number | null;
  rib?: string | null;
  issuer?: string | null;
  documents?: AmcDocument[] | null;
};

export type AmcDocument = FolderDocument & {
  /** Null when it was sent after the deposit. */
  numeroDM?: string | number | null;
};

export type AmcCorrespondence = CounterVisitDoctor & {
  correspondanceDetail?: CorrespondenceMotif[] | null;
};

export type AmcConsumption = {
  serviceName: string;
  costsIncurred?: number | null;
  amountNotRefunded?: number | null;
  refundBasis?: number | null;
  /** Paid by the compulsory scheme. */
  amountAlereadyRefunded?: number | null;
  /** Paid by the complementary cover. */
  countdown?: number | null;
};

export const complementaryClaimDetail = record<AmcFileDetail>({
  sicknessFile: record<AmcSicknessFile>({
    declarationNumber: text,
    codeStatus: text,
    beneficiaryNumber: id,
    ...readable('sick', 'doctor', 'paimentType', 'beneficiary'),
    documents: optional(list(record<AmcDocument>(document))),
  }),
  lastCorrespondence: optional(
    record<AmcCorrespondence>({ ...adviser, correspondanceDetail: motifs }),
  ),
  fileDetails: optional(list(record<AmcConsumption>({ serviceName: text }))),
  amcEdit: flag,
  amcUpload: flag,
  claimable: flag,
});

/** A quote (`fetchData.getDevisDetails`). */
export type DevisDetails = {
  sicknessFile: DevisSicknessFile;
  lastCorrespondence?: DevisCorrespondence | null;
  sicknessFilesDetails?: DevisConsumption[] | null;
  counterVisitType?: CounterVisitType | null;
  claimable?: boolean;
};

export type DevisSicknessFile = {
  declarationNumber: string;
  beneficiaryNumber: string | number;
  codeStatus: FolderStatusCode;
  mobileStatus: MobileStatus;
  status: string;
  issuer?: string | null;
  sick?: string | null;
  doctor?: string | null;
  consultationDate: string;
  receptionDate?: string | null;
  requestDate: string;
  pathology?: string | null;
  nature: CareNature;
  /** Estimated and granted amounts. */
  costs: number;
  grantedPecAmount?: number | null;
  paiementType?: string | null;
  beneficiairy?: string | null;
  documents?: FolderDocument[] | null;
  cirDocuments?: FolderDocument[] | null;
};

export type DevisCorrespondence = CounterVisitDoctor & {
  correspondenceDate?: string | null;
  /** The care that was granted. */
  pattern?: string | null;
  /** Documents asked for, or why the quote was rejected. */
  correspondanceDetail?: { pattern: string }[] | null;
};

export type DevisConsumption = {
  serviceName: string;
  costs?: number | null;
  nonRefundedAmount?: number | null;
  refundBase?: number | null;
  /** Percent. */
  refundRate?: number | null;
  refundStatement?: number | null;
};

export const quoteDetail = record<DevisDetails>({
  sicknessFile: record<DevisSicknessFile>({
    declarationNumber: text,
    codeStatus: text,
    beneficiaryNumber: id,
    ...readable('sick', 'doctor', 'paiementType', 'beneficiairy'),
    documents,
    cirDocuments: documents,
  }),
  lastCorrespondence: optional(
    record<DevisCorrespondence>({
      ...adviser,
      ...readable('pattern'),
      correspondanceDetail: optional(list(record<{ pattern: string }>({ pattern: text }))),
    }),
  ),
  sicknessFilesDetails: optional(list(record<DevisConsumption>({ serviceName: text }))),
  claimable: flag,
});

/** The ids that the uploads of the documents returned. */
type SentDocumentIds = (string | number)[];

/** Documents that the insurer asked for, of any of the three kinds of folder. */
export type DossierMissingDocsRequest = {
  declarationNumber: string;
  documents: SentDocumentIds;
};

export type AmcDepositRequest = {
  beneficiaryNumber: string | number;
  doctor: string;
  type: CareNatureRequest;
  consultationDate: string;
  /** As typed. */
  engagedFees: string;
  documents: SentDocumentIds;
};

/** Corrects a complementary claim. */
export type EditPayload = Omit<AmcDepositRequest, 'type' | 'engagedFees' | 'doctor'> & {
  declarationNumber: string;
  /** A nature that the app does not know goes back as it came. */
  type: string;
  doctor?: string | null;
  engagedFees: string | number;
  idDocumentsToDelete: SentDocumentIds;
};

export type DevisDepositRequest = {
  adherentNumber: Adherent['adherentNumber'];
  category: Adherent['category'];
  contractNumber: Adherent['contractNumber'];
  beneficiaryNumber: string | number;
  doctor: string;
  nature: CareNatureRequest;
  consultationDate: string;
  /** As typed. */
  fees: string;
  documents: SentDocumentIds;
};
