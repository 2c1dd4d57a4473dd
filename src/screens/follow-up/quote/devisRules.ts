/*
 * Gathers what sets quotes apart from other folders: the event and the letter for a status, the
 * checks for granted quotes and for documents, the settings for handing in missing documents, and
 * the words for the kind of care. The tables are keyed by status or nature, and small functions
 * look them up and settle what happens when there is no entry. DevisFacts, DevisNotice and
 * useDevisDetails build on these functions, which work on their arguments and change nothing.
 */
import { type AnalyticsTag, AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import type { TextKey } from '../../../core/i18n/translate';
import { fetchData } from '../../../core/server/fetchData';
import type { CareNature, FolderStatusCode } from '../../../core/server/records/folders';
import type { DevisDetails, DevisSicknessFile } from '../../../core/server/records/quotes';
import { entryOf } from '../../../core/tables/entryOf';
import { amcNature, folderStatus } from '../../../core/tables/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { UploadLimits } from '../../../core/uploads/UploadLimits';
import type { RequestedKind } from '../kit/requestedDocuments/useRequested';
import type { Letter } from '../kit/rules/letters';
import { asksForDocuments, type ByStatus, letterFor } from '../kit/rules/statusRules';

/**
 * A partial table: a status without an entry is counted by statusEvent as accorded. EA and RE end
 * up there just as AC does, so a new status must be added here if it is to be counted apart.
 */
const statusEvents: ByStatus<AnalyticsTag> = {
  [folderStatus.beingProcessed]: AnalyticsTags.devisDetailNotApproved,
  [folderStatus.documentReceived]: AnalyticsTags.devisDetailApproved,
  [folderStatus.rejectedByCompagnie]: AnalyticsTags.devisDetailRejected,
  [folderStatus.rejectedByEmployer]: AnalyticsTags.devisDetailRejected,
  [folderStatus.againstVisit]: AnalyticsTags.devisDetailCv,
  [folderStatus.receivedRapport]: AnalyticsTags.devisDetailCvRecieved,
  [folderStatus.clientAdditionalInformationRequested]: AnalyticsTags.devisDetailCi,
  [folderStatus.doctorAdditionalInformationRequested]: AnalyticsTags.devisDetailCi,
  [folderStatus.complementReceived]: AnalyticsTags.devisDetailCiRecieved,
};

/** Counts which quotes members look at. */
export const statusEvent = (code: FolderStatusCode): AnalyticsTag =>
  statusEvents[code] ?? AnalyticsTags.devisDetailAccorded;

/**
 * One object serves both requests for information, so a change here reaches the two statuses. It
 * borrows the title of the rejection letter but has a name of its own.
 */
const complement: Letter = {
  title: 'devis_details_rejected_correspondence_letter_title',
  name: 'devis_details_ci_correspondence_letter_description',
  // The reports have always counted it so.
  event: AnalyticsTags.rejectLetter,
};

/**
 * A status that is absent here has no letter. A rejection by the employer is such a case, while
 * one by the company has its letter.
 */
const letters: ByStatus<Letter> = {
  [folderStatus.granted]: {
    title: 'devis_details_granted_correspondence_letter_title',
    name: 'devis_details_granted_correspondence_letter_description',
    event: AnalyticsTags.grantedLetter,
  },
  [folderStatus.rejectedByCompagnie]: {
    title: 'devis_details_rejected_correspondence_letter_title',
    name: 'devis_details_rejected_correspondence_letter_description',
    event: AnalyticsTags.rejectLetter,
  },
  [folderStatus.againstVisit]: {
    title: 'devis_details_against_visit_correspondence_letter_title',
    name: 'devis_details_against_visit_correspondence_letter_description',
    event: AnalyticsTags.againstVisitLetter,
  },
  [folderStatus.clientAdditionalInformationRequested]: complement,
  [folderStatus.doctorAdditionalInformationRequested]: complement,
};

/**
 * The kind of counter-visit is passed along because the status does not settle it alone: CV with
 * CV_OFFICE gives the convocation, CV with CV_HOME gives undefined.
 */
export const letterOf = ({ sicknessFile, counterVisitType }: DevisDetails) =>
  letterFor(letters, sicknessFile.codeStatus, counterVisitType);

/**
 * Narrower than the event for accorded quotes: EA is counted with that event too, yet it is not
 * granted here.
 */
export const isGranted = ({ sicknessFile }: DevisDetails): boolean =>
  sicknessFile.codeStatus === folderStatus.granted;

/** Some of the documents that the insurer waits for can only be handed in elsewhere. */
export const takesDocuments = ({ sicknessFile }: DevisDetails): boolean =>
  asksForDocuments(sicknessFile.codeStatus) && Boolean(sicknessFile.issuer);

/**
 * useDevisDetails hands this to useRequested. The size limit for one file and the one for all
 * files together have separate error texts, so the keys of limits and sizeTexts must keep
 * matching.
 */
export const requestedDocuments: RequestedKind = {
  limits: { file: UploadLimits.maxSize, total: UploadLimits.totalMaxSize },
  sizeTexts: {
    file: 'devis_deposit_docs_size_error_details',
    total: 'devis_deposit_docs_total_size_error_details',
  },
  retries: [],
  submit: fetchData.sendDevisMissingDocs,
  survey: satisfaction.uploadMissingDocsDevis,
  endText: 'devis_deposit_missing_docs_success_button',
  tags: {
    add: AnalyticsTags.devisAddUploadMissingDocs,
    ask: AnalyticsTags.devisSendUploadMissingDocs,
    end: AnalyticsTags.devisSuccessdUploadMissingDocs,
  },
};

/**
 * The Record type makes the compiler ask for an entry when CareNature gains a member. That covers
 * the known natures; natureText has to catch other values at run time.
 */
const natures: Record<CareNature, TextKey> = {
  [amcNature.apiOptical]: 'devis_deposit_optical',
  [amcNature.apiDental]: 'devis_deposit_dental',
  [amcNature.apiMedical]: 'devis_deposit_medical',
};

/** The care in words. Whatever else the servers name is optical. */
export const natureText = (nature: DevisSicknessFile['nature']): TextKey =>
  entryOf(natures, nature) ?? 'devis_deposit_optical';
