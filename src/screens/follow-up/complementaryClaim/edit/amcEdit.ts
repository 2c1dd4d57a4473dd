import type {
  AmcDocument,
  AmcSicknessFile,
  EditPayload,
} from '../../../../core/server/records/complementaryClaims';
import type { CareNature, CareNatureRequest } from '../../../../core/server/records/folders';
import { formatDashDateToApiDate } from '../../../../core/tables/dates';
import { entryOf } from '../../../../core/tables/entryOf';
import { amcNature } from '../../../../core/tables/folders';
import type { FileId } from '../../../../core/uploads/records';
import type { Uploads } from '../../../../core/uploads/useUploads';
import { benifitsInfo } from '../../../../ui/beneficiaries/benifitsInfo';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import { inputValidator } from '../../../../ui/validators/inputValidator';

/** What a member changes of a claim. A field that is missing is as loaded. */
export type AmcEdit = {
  beneficiary?: BenifitRecord;
  /** As typed: "DD-MM-YYYY", and an amount. */
  consultationDate?: string;
  engagedFees?: string;
  /** Those that the claim keeps. */
  documents: AmcDocument[];
  /** Those that go, in the order in which they were taken out. */
  deleted: AmcDocument[];
};

/** What is typed; the rest is chosen. */
export type TypedField = 'consultationDate' | 'engagedFees';

/** Documents picked meanwhile: the servers have some of them, others are on their way. */
type Added = Pick<Uploads, 'hasFiles' | 'isMoving' | 'fileIds'>;

export const unchanged: AmcEdit = { documents: [], deleted: [] };

const isIn = (documents: AmcDocument[], { id }: AmcDocument) =>
  documents.some((one) => one.id === id);

/** The claim as it was loaded, with what the member has changed of it before. */
export const editOf = ({ documents }: AmcSicknessFile, edit = unchanged): AmcEdit => ({
  ...edit,
  documents: (documents ?? []).filter((one) => !isIn(edit.deleted, one)),
  deleted: edit.deleted.filter((one) => isIn(documents ?? [], one)),
});

export const withoutDocument = (edit: AmcEdit, document: AmcDocument): AmcEdit => ({
  ...edit,
  documents: edit.documents.filter((one) => one.id !== document.id),
  deleted: [...edit.deleted, document],
});

/** Back to what was loaded. Documents that had been taken out come last. */
export const undone = ({ documents, deleted }: AmcEdit): AmcEdit => ({
  documents: [...documents, ...deleted],
  deleted: [],
});

/** Whether the claim is for this one now. It may know the member himself by another number. */
export function isFor(file: AmcSicknessFile, { beneficiary }: AmcEdit, benifit: BenifitRecord) {
  if (beneficiary) return benifit.beneficiaryNumber === beneficiary.beneficiaryNumber;
  if (file.rank === benifitsInfo.principalBenifit) return benifit.type === file.rank;
  return String(benifit.beneficiaryNumber) === String(file.beneficiaryNumber);
}

/** What the claim says with the changes, as the page shows it. */
export const typedValues = (file: AmcSicknessFile, edit: AmcEdit) => ({
  consultationDate: edit.consultationDate ?? file.consultationDate,
  engagedFees: edit.engagedFees ?? file.costs,
});

/** What is wrong with a typed value. What was loaded goes back as it came, whatever it is. */
export function amcUpdateFormValidator(field: TypedField, edit: AmcEdit): string | null {
  const text = edit[field];
  if (text === undefined) return null;
  return field === 'engagedFees'
    ? inputValidator.engagedFees(text)
    : inputValidator.dateInput(text);
}

const natures: Record<CareNature, CareNatureRequest> = {
  [amcNature.apiOptical]: amcNature.optical,
  [amcNature.apiDental]: amcNature.dental,
  [amcNature.apiMedical]: amcNature.medical,
};

export const payloadOf = (
  file: AmcSicknessFile,
  edit: AmcEdit,
  documents: FileId[],
): EditPayload => ({
  declarationNumber: file.declarationNumber,
  beneficiaryNumber: edit.beneficiary?.beneficiaryNumber ?? file.beneficiaryNumber,
  type: entryOf(natures, file.nature) ?? file.nature,
  doctor: file.doctor,
  consultationDate: edit.consultationDate
    ? formatDashDateToApiDate(edit.consultationDate)
    : file.consultationDate,
  engagedFees: typedValues(file, edit).engagedFees,
  idDocumentsToDelete: edit.deleted.map(({ id }) => id),
  documents,
});

/** There is something to lose, or to save. */
export function hasChanged(file: AmcSicknessFile, edit: AmcEdit, added: Added): boolean {
  const request = payloadOf(file, edit, []);
  return (
    String(request.beneficiaryNumber) !== String(file.beneficiaryNumber) ||
    request.consultationDate !== file.consultationDate ||
    String(request.engagedFees) !== String(file.costs) ||
    edit.deleted.length > 0 ||
    added.hasFiles
  );
}

/** A claim can't be left without any document, and no file may still be on its way. */
export const canSave = (file: AmcSicknessFile, edit: AmcEdit, added: Added): boolean =>
  hasChanged(file, edit, added) &&
  !added.isMoving &&
  (edit.documents.length > 0 || added.fileIds.length > 0);
