/*
 * Draws one entry of a form in one of three shapes, chosen by `type`: a text field, a date field
 * or the sheet of a drop-down. The exported component only picks the shape and hands its props on;
 * it keeps no value of its own. Both fields show the `value` their owner passes and report edits
 * through `onChange`, and both give `displayError` to `useWrongField`, whose ref goes on their
 * outer view. The drop-down shares only the test id scheme and the style sheet with them, and
 * leaves the rest to `SelectSheet`.
 */
import dayjs from 'dayjs';
import type { Ref } from 'react';
import {
  type KeyboardTypeOptions,
  StyleSheet,
  Text,
  type TextInputInstance,
  View,
} from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { DateEntry } from '../../../ui/inputs/parts/DateEntry';
import { ErrorLine } from '../../../ui/inputs/parts/ErrorLine';
import { FieldButton } from '../../../ui/inputs/parts/FieldButton';
import { FieldEnd } from '../../../ui/inputs/parts/FieldEnd';
import {
  type SelectItem,
  SelectSheet,
  type SelectSheetProps,
} from '../../../ui/inputs/parts/SelectSheet';
import { TextEntry } from '../../../ui/inputs/parts/TextEntry';
import { useWrongField } from '../../../ui/inputs/parts/wrongFields';
import { type Identified, partIds } from '../../../ui/partIds';
import { spokenText } from '../../../ui/styledText/runs';
import { StyledText } from '../../../ui/styledText/StyledText';

/**
 * `accessibilityLabel`, which comes from `Identified`, serves here as the base of test ids. What a
 * screen reader says is made from `title` instead.
 */
type FieldProps = Identified & {
  /** May hold "<star>*</star>" to mark a required field. */
  title?: string;
  /**
   * The owner must pass the new value back after `onChange`, as no state here holds it. Null and
   * an empty string both count as nothing to delete, so the delete button is hidden.
   */
  value: string | null;
  onChange: (text: string) => void;
  /** A red border; the form says in another place what is wrong. */
  displayError?: boolean;
};

type TextProps = FieldProps & {
  /**
   * May be left out: an absent `type` falls to the default branch of the switch and gives a text
   * field.
   */
  type?: typeof InputTypes.defaultInput;
  /** Says under the field what is wrong, where a border alone would leave the member puzzled. */
  errorText?: string | null;
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  /** Brings any way to write a number into its ten digits. */
  isPhoneNumber?: boolean;
  /**
   * Goes to the text input itself. The outer view already carries the ref of `useWrongField`.
   */
  getRef?: Ref<TextInputInstance>;
  /** The submit key was pressed; the keyboard stays. */
  onSubmit?: () => void;
  /** Stands at the end of the field. */
  rightText?: string;
  /** Of a field for several lines. */
  height?: number;
  /** A button that empties the field while there is something in it. */
  deleteText?: () => void;
};

type DateProps = FieldProps & { type: typeof InputTypes.datePicker };

type SheetProps = SelectSheetProps &
  Identified & {
    /**
     * Required here and in `DateProps`, so that this one field tells the members of the union
     * apart.
     */
    type: typeof InputTypes.dropdown;
    items: Omit<SelectItem, 'icon'>[];
  };

type SanteInputProps = TextProps | DateProps | SheetProps;

/** The field of the prior-approval request; as a drop-down only its sheet, without a field. */
export function SanteInput(props: SanteInputProps) {
  // The switch narrows the union, so each branch can spread `props` into a component that accepts
  // exactly that shape.
  switch (props.type) {
    case InputTypes.dropdown:
      return <Sheet {...props} />;
    case InputTypes.datePicker:
      return <DateField {...props} />;
    default:
      return <TextField {...props} />;
  }
}

/**
 * The inner view holds the entry and whatever stands at its end, apart from the title and the
 * error line. In the style list a later entry wins: `lines` replaces the fixed height, and a tall
 * field that also has `rightText` ends with a padding of `scale(52)` instead of `scale(40)`.
 */
