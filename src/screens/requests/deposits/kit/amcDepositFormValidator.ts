import type { Rules } from '../../../../core/forms/useForm';
import type { CareNatureRequest } from '../../../../core/server/records/folders';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import { inputValidator } from '../../../../ui/validators/inputValidator';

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

export const amcDepositFormValidator = {
  /** What the details of the care have to be. `days`: how far back the consultation may lie. */
  formValidator: (days: number): Rules<DepositForm> => ({
    amcNature: inputValidator.defaultInput,
    medecin: inputValidator.defaultInput,
    dateConsultation: (date) => inputValidator.dateInput(date, days),
    frais: inputValidator.engagedFees,
  }),

  /** Whether "Continuer" is green: a text that was cleared counts as filled, a date doesn't. */
  statesNotEmpty: ({ amcNature, medecin, dateConsultation, frais }: DepositForm) =>
    amcNature !== null && medecin !== null && Boolean(dateConsultation) && frais !== null,
};
