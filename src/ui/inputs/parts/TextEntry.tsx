import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { isRTL } from '../../../core/i18n/i18n';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { latinDigits } from './latinDigits';

type Passed =
  | 'accessibilityLabel'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'autoFocus'
  | 'blurOnSubmit'
  | 'editable'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'passwordRules'
  | 'placeholder'
  | 'secureTextEntry'
  | 'selection'
  | 'style'
  | 'testID';

export type TextEntryProps = Pick<TextInputProps, Passed> & {
  value: string | null;
  onChange: (text: string) => void;
  /** Hands over the text as it was typed, for free text and secrets. */
  isVerbatim?: boolean;
  /** Read out as such. */
  isWrong?: boolean;
  onSubmit?: () => void;
  inputRef?: Ref<TextInputInstance>;
  placeholderColor?: string;
};

/** An address suffers from what a keyboard does for sentences. */
const forAddress = { autoCapitalize: 'none', autoCorrect: false } as const;

/** What every field types into: the text stands on the side that the language reads from. */
export function TextEntry(props: TextEntryProps) {
  const { value, onChange, onSubmit, inputRef, placeholderColor, isWrong, style, ...rest } = props;
  const { isVerbatim = rest.multiline, ...typing } = rest;
  const state = { 'aria-invalid': isWrong } as TextInputProps;
  return (
    <TextInput
      {...typing}
      {...(typing.keyboardType === 'email-address' && forAddress)}
      {...state}
      ref={inputRef}
      value={value ?? ''}
      onChangeText={isVerbatim ? onChange : (text) => onChange(latinDigits(text))}
      onSubmitEditing={onSubmit}
      // The submit key of an iPhone's number pad, which has none of its own.
      inputAccessoryViewButtonLabel={translate('ok')}
      placeholderTextColor={placeholderColor ?? color.silverChalice}
      // Not "start": in a field, an iPhone takes that for the left.
      style={[styles.entry, { textAlign: isRTL() ? 'right' : 'left' }, style]}
    />
  );
}

const styles = StyleSheet.create({
  entry: {
    // Android's own padding would cut the letters off in a field of fixed height.
    paddingVertical: 0,
    // A browser's ring around the field in use would hide the border, which says whether it is right.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
