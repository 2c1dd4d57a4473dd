import { type AnalyticsTag, AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import type { TextKey } from '../../../core/i18n/translate';
import { fetchData } from '../../../core/server/fetchData';
import type {
  AmcFileDetail,
  AmcSicknessFile,
  FolderStatusCode,
} from '../../../core/server/records/folders';
import { folderStatus, reimbursedModeOf } from '../../../core/tables/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import type { RequestedDocument } from '../../../core/uploads/records';
import { UploadLimits } from '../../../core/uploads/UploadLimits';
import { mobileStatusCodeToDescMapping } from '../../../shared/status/AmcStatusMapping';
import { counterVisitType } from '../cards/counterVisit';
import type { RequestedKind } from '../requested/useRequested';

type Letter = { title: TextKey; name: TextKey; event: AnalyticsTag };

const letters: Partial<Record<FolderStatusCode, Letter>> = {
  RE: {
    title: 'amc_details_remboursed_correspondence_letter_title',
    name: 'amc_details_remboursed_correspondence_letter_description',
    event: AnalyticsTags.reimbursementStatement,
  },
  CV: {
    title: 'amc_details_against_visit_correspondence_letter_title',
    name: 'amc_details_against_visit_correspondence_letter_description',
    event: AnalyticsTags.againstVisitLetter,
  },
  RJ_C: {
    title: 'amc_details_rejected_correspondence_letter_title',
    name: 'amc_details_rejected_correspondence_letter_description',
    event: AnalyticsTags.rejectLetter,
  },
};

/** The member has to go and see the insurer's medical adviser. */
export const isOfficeVisit = ({ sicknessFile, counterVisitType: visit }: AmcFileDetail): boolean =>
  sicknessFile.codeStatus === folderStatus.againstVisit && visit === counterVisitType.office;

/** What the member can download. A counter-visit brings a letter only when he has to go there. */
export const letterOf = (detail: AmcFileDetail): Letter | undefined =>
  detail.sicknessFile.codeStatus === folderStatus.againstVisit && !isOfficeVisit(detail)
    ? undefined
    : letters[detail.sicknessFile.codeStatus];

export const isReimbursed = ({ codeStatus }: AmcSicknessFile): boolean =>
  codeStatus === folderStatus.reimbursed;

/** Its care is listed: from the moment that it is about to be paid. */
export const hasServices = (file: AmcSicknessFile): boolean =>
  isReimbursed(file) || file.codeStatus === folderStatus.beingReimbursed;

/** The insurer waits for documents. */
export const asksForDocuments = ({ sicknessFile: { codeStatus } }: AmcFileDetail): boolean =>
  codeStatus === folderStatus.clientAdditionalInformationRequested ||
  codeStatus === folderStatus.doctorAdditionalInformationRequested;

/** Some of the documents that the insurer waits for can only be handed in elsewhere. */
export const takesDocuments = (detail: AmcFileDetail): boolean =>
  asksForDocuments(detail) && detail.amcUpload && Boolean(detail.sicknessFile.issuer);

/** The documents that the insurer waits for. */
export const requestedOf = (detail: AmcFileDetail): RequestedDocument[] =>
  asksForDocuments(detail)
    ? (detail.lastCorrespondence?.correspondanceDetail ?? []).map(({ motif }) => ({ motif }))
    : [];

export const requestedDocuments: RequestedKind = {
  limits: { total: UploadLimits.totalMaxSize },
  retries: ['fileUploadError'],
  submit: fetchData.sendAmcMissingDocs,
  survey: satisfaction.uploadMissingDocsAmc,
  endText: 'thanks-i-understand',
  tags: {
    confirm: AnalyticsTags.sendMissedDocsAmc,
    end: AnalyticsTags.successSendingMissedDocsAmc,
  },
};

const rejected: readonly FolderStatusCode[] = ['RJ_C', 'RJ_E'];

/** Under the name of the status: how it was paid, or what the insurer does. */
export function statusLine(file: AmcSicknessFile): string | undefined {
  if (isReimbursed(file)) {
    return mobileStatusCodeToDescMapping(file.mobileStatut, reimbursedModeOf(file.paimentType));
  }
  return rejected.includes(file.codeStatus) ? undefined : file.status;
}

const dated: readonly FolderStatusCode[] = ['RE', 'RJ_C', 'RJ_E', 'CV', 'CI_M', 'CI_C'];

/** When the insurer last dealt with it, for what he has decided or waits for. */
export const statusDate = ({ codeStatus, treatmentDate }: AmcSicknessFile) =>
  dated.includes(codeStatus) ? treatmentDate : undefined;
