/*
 * Holds what differs from one claim status to another as tables and small pure functions: the
 * analytics tag, the letter on offer, the date to show, whether documents can be sent and the rows
 * of the status card. The screen parts pass in the loaded detail and get plain values back, so the
 * rules can be tested without rendering. The settings for sending requested documents stand here
 * too, and the detail hook passes them on to the upload hook.
 */
import { type AnalyticsTag, AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { exactDirhams, exactDirhamsIfKnown } from '../../../core/i18n/money';
import type { TextKey } from '../../../core/i18n/translate';
import { fetchData } from '../../../core/server/fetchData';
import type { DossierMaladieDetail } from '../../../core/server/records/claims';
import type { FolderStatusCode } from '../../../core/server/records/folders';
import { folderStatus, reimbursedMode, reimbursedModeOf } from '../../../core/tables/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { color } from '../../../core/theme/color';
import { UploadLimits } from '../../../core/uploads/UploadLimits';
import type { RequestedKind } from '../kit/requestedDocuments/useRequested';
import type { Letter } from '../kit/rules/letters';
import { asksForDocuments, type ByStatus, letterFor } from '../kit/rules/statusRules';

type Detail = DossierMaladieDetail;

/**
 * Only statuses with a tag of their own are listed. The two requests for information share one,
 * and a code that is absent here is counted as dossierDetailTraite by statusEvent.
 */
const statusEvents: ByStatus<AnalyticsTag> = {
  [folderStatus.beingProcessed]: AnalyticsTags.dossierDetailsEnCours,
  [folderStatus.complementReceived]: AnalyticsTags.dossierDetailCiRecieved,
  [folderStatus.doctorAdditionalInformationRequested]: AnalyticsTags.dossierDetailCi,
  [folderStatus.clientAdditionalInformationRequested]: AnalyticsTags.dossierDetailCi,
  [folderStatus.rejected]: AnalyticsTags.dossierDetailRejected,
  [folderStatus.againstVisit]: AnalyticsTags.dossierDetailCv,
  [folderStatus.receivedRapport]: AnalyticsTags.dossierDetailCvRecieved,
};

/** Counts which claims members look at. */
export const statusEvent = (code: FolderStatusCode): AnalyticsTag =>
  statusEvents[code] ?? AnalyticsTags.dossierDetailTraite;

/**
 * Shared by both requests for information, whoever has to answer. Its title is the same key as
 * that of the reimbursement letter; only the name differs.
 */
const complement: Letter = {
  title: 'dossier_detail_remboursed_correspondence_letter_title',
  name: 'dossier_missing_correspondence_letter_description',
};

/**
 * A status without an entry offers no letter. Only the reimbursement entry carries its own event
 * and is marked as a statement.
 */
const letters: ByStatus<Letter> = {
  [folderStatus.clientAdditionalInformationRequested]: complement,
  [folderStatus.doctorAdditionalInformationRequested]: complement,
  [folderStatus.reimbursed]: {
    title: 'dossier_detail_remboursed_correspondence_letter_title',
    name: 'dossier_detail_remboursed_correspondence_letter_description',
    event: AnalyticsTags.reimbursementStatement,
    isStatement: true,
  },
  [folderStatus.againstVisit]: {
    title: 'dossier_detail_against_visit_correspondence_letter_title',
    name: 'dossier_detail_against_visit_correspondence_letter_description',
  },
  [folderStatus.rejectedByCompagnie]: {
    title: 'dossier_detail_rejected_correspondence_letter_title',
    name: 'dossier_detail_rejected_correspondence_letter_description',
  },
};

/**
 * The table alone does not decide: the visit type goes in as well. With the code CV, CV_OFFICE
 * gives the letter of the counter visit, while CV_HOME gives undefined.
 */
export const letterOf = ({ dossierMaladie, counterVisitType }: Detail) =>
  letterFor(letters, dossierMaladie.statutCode, counterVisitType);

export const isGranted = ({ dossierMaladie }: Detail): boolean =>
  dossierMaladie.statutCode === folderStatus.granted;

/** Some of the documents that the insurer waits for can only be handed in elsewhere. */
export const takesDocuments = ({ dossierMaladie }: Detail): boolean =>
  asksForDocuments(dossierMaladie.statutCode) && Boolean(dossierMaladie.emetteur);

/**
 * Built once at module level, so each render passes the same object to useRequested. There is one
 * limit for a single file and one for the total, each with its own error text under the same key,
 * file or total; keep the two pairs in step.
 */
export const requestedDocuments: RequestedKind = {
  limits: { file: UploadLimits.maxSize, total: UploadLimits.totalMaxSize },
  sizeTexts: {
    file: 'dossier_deposit_docs_size_error_details',
    total: 'dossier_deposit_docs_total_size_error_details',
  },
  retries: [],
  submit: fetchData.sendDossierMissingDocs,
  survey: satisfaction.uploadMissingDocsDossier,
  endText: 'dossier_deposit_missing_docs_success_button',
  tags: {
    add: AnalyticsTags.addMissingDocsFacture,
    confirm: AnalyticsTags.sendMssingDocsFacture,
    end: AnalyticsTags.successMissingDocsFacture,
  },
};

/**
 * For these statuses statusDate reads the date of the last letter, and gives undefined if there is
 * none. The others use dateTraitement even when a letter exists: with a letter of 05/01/2026 and a
 * treatment date of 02/01/2026, CV shows the former and CI_C the latter.
 */
const datedByLetter: readonly FolderStatusCode[] = [
  folderStatus.complementReceived,
  folderStatus.againstVisit,
  folderStatus.receivedRapport,
  folderStatus.rejectedByCompagnie,
];

/** When the insurer wrote, for those that follow from his letter; else when he last dealt with it. */
export const statusDate = ({ dossierMaladie, lastCorrespondence }: Detail) =>
  datedByLetter.includes(dossierMaladie.statutCode)
    ? lastCorrespondence?.correspondenceDate
    : dossierMaladie.dateTraitement;

/** One value of the status card: a text or a date. */
export type DetailTopCardCell = {
  title: TextKey;
  /**
   * A cell is given either a text or a date by createDetailTopCardItems, though the type would
   * allow both or neither.
   */
  text?: string | null;
  date?: string | null;
  tint?: string;
};

/**
 * The right cell may be left out, as in the row of the rib, so readers have to allow for
 * undefined.
 */
type DetailTopCardItem = [left: DetailTopCardCell, right?: DetailTopCardCell];

/** The facts of a claim, row by row. One that is paid says how, and a transfer where to. */
export function createDetailTopCardItems({ dossierMaladie: claim }: Detail): DetailTopCardItem[] {
  const { typePaiement, beneficiaire } = claim;
  // These three rows are there for every claim, in this order. Rows for paid claims are added
  // after them, which puts the payment at index 3, where the tests look for it.
  const items: DetailTopCardItem[] = [
    [
      { title: 'pec_ref_number', text: claim.numeroDeclaration, tint: color.forestGreen },
      { title: 'dossier_detail_received_on', date: claim.dateReception ?? '' },
    ],
    [
      { title: 'pec_detail_doctor_key', text: claim.medecin },
      { title: 'pec_detail_consulted_on', date: claim.dateConsultation ?? '' },
    ],
    [
      { title: 'pec_detail_pathology', text: claim.pathologie || '-' },
      { title: 'dossier_detail_engaged_fees', text: exactDirhamsIfKnown(claim.frais) },
    ],
  ];
  // The mobile status decides here, not statutCode. A claim with mobile status 1 keeps its three
  // rows even when typePaiement is already filled in.
  if (claim.statutMobile !== folderStatus.reimbursedMobile) return items;
  // Missing parts are dropped before joining, so no stray space is left: virement and Assuré give
  // "virement Assuré", Chèque alone gives "Chèque". An amount of null or undefined counts as 0 and
  // shows as "0.00 DH", while the engaged fees above go through exactDirhamsIfKnown instead.
  items.push([
    {
      title: 'dossier_detail_payment_method',
      text: [typePaiement, beneficiaire].filter(Boolean).join(' '),
    },
    { title: 'dossier_detail_reimbursed_mnt', text: exactDirhams(claim.decompte ?? 0) },
  ]);
  // Only a payment by transfer has an account to show. A paid claim with typePaiement virement
  // therefore ends with five rows, one with Chèque with four.
  if (reimbursedModeOf(typePaiement) === reimbursedMode.payment) {
    items.push([{ title: 'dossier_detail_rib_valid', text: claim.rib }]);
  }
  return items;
}
