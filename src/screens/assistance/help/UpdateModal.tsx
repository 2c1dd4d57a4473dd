import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../ui/inputs/LHInputs';
import { DialogTitle } from '../../../ui/layer/Dialog';
import { Layer } from '../../../ui/layer/Layer';
import { Card } from '../../../ui/popups/Card';
import { TextButton } from '../../../ui/popups/TextButton';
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
  const isPhone = inputToUpdate === 'help_section_contact_by_phone';
  const field = isPhone ? 'phoneNumber' : 'mail';
  const [copy, setCopy] = useState(contact[field]);
  const [inputError, setInputError] = useState<string | null>(null);

  function save() {
    const fault = isPhone ? inputValidator.GsmPhoneNumber(copy) : inputValidator.email(copy);
    setInputError(fault);
    if (fault !== null || copy === null) return;
    onChange(field, copy);
    close();
  }

  return (
    <Card>
      <DialogTitle style={styles.title}>{translate(inputToUpdate)}</DialogTitle>
      <Divider height={1} color={color.alto} />
      <View style={styles.field}>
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
      </View>
      <View style={styles.buttons}>
        <TextButton label={translate('cancel')} color={color.grey} onPress={close} />
        <TextButton
          label={translate('amc_update_form_save_button')}
          color={color.forestGreen}
          onPress={save}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  title: {
    marginBottom: scale(14),
    textAlign: 'center',
    ...font.semiBold,
    fontSize: scale(16),
    color: color.mineShaft,
  },
  field: { marginVertical: scale(20) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: scale(8) },
});
