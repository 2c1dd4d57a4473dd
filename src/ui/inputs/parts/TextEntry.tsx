import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { isRTL } from '../../../core/i18n/i18n';
import { color } from '../../../core/theme/color';

type Passed =
  | 'accessibilityLabel'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'autoFocus'
  | 'editable'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'placeholder'
  | 'secureTextEntry'
  | 'style'
  | 'testID'
  | 'blurOnSubmit';

export type TextEntryProps = Pick<TextInputProps, Passed> & {
  value: string | null;
  onChange: (text: string) => void;
  /** Read out as such. */
  isWrong?: boolean;
  onSubmit?: () => void;
  inputRef?: Ref<TextInputInstance>;
  placeholderColor?: string;
};

/** What every field types into: the text stands on the side that the language reads from. */
export function TextEntry(props: TextEntryProps) {
  const { value, onChange, onSubmit, inputRef, placeholderColor, isWrong, style, ...passed } =
    props;
  const state = { 'aria-invalid': isWrong } as TextInputProps;
  return (
    <TextInput
      {...passed}
      {...state}
      ref={inputRef}
      value={value ?? ''}
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      placeholderTextColor={placeholderColor ?? color.silverChalice}
      style={[styles.entry, { textAlign: isRTL() ? 'right' : 'left' }, style]}
    />
  );
}

const styles = StyleSheet.create({
  // A browser's ring around the field in use would hide the border, which says whether it is right.
  entry: { outlineStyle: 'solid', outlineWidth: 0 },
});
