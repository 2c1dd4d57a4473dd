import { type AnalyticsTag, AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import type { TextKey } from '../../../core/i18n/translate';
import { fetchData } from '../../../core/server/fetchData';
import type {
  CareNature,
  DevisDetails,
  FolderStatusCode,
} from '../../../core/server/records/folders';
import { amcNature, folderStatus } from '../../../core/tables/folders';
import { satisfaction } from '../../../core/tables/satisfaction';
import { UploadLimits } from '../../../core/uploads/UploadLimits';
import { counterVisitType } from '../cards/counterVisit';
import type { RequestedKind } from '../requested/useRequested';

type ByStatus<Value> = Partial<Record<FolderStatusCode, Value>>;

const statusEvents: ByStatus<AnalyticsTag> = {
  ET: AnalyticsTags.devisDetailNotApproved,
  DR: AnalyticsTags.devisDetailApproved,
  RJ_C: AnalyticsTags.devisDetailRejected,
  RJ_E: AnalyticsTags.devisDetailRejected,
  CV: AnalyticsTags.devisDetailCv,
  R_CV: AnalyticsTags.devisDetailCvRecieved,
  CI_C: AnalyticsTags.devisDetailCi,
  CI_M: AnalyticsTags.devisDetailCi,
  CR: AnalyticsTags.devisDetailCiRecieved,
};

/** Counts which quotes members look at. */
export const statusEvent = (code: FolderStatusCode): AnalyticsTag =>
  statusEvents[code] ?? AnalyticsTags.devisDetailAccorded;

type Letter = { title: TextKey; name: TextKey; event: AnalyticsTag };

const complement: Letter = {
  title: 'devis_details_rejected_correspondence_letter_title',
  name: 'devis_details_ci_correspondence_letter_description',
  // The reports have always counted it so.
  event: AnalyticsTags.rejectLetter,
};

const letters: ByStatus<Letter> = {
  AC: {
    title: 'devis_details_granted_correspondence_letter_title',
    name: 'devis_details_granted_correspondence_letter_description',
    event: AnalyticsTags.grantedLetter,
  },
  RJ_C: {
    title: 'devis_details_rejected_correspondence_letter_title',
    name: 'devis_details_rejected_correspondence_letter_description',
    event: AnalyticsTags.rejectLetter,
  },
  CV: {
    title: 'devis_details_against_visit_correspondence_letter_title',
    name: 'devis_details_against_visit_correspondence_letter_description',
    event: AnalyticsTags.againstVisitLetter,
  },
  CI_C: complement,
  CI_M: complement,
};

/** The member has to go and see the insurer's medical adviser. */
export const isOfficeVisit = ({ sicknessFile, counterVisitType: visit }: DevisDetails): boolean =>
  sicknessFile.codeStatus === folderStatus.againstVisit && visit === counterVisitType.office;

/** What the member can download. A counter-visit brings a letter only when he has to go there. */
export const letterOf = (detail: DevisDetails): Letter | undefined =>
  detail.sicknessFile.codeStatus === folderStatus.againstVisit && !isOfficeVisit(detail)
    ? undefined
    : letters[detail.sicknessFile.codeStatus];

export const isGranted = ({ sicknessFile }: DevisDetails): boolean =>
  sicknessFile.codeStatus === folderStatus.granted;

/** The insurer waits for documents. */
export const asksForDocuments = ({ sicknessFile: { codeStatus } }: DevisDetails): boolean =>
  codeStatus === folderStatus.clientAdditionalInformationRequested ||
  codeStatus === folderStatus.doctorAdditionalInformationRequested;

/** Some of the documents that the insurer waits for can only be handed in elsewhere. */
export const takesDocuments = (detail: DevisDetails): boolean =>
  asksForDocuments(detail) && Boolean(detail.sicknessFile.issuer);

export const requestedDocuments: RequestedKind = {
  limits: { file: UploadLimits.maxSize, total: UploadLimits.totalMaxSize },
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

const natures: Partial<Record<CareNature, TextKey>> = {
  [amcNature.apiDental]: 'devis_deposit_dental',
  [amcNature.apiMedical]: 'devis_deposit_medical',
};

/** The care in words. Whatever else the servers name is optical. */
export const natureText = (nature: CareNature): TextKey =>
  natures[nature] ?? 'devis_deposit_optical';
