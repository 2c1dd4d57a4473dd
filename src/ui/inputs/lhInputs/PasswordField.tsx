import type { Ref } from 'react';
import type { KeyboardTypeOptions, TextInputInstance } from 'react-native';
import { type Masking, PasswordEntry } from '../parts/PasswordEntry';
import { Labelled, type LabelledProps } from './Labelled';
import { fieldHeight, look, softErrorBorder } from './look';

export type PasswordFieldProps = LabelledProps &
  Masking & {
    label: string;
    value: string | null;
    onChange: (text: string) => void;
    placeholder?: string;
    maxLength?: number;
    keyboardType?: KeyboardTypeOptions;
    inputRef?: Ref<TextInputInstance>;
  };

export function PasswordField(props: PasswordFieldProps) {
  const { accessibilityLabel, inputError } = props;
  return (
    <Labelled {...props} kind="_password">
      <PasswordEntry
        value={props.value}
        onChange={props.onChange}
        showInputValue={props.showInputValue}
        showInputText={props.showInputText}
        inputRef={props.inputRef}
        placeholder={props.placeholder}
        maxLength={props.maxLength}
        keyboardType={props.keyboardType}
        height={fieldHeight}
        accessibilityLabel={accessibilityLabel && `${accessibilityLabel}_password_input`}
        eyeLabel={accessibilityLabel && `${accessibilityLabel}_eye_icon`}
        style={[look.field, look.text, !!inputError && softErrorBorder]}
      />
    </Labelled>
  );
}
