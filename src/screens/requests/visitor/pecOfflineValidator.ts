import type { Rules } from '../../../core/forms/useForm';
import { inputValidator } from '../../../ui/validators/inputValidator';
import type { OfflineForm } from './offlineRequest';

/** The steps that ask for something to be typed. */
export type FormStep = 'phone' | 'identity' | 'service';

/** Those that the recap can open again. */
export type EditableStep = FormStep | 'documents';

const { defaultInput, dateInput, engagedFees, newPhoneNumber } = inputValidator;

/** Days back from today: a thousand years, so that only the future is refused. */
const birthWindow = 365_000;

/** A request is for care of the last 90 days, today included. */
export const consultationWindow = 89;

/** A spouse or a child is named; the member has been. */
export const needsName = ({ benifitType }: OfflineForm) =>
  benifitType !== null && benifitType !== 'myself';

/** What a step has to hold before it is left. */
export const stepValidators: Record<FormStep, Rules<OfflineForm>> = {
  phone: { benifitphoneNumberValue: (phone) => newPhoneNumber(phone) },
  identity: {
    companyValue: defaultInput,
    benifitNameValue: defaultInput,
    birthDateValue: (date) => dateInput(date, birthWindow),
  },
  service: {
    benifitType: defaultInput,
    childName: (name, form) => (needsName(form) ? defaultInput(name) : null),
    prestationType: defaultInput,
    consultationDate: (date) => dateInput(date, consultationWindow),
    engagedFees,
  },
};

/** Whether "Continuer" is green: a text that was cleared counts as filled, a date doesn't. */
export const statesNotEmpty: Record<FormStep, (form: OfflineForm) => boolean> = {
  phone: (form) => form.benifitphoneNumberValue !== null,
  identity: (form) =>
    form.companyValue !== null && form.benifitNameValue !== null && Boolean(form.birthDateValue),
  service: (form) =>
    form.benifitType !== null &&
    (!needsName(form) || form.childName !== null) &&
    Boolean(form.consultationDate) &&
    form.engagedFees !== null &&
    form.prestationType !== null,
};
