import type { Rules } from '../../../core/forms/useForm';
import type { ProspectRequest } from '../../../core/server/records/assistance';
import { inputValidator } from '../../../ui/validators/inputValidator';

/** Null: never touched. */
export type ProspectForm = {
  product: ProspectRequest['product'] | null;
  fullName: string | null;
  phoneNumber: string | null;
  mail: string | null;
  message: string | null;
  isLegalMentionSelected: boolean;
  isPermissionSelected: boolean;
};

export const emptyForm: ProspectForm = {
  product: null,
  fullName: null,
  phoneNumber: null,
  mail: null,
  message: null,
  isLegalMentionSelected: false,
  isPermissionSelected: false,
};

export const fieldRules: Rules<ProspectForm> = {
  product: inputValidator.defaultInput,
  fullName: inputValidator.defaultInput,
  phoneNumber: inputValidator.internationalPhoneNumber,
  mail: (mail) => (mail ? inputValidator.email(mail) : null),
};

export const isConsenting = (form: ProspectForm) =>
  form.isLegalMentionSelected && form.isPermissionSelected;

/** What is needed has been typed into; whether it is right shows when it is sent. */
export const statesNotEmpty = (form: ProspectForm) =>
  form.fullName !== null && form.phoneNumber !== null && isConsenting(form);

/** The request for a checked form, as it was typed; null while something needed is missing. */
export function requestOf(form: ProspectForm): ProspectRequest | null {
  const { product, fullName, phoneNumber, mail, message } = form;
  if (product === null || fullName === null || phoneNumber === null) return null;
  return { product, name: fullName, phone: phoneNumber, email: mail, message };
}
