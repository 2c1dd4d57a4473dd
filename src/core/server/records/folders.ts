import type { Sum } from '../../i18n/money';
import type { folderStatus } from '../../tables/folders';
import { flag, id, list, readable, record, type Shape, spare, text, usableList } from '../shapes';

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

// What the pages of several kinds of folder hold.
export const motifs = spare(list(record<CorrespondenceMotif>({ motif: text })));
export const documentFields = { id, ...readable('nomDocument', 'dateEnregistrement') };
export const documents = spare(list(record<FolderDocument>(documentFields)));
export const adviserFields = readable('doctor', 'doctorAdress', 'doctorPhoneNumber', 'doctorCity');

/** The ids that the uploads of the documents returned. */
export type SentDocumentIds = (string | number)[];

/** Documents that the insurer asked for, of any of the three kinds of folder. */
export type DossierMissingDocsRequest = {
  declarationNumber: string;
  documents: SentDocumentIds;
};
