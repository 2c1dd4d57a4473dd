import dayjs from 'dayjs';
import type { Ref } from 'react';
import { type KeyboardTypeOptions, StyleSheet, type TextInputInstance, View } from 'react-native';
import { isRTL } from '../../core/i18n/i18n';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import type { Identified } from '../partIds';
import { spokenText } from '../styledText/runs';
import { StyledText } from '../styledText/StyledText';
import { InputTypes } from './InputTypes';
import { DateEntry } from './parts/DateEntry';
import { ErrorLine } from './parts/ErrorLine';
import { type Masking, PasswordEntry } from './parts/PasswordEntry';
import { TextEntry } from './parts/TextEntry';

type CommonProps = Identified & {
  value: string | null;
  onChange: (text: string) => void;
  /** May hold "<star>*</star>" to mark a required field. */
  label?: string;
  /** Shows under the field and colours its border, unless it is empty. */
  inputError?: string | null;
  /** Leaves out the error's line, which otherwise has its room with and without an error. */
  hideErrorLabel?: boolean;
  /** Read out where the field's label stands elsewhere. */
  'aria-label'?: string;
  /** Identifies the error's line, as `accessibilityLabel` does the field. */
  errorAccessibilityLabel?: string;
};

type TextProps = {
  placeholder?: string;
  maxLength?: number;
  keyboardType?: KeyboardTypeOptions;
  inputRef?: Ref<TextInputInstance>;
  /** The keyboard's submit key was pressed. */
  onSubmit?: () => void;
};

type KindProps =
  | ({
      type: typeof InputTypes.defaultInput;
      /** Brings any way to write a number into its ten digits. */
      isPhoneNumber?: boolean;
      /** Without capitals and corrections. */
      isEmail?: boolean;
      autoFocus?: boolean;
      autoCapitalize?: 'none' | 'sentences' | 'words' | 'characters';
      /** What the phone may fill in from what it remembers. */
      autoComplete?: 'username' | 'tel' | 'email';
    } & TextProps)
  | { type: typeof InputTypes.datePicker }
  | ({ type: typeof InputTypes.password } & TextProps & Masking);

export type ZaziDorivInputProps = CommonProps & KindProps;

/** The field of the forms around login and account. Its owner holds the value and the error. */
export function ZaziDorivInput(props: ZaziDorivInputProps) {
  const { label, inputError, hideErrorLabel } = props;
  return (
    <View>
      {label !== undefined && <StyledText text={label} tagStyles={tags} style={styles.label} />}
      <Entry {...props} />
      {!hideErrorLabel && (
        <ErrorLine
          text={inputError ?? ''}
          // On the right in both languages.
          style={[styles.error, { textAlign: isRTL() ? 'start' : 'end' }]}
          testID={props.errorAccessibilityLabel}
        />
      )}
    </View>
  );
}

function Entry(props: ZaziDorivInputProps) {
  const { value, onChange, accessibilityLabel: testID } = props;
  const isWrong = !!props.inputError;
  const common = {
    value,
    onChange,
    isWrong,
    accessibilityLabel: props['aria-label'] ?? (props.label && spokenText(props.label)),
    testID,
    style: [styles.field, isWrong && styles.wrong],
  };
  switch (props.type) {
    case InputTypes.defaultInput:
      return (
        <TextEntry
          {...common}
          inputRef={props.inputRef}
          onSubmit={props.onSubmit}
          placeholder={props.placeholder}
          maxLength={props.maxLength}
          keyboardType={props.keyboardType}
          isPhoneNumber={props.isPhoneNumber}
          isEmail={props.isEmail}
          autoFocus={props.autoFocus}
          autoCapitalize={props.autoCapitalize}
          autoComplete={props.autoComplete}
        />
      );
    case InputTypes.datePicker:
      return (
        <DateEntry
          {...common}
          earliest={dayjs().subtract(200, 'year').toDate()}
          height={fieldHeight}
          iconSize={15}
        />
      );
    case InputTypes.password:
      return (
        <PasswordEntry
          {...common}
          inputRef={props.inputRef}
          onSubmit={props.onSubmit}
          placeholder={props.placeholder}
          maxLength={props.maxLength}
          keyboardType={props.keyboardType}
          showInputValue={props.showInputValue}
          showInputText={props.showInputText}
          isNew={props.isNew}
          height={fieldHeight}
        />
      );
  }
}

const fieldHeight = scale(40);
const errorHeight = scale(14);

const tags = { star: { color: color.flushOrange } };

const styles = StyleSheet.create({
  label: {
    marginStart: scale(4),
    marginBottom: scale(14),
    ...font.medium,
    fontSize: scale(12),
    color: color.forestGreen,
  },
  field: {
    height: fieldHeight,
    paddingHorizontal: scale(16),
    borderWidth: 1,
    borderColor: color.transparent,
    borderRadius: scale(25),
    backgroundColor: color.wildSand,
    ...font.semiBold,
    fontSize: scale(15),
    color: color.grey,
  },
  wrong: { borderColor: color.carnation },
  error: {
    marginTop: scale(6),
    marginBottom: scale(10),
    fontSize: scale(10),
    lineHeight: errorHeight,
    // The form stays where it is when an error comes.
    minHeight: errorHeight,
  },
});
