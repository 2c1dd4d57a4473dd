import { InputTypes } from '../../../ui/inputs/InputTypes';
import type { OfflineForm } from './offlineRequest';
import type { PecOffline } from './usePecOffline';

type Journey = Pick<PecOffline['journey'], 'form' | 'inputError' | 'onChange'>;

/** The fields that are typed. */
type TextName = Exclude<
  keyof OfflineForm,
  'acceptedLegalNotice' | 'isAffiliationSelected' | 'benifitType' | 'prestationType'
>;

const fieldOf = ({ form, inputError, onChange }: Journey, name: TextName) => ({
  greenBorder: true,
  value: form[name],
  onChange: (text: string) => onChange(name, text),
  inputError: inputError[name],
});

/** Ties an `LHInputs` to a text of the request. */
export const textField = (journey: Journey, name: TextName) => ({
  type: InputTypes.defaultInput,
  ...fieldOf(journey, name),
  cancelButton: true,
  deleteText: () => journey.onChange(name, ''),
});

/** Ties one to a date, which has no button to clear it. */
export const dateField = (journey: Journey, name: 'birthDateValue' | 'consultationDate') => ({
  type: InputTypes.datePicker,
  ...fieldOf(journey, name),
});
