import { type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { isRTL } from '../../../core/i18n/i18n';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { nationalPhoneNumber } from '../../../core/validation/nationalPhoneNumber';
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
  /** Takes a number in any form that people write or paste, and keeps its ten digits. */
  isPhoneNumber?: boolean;
  /** Spared what a keyboard does for sentences, whichever keyboard it is. */
  isEmail?: boolean;
  /** Read out as such. */
  isWrong?: boolean;
  onSubmit?: () => void;
  inputRef?: Ref<TextInputInstance>;
  placeholderColor?: string;
};

/** An address suffers from capitals and corrections. */
const forAddress = { autoCapitalize: 'none', autoCorrect: false } as const;

/** A pasted number would lose its end before its blanks are out. */
const uncut = { maxLength: undefined } as const;

/** Borders that say nothing of what was typed. */
const plainBorders: unknown[] = [undefined, color.transparent, color.wildSand];

/** Frames the field in use, in the colour of its border if that says whether the text is right. */
function frameOf(style: StyleProp<TextStyle>): TextStyle {
  const { borderColor } = StyleSheet.flatten(style) ?? {};
  const tint = plainBorders.includes(borderColor) ? color.grey : borderColor;
  return { borderColor: tint, outlineColor: tint, outlineWidth: 1 };
}

/** What every field types into: the text stands on the side that the language reads from. */
export function TextEntry(props: TextEntryProps) {
  const { value, onChange, onSubmit, inputRef, placeholderColor, isWrong, style, ...rest } = props;
  const { isVerbatim = rest.multiline, isPhoneNumber, isEmail, ...typing } = rest;
  const read = (text: string) =>
    isPhoneNumber ? nationalPhoneNumber(latinDigits(text)) : latinDigits(text);
  const [isInUse, setInUse] = useState(false);
  const state = { 'aria-invalid': isWrong } as TextInputProps;
  return (
    <TextInput
      {...typing}
      {...((isEmail || typing.keyboardType === 'email-address') && forAddress)}
      {...(isPhoneNumber && uncut)}
      {...state}
      ref={inputRef}
      value={value ?? ''}
      onChangeText={isVerbatim ? onChange : (text) => onChange(read(text))}
      onSubmitEditing={onSubmit}
      onFocus={() => setInUse(true)}
      onBlur={() => setInUse(false)}
      // The submit key of an iPhone's number pad, which has none of its own.
      inputAccessoryViewButtonLabel={translate('ok')}
      placeholderTextColor={placeholderColor ?? color.silverChalice}
      // Not "start": in a field, an iPhone takes that for the left.
      style={[
        styles.entry,
        { textAlign: isRTL() ? 'right' : 'left' },
        style,
        isInUse && frameOf(style),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  entry: {
    // Android's own padding would cut the letters off in a field of fixed height.
    paddingVertical: 0,
    // In place of a browser's own ring, whose colour would hide what the border says.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
