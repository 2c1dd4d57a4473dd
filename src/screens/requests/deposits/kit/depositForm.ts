import type { CareNatureRequest } from '../../../../core/server/records/folders';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';

/** Null is a field that was never filled; one that was cleared holds an empty text. */
export type DepositForm = {
  selectedBenifit: BenifitRecord | null;
  amcNature: CareNatureRequest | null;
  medecin: string | null;
  /** "DD-MM-YYYY". */
  dateConsultation: string | null;
  /** Dirhams. */
  frais: string | null;
};

export const emptyForm: DepositForm = {
  selectedBenifit: null,
  amcNature: null,
  medecin: null,
  dateConsultation: null,
  frais: null,
};

/** What the details have become once they are checked. */
export type CheckedForm = { [Field in keyof DepositForm]: NonNullable<DepositForm[Field]> };

export const isChecked = (form: DepositForm): form is CheckedForm =>
  Object.values(form).every(Boolean);
