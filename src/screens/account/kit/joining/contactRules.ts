import type { Rules } from '../../../../core/forms/useForm';
import { inputValidator } from '../../../../ui/validators/inputValidator';

export type Contact = { phoneNumber: string | null; email: string | null };

/** What the contact step asks for. The e-mail address may be left out. */
export const contactRules = {
  phoneNumber: inputValidator.GsmPhoneNumber,
  email: (email) => (email ? inputValidator.email(email) : null),
} satisfies Rules<Contact>;
