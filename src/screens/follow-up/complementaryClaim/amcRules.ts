/*
 * Derives from a claim's code status what its page may show and offer: a letter, the list of care,
 * a request for documents, and the line and date under the status. Nearly everything is a pure
 * function of the loaded detail, so the answers need no order of calls and keep no state. The
 * exception is requestedDocuments, a fixed description of how the missing documents are sent.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fetchData } from '../../../core/server/fetchData';
import type {
  AmcFileDetail,
  AmcSicknessFile,
} from '../../../core/server/records/complementaryClaims';
import type { FolderStatusCode } from '../../../core/server/records/folders';
import { folderStatus, reimbursedModeOf } from '../../../core/tables/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { OperationModalTypes } from '../../../core/uploads/OperationModalTypes';
import type { RequestedDocument } from '../../../core/uploads/records';
import { UploadLimits } from '../../../core/uploads/UploadLimits';
import { mobileStatusCodeToDescMapping } from '../../../shared/status/AmcStatusMapping';
import type { RequestedKind } from '../kit/requestedDocuments/useRequested';
import type { Letter } from '../kit/rules/letters';
import { asksForDocuments, type ByStatus, letterFor } from '../kit/rules/statusRules';

/**
 * A status without an entry has no letter here; a refusal by the employer is one, while a refusal
 * by the insurer has its own. Only the statement of a reimbursement is marked isStatement.
 */
const letters: ByStatus<Letter> = {
  [folderStatus.reimbursed]: {
    title: 'amc_details_remboursed_correspondence_letter_title',
    name: 'amc_details_remboursed_correspondence_letter_description',
    event: AnalyticsTags.reimbursementStatement,
    isStatement: true,
  },
  [folderStatus.againstVisit]: {
    title: 'amc_details_against_visit_correspondence_letter_title',
    name: 'amc_details_against_visit_correspondence_letter_description',
    event: AnalyticsTags.againstVisitLetter,
  },
  [folderStatus.rejectedByCompagnie]: {
    title: 'amc_details_rejected_correspondence_letter_title',
    name: 'amc_details_rejected_correspondence_letter_description',
    event: AnalyticsTags.rejectLetter,
  },
};

/**
 * The type of visit matters beside the status: under the same code CV, a visit at the office
 * brings a convocation and one at home brings no letter.
 */
export const letterOf = ({ sicknessFile, counterVisitType }: AmcFileDetail) =>
  letterFor(letters, sicknessFile.codeStatus, counterVisitType);

/**
 * Looks at codeStatus alone. The mobile status may still say that the claim is in progress when
 * this is already true.
 */
export const isReimbursed = ({ codeStatus }: AmcSicknessFile): boolean =>
  codeStatus === folderStatus.reimbursed;

/** Its care is listed: from the moment that it is about to be paid. */
export const hasServices = (file: AmcSicknessFile): boolean =>
  isReimbursed(file) || file.codeStatus === folderStatus.beingReimbursed;

/** Some of the documents that the insurer waits for can only be handed in elsewhere. */
export const takesDocuments = ({ sicknessFile, amcUpload }: AmcFileDetail): boolean =>
  asksForDocuments(sicknessFile.codeStatus) && amcUpload && Boolean(sicknessFile.issuer);

/** The documents that the insurer waits for. */
export const requestedOf = ({
  sicknessFile,
  lastCorrespondence,
}: AmcFileDetail): RequestedDocument[] =>
  asksForDocuments(sicknessFile.codeStatus)
    ? (lastCorrespondence?.correspondanceDetail ?? []).map(({ motif }) => ({ motif }))
    : [];

/**
 * Sending goes through sendAmcMissingDocs, and fileUploadError is the one failure listed under
 * retries. The limits name a total size only.
 */
export const requestedDocuments: RequestedKind = {
  limits: { total: UploadLimits.totalMaxSize },
  retries: [OperationModalTypes.fileUploadError],
  submit: fetchData.sendAmcMissingDocs,
  survey: satisfaction.uploadMissingDocsAmc,
  endText: 'thanks-i-understand',
  tags: {
    confirm: AnalyticsTags.sendMissedDocsAmc,
    end: AnalyticsTags.successSendingMissedDocsAmc,
  },
};

/**
 * Both refusals lose the loaded status text in statusLine, yet keep their date, since they are
 * listed in dated as well.
 */
const rejected: readonly FolderStatusCode[] = [
  folderStatus.rejectedByCompagnie,
  folderStatus.rejectedByEmployer,
];

/** Under the name of the status: how it was paid, or what the insurer does. */
export function statusLine(file: AmcSicknessFile): AmcSicknessFile['status'] {
  if (isReimbursed(file)) {
    // Needs the mobile status and the way of payment together. A transfer with mobile status 5
    // reads as under way; with status 1, or with no known way of payment, there is no line and the
    // date stands alone.
    return mobileStatusCodeToDescMapping(file.mobileStatut, reimbursedModeOf(file.paimentType));
  }
  return rejected.includes(file.codeStatus) ? undefined : file.status;
}

/**
 * A status that is not listed gives no date, even if treatmentDate is filled: a claim with ET
 * shows its status text alone. One with CI_C, which waits for documents, shows both the text and
 * the date.
 */
const dated: readonly FolderStatusCode[] = [
  folderStatus.reimbursed,
  folderStatus.rejectedByCompagnie,
  folderStatus.rejectedByEmployer,
  folderStatus.againstVisit,
  folderStatus.doctorAdditionalInformationRequested,
  folderStatus.clientAdditionalInformationRequested,
];

/** When the insurer last dealt with it, for what he has decided or waits for. */
export const statusDate = ({ codeStatus, treatmentDate }: AmcSicknessFile) =>
  dated.includes(codeStatus) ? treatmentDate : undefined;
