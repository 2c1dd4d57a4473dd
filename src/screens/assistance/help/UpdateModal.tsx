/*
 * Edits a phone number or e-mail address on a copy, which reaches the form only when saved without
 * a fault. `UpdateModal` mounts `UpdateCard` while `inputToUpdate` is set; the card checks the
 * copy, hands it to `onChange` and then calls `close`. Cancelling only closes.
 */
import { useState } from 'react';
import { translate } from '../../../core/i18n/translate';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../ui/inputs/LHInputs';
import { Layer } from '../../../ui/layer/Layer';
import { ValueCard } from '../../../ui/popups/ValueCard';
import { inputValidator } from '../../../ui/validators/inputValidator';
import type { contactOf } from './helpRules';

/** What the dialog asks for, by its title. */
export type InputToUpdate =
  | 'help_section_contact_by_phone'
  | 'help_section_contact_by_mail'
  | 'help_section_add_contact_by_mail';

type Props = {
  /** Null while the dialog is closed. */
  inputToUpdate: InputToUpdate | null;
  contact: ReturnType<typeof contactOf>;
  onChange: (field: 'phoneNumber' | 'mail', text: string) => void;
  close: () => void;
};

/** Changes how the member is reached, for this request only. */
export const UpdateModal = ({ inputToUpdate, ...props }: Props) => (
  <Layer visible={inputToUpdate !== null} onBack={props.close}>
    {inputToUpdate && <UpdateCard inputToUpdate={inputToUpdate} {...props} />}
  </Layer>
);

type CardProps = Props & { inputToUpdate: InputToUpdate };

/** New at each opening: what was typed and not saved is gone. */
function UpdateCard({ inputToUpdate, contact, onChange, close }: CardProps) {
  // Changing and adding an address both lead to `mail`; only the phone key leads to `phoneNumber`.
  const isPhone = inputToUpdate === 'help_section_contact_by_phone';
  const field = isPhone ? 'phoneNumber' : 'mail';
  // Read once, when the card mounts: it starts from the value in use, or null, and doesn't follow
  // `contact` afterwards.
  const [copy, setCopy] = useState(contact[field]);
  const [inputError, setInputError] = useState<string | null>(null);

  function save() {
    const fault = isPhone ? inputValidator.GsmPhoneNumber(copy) : inputValidator.email(copy);
    // Also set when null, which clears the message of an earlier attempt.
    setInputError(fault);
    // The test for null also narrows `copy` to the string that `onChange` needs.
    if (fault !== null || copy === null) return;
    onChange(field, copy);
    close();
  }

  return (
    <ValueCard title={inputToUpdate} onSave={save} onCancel={close}>
      <LHInputs
        type={InputTypes.defaultInput}
        value={copy}
        onChange={setCopy}
        // Also its name for screen readers.
        placeholder={translate(inputToUpdate)}
        inputError={inputError}
        isPhoneNumber={isPhone}
        isEmail={!isPhone}
        keyboardType={isPhone ? 'numeric' : undefined}
        greenBorder
        accessibilityLabel="help_section_update"
      />
    </ValueCard>
  );
}
