import type { Rules } from '../../../../core/forms/useForm';
import { inputValidator } from '../../../../ui/validators/inputValidator';
import type { DepositForm } from './depositForm';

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
