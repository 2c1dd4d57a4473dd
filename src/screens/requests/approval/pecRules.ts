import type { Rules } from '../../../core/forms/useForm';
import type { fetchData } from '../../../core/server/fetchData';
import { formatDashDateToApiDate } from '../../../core/tables/dates';
import type { BenifitRecord } from '../../../ui/beneficiaries/reorderBenifits';
import { inputValidator } from '../../../ui/validators/inputValidator';
import { pecInputValidator } from '../../../ui/validators/pecInputValidator';

export type PecForm = {
  selectedBenifit: BenifitRecord | null;
  benifitPhoneNumber: string;
  /** Optional. */
  benifitEmail: string;
  docterName: string;
  /** "DD-MM-YYYY". */
  consultationDate: string;
  /** Code of the kind of provider. */
  prestationType: string | null;
  /** Dirhams. */
  frais: string;
};

export const emptyForm: PecForm = {
  selectedBenifit: null,
  benifitPhoneNumber: '',
  benifitEmail: '',
  docterName: '',
  consultationDate: '',
  prestationType: null,
  frais: '',
};

/** A request is for care of the last 90 days, today included. */
const consultationWindow = 89;

/** Only a border tells of a fault: its text may be empty. */
const faultOf = (result: { shouldDisplayError: boolean; errorMessage?: string }) =>
  result.shouldDisplayError ? (result.errorMessage ?? '') : null;

/** What the details have to be before the documents are asked for. */
export const detailRules: Rules<PecForm> = {
  benifitPhoneNumber: (phone) => faultOf(pecInputValidator.phoneNumber(phone)),
  benifitEmail: (email) => (email ? faultOf(pecInputValidator.email(email)) : null),
  docterName: inputValidator.defaultInput,
  consultationDate: (date) => inputValidator.dateInput(date, consultationWindow),
  prestationType: inputValidator.defaultInput,
  frais: inputValidator.engagedFees,
};

/** Everything that is needed holds something. */
export const canProgressToThirdStep = (form: PecForm) =>
  Boolean(
    form.docterName &&
      form.benifitPhoneNumber &&
      form.frais &&
      form.consultationDate &&
      form.prestationType,
  );

/** The request for checked details. */
export const requestOf = (
  form: PecForm,
  { adherentNumber, beneficiaryNumber }: BenifitRecord,
  operationId: string,
): Parameters<typeof fetchData.createPEC>[0] => ({
  dateConsultation: formatDashDateToApiDate(form.consultationDate),
  telephone: form.benifitPhoneNumber,
  numeroAdherent: adherentNumber,
  numeroBeneficiaire: beneficiaryNumber,
  medecin: form.docterName,
  typePrestataire: Number.parseInt(form.prestationType ?? '', 10),
  operationCode: operationId,
  montantEnregistre: Number(form.frais),
  email: form.benifitEmail,
});