function TextField(props: TextProps) {
  const { title = '', rightText, height, deleteText } = props;
  const idOf = partIds(props.accessibilityLabel);
  // Names both the entry and its delete button, so that the button can be told from those of other
  // fields. The default title keeps this a string.
  const name = spokenText(title);
  // Compared with undefined, so a height of 0 would also make a field of several lines.
  // `blurOnSubmit` is true only without both `height` and `onSubmit`: a plain field lets go of the
  // keyboard, one with a height of 120 does not.
  const isTall = height !== undefined;
  // The comparison turns an absent `displayError` into false.
  const view = useWrongField(props.displayError === true);
  return (
    <View ref={view}>
      <StyledText
        text={title}
        tagStyles={tags}
        style={styles.title}
        testID={idOf('_input_title')}
      />
      <View>
        <TextEntry
          value={props.value}
          onChange={props.onChange}
          onSubmit={props.onSubmit}
          blurOnSubmit={!props.onSubmit && !isTall}
          inputRef={props.getRef}
          keyboardType={props.keyboardType}
          maxLength={props.maxLength}
          isPhoneNumber={props.isPhoneNumber}
          isWrong={props.displayError}
          multiline={isTall}
          accessibilityLabel={name}
          testID={idOf('_input')}
          style={[
            styles.field,
            isTall && [styles.lines, { height }],
            !!rightText && styles.beforeText,
            props.displayError && styles.wrong,
          ]}
        />
        {!!rightText && (
          <FieldEnd height={fieldHeight} inset={scale(12)}>
            <Text style={styles.rightText}>{rightText}</Text>
          </FieldEnd>
        )}
        {deleteText && !!props.value && (
          <FieldEnd height={fieldHeight} inset={scale(14)}>
            <FieldButton
              icon="close-circle"
              size={17}
              color={color.gray2}
              onPress={deleteText}
              action={translate('delete')}
              fieldName={name}
              testID={idOf('_cancel')}
            />
          </FieldEnd>
        )}
      </View>
      {!!props.errorText && (
        <ErrorLine text={props.errorText} style={styles.error} testID={idOf('_error')} />
      )}
    </View>
  );
}

/**
 * Here the label is the test id as it stands, without a suffix. The earliest day is worked out
 * again at each render: 89 days back plus today makes a span of 90 days, so on day 90 of a year it
 * is day 1. An absent title draws no line above the field and leaves the entry without a spoken
 * name.
 */
function DateField({ title, value, onChange, displayError, accessibilityLabel }: DateProps) {
  const view = useWrongField(displayError === true);
  return (
    <View ref={view}>
      {title !== undefined && <StyledText text={title} tagStyles={tags} style={styles.title} />}
      <DateEntry
        value={value}
        onChange={onChange}
        earliest={dayjs().subtract(89, 'day').toDate()}
        height={fieldHeight}
        iconSize={18}
        isWrong={displayError}
        accessibilityLabel={title && spokenText(title)}
        testID={accessibilityLabel}
        style={[styles.field, displayError && styles.wrong]}
      />
    </View>
  );
}

/**
 * The label is taken out of the rest, so `SelectSheet` gets it only in the form of test ids. The
 * spread stands first: the height, styles and ids written after it win over props of the same name
 * from the caller.
 */
function Sheet({ accessibilityLabel, ...sheet }: SheetProps) {
  const idOf = partIds(accessibilityLabel);
  return (
    <SelectSheet
      {...sheet}
      height={verticalScale(440)}
      cornerRadius={scale(30)}
      titleStyle={styles.sheetTitle}
      labelStyle={(isChosen) => [styles.entry, isChosen && styles.chosenEntry]}
      chosenRowStyle={styles.chosenRow}
      testIDs={{
        title: idOf('_title'),
        // Holds the position, so rows can be told apart: position 2 gives `_dropdown_item_2`.
        row: (position) => idOf(`_dropdown_item_${position}`),
        // Ignores the row, so the labels of all rows share one id.
        label: () => idOf('_label'),
        checkBox: idOf('_radio'),
      }}
    />
  );
}

/**
 * Must stay above `styles`, which reads it while the module loads. The components above read it
 * only when they render, by which time it is set.
 */
const fieldHeight = scale(50);

/**
 * Kept outside the components, so that each render passes the same object.
 */
const tags = { star: { color: color.red } };

/**
 * A field has its border of 1 even when nothing is wrong, only transparent. `wrong` changes just
 * the colour, so the content does not shift when an error appears. The radius is made from 25,
 * half of the field's 50, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  title: {
    marginBottom: scale(8),
    ...text.smallSoftParagraph,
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
  beforeText: { paddingEnd: scale(52) },
  lines: {
    paddingVertical: scale(14),
    paddingEnd: scale(40),
    textAlignVertical: 'top',
  },
  wrong: { borderColor: color.red },
  error: { marginTop: scale(6), fontSize: scale(11) },
  rightText: {
    ...font.semiBold,
    fontSize: scale(16),
    color: color.grey,
  },
  sheetTitle: text.title,
  entry: { ...font.medium, fontSize: scale(14), color: color.grey },
  chosenEntry: { ...font.bold },
  chosenRow: { backgroundColor: color.lightGreen },
});
