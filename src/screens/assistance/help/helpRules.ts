import type { Rules } from '../../../core/forms/useForm';
import type { HelpRequest } from '../../../core/server/records/assistance';
import type { Adherent } from '../../../core/server/records/member';
import { device } from '../../../platform/device';
import { inputValidator } from '../../../ui/validators/inputValidator';

export const globalConstant = {
  /** Characters, blanks included. */
  helpSectionMessageMinLength: 10,
  helpSectionMessageMaxLength: 500,
} as const;

/** Null: never touched. */
export type HelpForm = {
  object: HelpRequest['type'] | null;
  folderNumber: string | null;
  message: string | null;
  /** Where the member is to be reached this time, if not as his record says. */
  phoneNumber: string | null;
  mail: string | null;
  isPhoneSelected: boolean;
  isMailSelected: boolean;
};

export const emptyForm: HelpForm = {
  object: null,
  folderNumber: null,
  message: null,
  phoneNumber: null,
  mail: null,
  isPhoneSelected: false,
  isMailSelected: false,
};

/** What has to be right before the member says how he wants to be answered. */
export const firstStepRules: Rules<HelpForm> = {
  object: inputValidator.defaultInput,
  message: (message) =>
    inputValidator.defaultInputWithMinLength(message, globalConstant.helpSectionMessageMinLength),
};

export const step1StatesNotEmpty = ({ object, message }: HelpForm) =>
  object !== null && message !== null;

export const step2StatesNotEmpty = ({ isPhoneSelected, isMailSelected }: HelpForm) =>
  isPhoneSelected || isMailSelected;

/** How the answer can reach the member. */
export const contactOf = (form: HelpForm, adherent: Adherent | null) => ({
  phoneNumber: form.phoneNumber ?? adherent?.phone ?? null,
  mail: form.mail ?? adherent?.email ?? null,
});

const channelOf = ({ isPhoneSelected, isMailSelected }: HelpForm): HelpRequest['contactBy'] => {
  if (isPhoneSelected && isMailSelected) return 'BOTH';
  return isPhoneSelected ? 'PHONE' : 'EMAIL';
};

/** The request for a checked form. */
export function requestOf(form: HelpForm, adherent: Adherent): HelpRequest {
  const { phoneNumber, mail } = contactOf(form, adherent);
  return {
    adherentNumber: adherent.adherentNumber,
    category: adherent.category,
    contractNumber: adherent.contractNumber,
    name: adherent.name,
    type: form.object ?? 'INF',
    folderNumber: form.folderNumber,
    content: form.message ?? '',
    phone: phoneNumber,
    email: mail,
    employer: adherent.client,
    version: device.appVersion,
    newEmail: !!mail && !adherent.email,
    contactBy: channelOf(form),
  };
}
