/*
 * Puts a password entry between the label and the error that Labelled draws. The value, the error
 * and the masking all come from the owner, and typed text goes back through `onChange`.
 */
import type { Ref } from 'react';
import type { KeyboardTypeOptions, TextInputInstance } from 'react-native';
import { partIds } from '../../partIds';
import { spokenText } from '../../styledText/runs';
import { type Masking, PasswordEntry } from '../parts/PasswordEntry';
import { Labelled, type LabelledProps } from './Labelled';
import { fieldHeight, look, softErrorBorder } from './look';

export type PasswordFieldProps = LabelledProps &
  Masking & {
    /**
     * Required here, though optional in LabelledProps, because the entry's spoken name is made
     * from it without a check.
     */
    label: string;
    value: string | null;
    onChange: (text: string) => void;
    placeholder?: string;
    maxLength?: number;
    keyboardType?: KeyboardTypeOptions;
    inputRef?: Ref<TextInputInstance>;
    onSubmitEditing?: () => void;
  };

export function PasswordField(props: PasswordFieldProps) {
  const { inputError } = props;
  // Despite its name, `accessibilityLabel` only serves to build identifiers here; what is read out
  // comes from `label`.
  const idOf = partIds(props.accessibilityLabel);
  return (
    <Labelled {...props} kind="_password">
      <PasswordEntry
        value={props.value}
        onChange={props.onChange}
        showInputValue={props.showInputValue}
        showInputText={props.showInputText}
        isNew={props.isNew}
        inputRef={props.inputRef}
        onSubmit={props.onSubmitEditing}
        placeholder={props.placeholder}
        maxLength={props.maxLength}
        keyboardType={props.keyboardType}
        height={fieldHeight}
        isWrong={!!inputError}
        accessibilityLabel={spokenText(props.label)}
        testID={idOf('_password_input')}
        eyeTestID={idOf('_eye_icon')}
        style={[look.field, look.text, !!inputError && softErrorBorder]}
      />
    </Labelled>
  );
}
