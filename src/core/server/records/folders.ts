import type { Sum } from '../../i18n/money';
import type { folderStatus } from '../../tables/folders';
import {
  countable,
  flag,
  id,
  list,
  orElse,
  readable,
  record,
  type Shape,
  spare,
  text,
  usableList,
} from '../shapes';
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
  record<FolderPage<Item>>({ content: usableList(item), last: flag });

/** A complementary claim as its list shows it. */
export type AmcListItem = {
  numeroDeclaration: string;
  statutMobile?: MobileStatus | null;
  statutCode?: FolderStatusCode | null;
  /** Label of the status. */
  statut?: string | null;
  /** "DD/MM/YYYY", like every date of these records. */
  dateReception?: string | null;
  /** The patient. */
  malade?: string | null;
  /** Engaged fees and reimbursed amount, in dirhams. */
  frais?: Sum;
  decompte?: Sum;
};

/** A claim or a quote as their lists show it. */
export type FolderSummary = AmcListItem & {
  medecin?: string | null;
  pathologie?: string | null;
  nature?: CareNature | null;
};

const summary = {
  numeroDeclaration: text,
  ...readable('statutMobile', 'statutCode', 'statut', 'dateReception', 'malade'),
};
export const folders = pageOf(
  record<FolderSummary>({ ...summary, ...readable('medecin', 'pathologie', 'nature') }),
);
export const complementaryClaims = pageOf(record<AmcListItem>(summary));

export type FolderDocument = {
  id: string | number;
  /** Stored file name; may lack an extension or be empty. */
  nomDocument?: string | null;
  dateEnregistrement?: string | null;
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

export const motifs = spare(list(record<CorrespondenceMotif>({ motif: text })));
const document = { id, ...readable('nomDocument', 'dateEnregistrement') };
const documents = spare(list(record<FolderDocument>(document)));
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
  statutMobile?: MobileStatus | null;
  /** How it was paid ("Virement", "Chèque") and to whom. */
  typePaiement?: string | null;
  beneficiaire?: string | null;
  rib?: string | null;
  malade: string;
  numeroBeneficiaire?: string | number | null;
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
  nomPrestation?: string | null;
  fraisEngage?: number | null;
  montantNonRembourse?: number | null;
  baseRembourssement?: number | null;
  /** Percent. */
  tauxRemboursement?: number | null;
  decompte?: number | null;
};

/** Of the claim that was asked for by its number. */
export const claimDetail = (number: string | number) =>
  record<DossierMaladieDetail>({
    dossierMaladie: record<DossierMaladie>({
      numeroDeclaration: orElse(text, String(number)),
      statutCode: text,
      malade: orElse(text, ''),
      ...readable(
        'statutMobile',
        'typePaiement',
        'beneficiaire',
        'rib',
        'medecin',
        'dateReception',
        'dateConsultation',
        'dateTraitement',
        'pathologie',
        'emetteur',
      ),
      ...countable('frais', 'decompte'),
      documents,
      cirDocuments: documents,
    }),
    lastCorrespondence: spare(
      record<DossierCorrespondence>({
        ...adviser,
        ...readable('correspondenceDate', 'pattern'),
        correspondanceDetail: motifs,
      }),
    ),
    ...readable('counterVisitType'),
    detailDossiers: spare(
      list(
        record<DossierService>({
          ...readable('nomPrestation'),
          ...countable(
            'fraisEngage',
            'montantNonRembourse',
            'baseRembourssement',
            'tauxRemboursement',
            'decompte',
          ),
        }),
      ),
    ),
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
  beneficiaryNumber?: string | number | null;
  rank?: Beneficiary['type'];
  sick?: string | null;
  nature?: CareNature | null;
  pathology?: string | null;
  doctor?: string | null;
  consultationDate?: string | null;
  costs?: Sum;
  codeStatus: FolderStatusCode;
  mobileStatut?: MobileStatus | null;
  status?: string | null;
  treatmentDate?: string | null;
  receptionDate?: string | null;
  /** How it was paid: as a code text, then as shown. */
  paimentType?: string | null;
  paymentMethod?: string | null;
  /** Who was paid. */
  beneficiary?: string | null;
  /** Reimbursed amount. */
  countdown?: Sum;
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
  serviceName?: string | null;
  costsIncurred?: Sum;
  amountNotRefunded?: Sum;
  refundBasis?: Sum;
  /** Paid by the compulsory scheme. */
  amountAlereadyRefunded?: Sum;
  /** Paid by the complementary cover. */
  countdown?: Sum;
};

/** Of the claim that was asked for by its number. */
export const complementaryClaimDetail = (number: string | number) =>
  record<AmcFileDetail>({
    sicknessFile: record<AmcSicknessFile>({
      declarationNumber: orElse(text, String(number)),
      codeStatus: text,
      ...readable(
        'rank',
        'sick',
        'nature',
        'pathology',
        'doctor',
        'consultationDate',
        'mobileStatut',
        'status',
        'treatmentDate',
        'receptionDate',
        'paimentType',
        'paymentMethod',
        'beneficiary',
        'rib',
        'issuer',
      ),
      documents: spare(list(record<AmcDocument>(document))),
    }),
    amcEdit: flag,
    amcUpload: flag,
    lastCorrespondence: spare(
      record<AmcCorrespondence>({ ...adviser, correspondanceDetail: motifs }),
    ),
    fileCorrespondence: flag,
    fileDetails: spare(list(record<AmcConsumption>(readable('serviceName')))),
    ...readable('counterVisitType'),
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
  beneficiaryNumber?: string | number | null;
  codeStatus: FolderStatusCode;
  mobileStatus?: MobileStatus | null;
  status?: string | null;
  issuer?: string | null;
  sick?: string | null;
  doctor?: string | null;
  consultationDate?: string | null;
  receptionDate?: string | null;
  requestDate?: string | null;
  pathology?: string | null;
  nature?: CareNature | null;
  /** Estimated and granted amounts. */
  costs?: Sum;
  grantedPecAmount?: Sum;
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
  serviceName?: string | null;
  costs?: Sum;
  nonRefundedAmount?: Sum;
  refundBase?: Sum;
  /** Percent. */
  refundRate?: string | number | null;
  refundStatement?: Sum;
};

/** Of the quote that was asked for by its number. */
export const quoteDetail = (number: string | number) =>
  record<DevisDetails>({
    sicknessFile: record<DevisSicknessFile>({
      declarationNumber: orElse(text, String(number)),
      codeStatus: text,
      ...readable(
        'mobileStatus',
        'status',
        'issuer',
        'sick',
        'doctor',
        'consultationDate',
        'receptionDate',
        'requestDate',
        'pathology',
        'nature',
        'paiementType',
        'beneficiairy',
      ),
      documents,
      cirDocuments: documents,
    }),
    lastCorrespondence: spare(
      record<DevisCorrespondence>({
        ...adviser,
        ...readable('correspondenceDate', 'pattern'),
        correspondanceDetail: spare(list(record<{ pattern: string }>({ pattern: text }))),
      }),
    ),
    sicknessFilesDetails: spare(list(record<DevisConsumption>(readable('serviceName')))),
    ...readable('counterVisitType'),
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

/** Corrects a complementary claim. What the member leaves alone goes back as it came. */
export type EditPayload = Pick<
  AmcSicknessFile,
  'declarationNumber' | 'beneficiaryNumber' | 'doctor' | 'consultationDate'
> & {
  type?: string | null;
  engagedFees?: string | number | null;
  idDocumentsToDelete: SentDocumentIds;
  documents: SentDocumentIds;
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
