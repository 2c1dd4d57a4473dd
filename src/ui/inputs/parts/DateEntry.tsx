/*
 * Typed or picked, a date reaches the owner through the same `onChange` and in the same dashed
 * form. Typed text runs through the mask first, and the cursor's place is worked out from the text
 * before and after it; a day from the dialog is formatted instead. The text lives with the owner,
 * while this component keeps the dialog's state and a cursor position that lasts for one render.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { dateToString, formatLocalSlashDateToDashDate } from '../../../core/tables/dates';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { DateDialog } from '../../dateDialog/DateDialog';
import { partIds } from '../../partIds';
import { cursorAfterMask, maskDate } from '../maskDate';
import { FieldButton } from './FieldButton';
import { FieldEnd } from './FieldEnd';
import { TextEntry, type TextEntryProps } from './TextEntry';

type Props = Pick<TextEntryProps, 'accessibilityLabel' | 'isWrong' | 'style' | 'testID'> & {
  /** "DD-MM-YYYY", as far as it is typed. */
  value: string | null;
  onChange: (text: string) => void;
  /** The first day that the dialog offers; the last one is today. */
  earliest: Date;
  height: number;
  iconSize: number;
};

/** A date to type, or to pick in a dialog. */
export function DateEntry(props: Props) {
  const { value, onChange, earliest, height, iconSize, accessibilityLabel, testID } = props;
  const [isOpen, setOpen] = useState(false);
  // Today at first, then the last day confirmed in the dialog; typing doesn't change it.
  const [pickedDay, setPickedDay] = useState(() => new Date());
  const [cursor, setCursor] = useState<{ start: number }>();
  // Placed once: from there on it is the member's again.
  useEffect(() => {
    // A position left in `selection` would hold the cursor there on later renders. The effect runs
    // once more after this and finds nothing to clear.
    if (cursor) setCursor(undefined);
  }, [cursor]);

  const type = (typed: string) => {
    const masked = maskDate(typed);
    // `value` is still the text before this keystroke: the owner hears of the new one only below.
    const start = cursorAfterMask(value ?? '', typed, masked);
    // A new object each time, so the effect runs again even for the same position.
    if (start !== undefined) setCursor({ start });
    onChange(masked);
  };

  return (
    <View>
      <TextEntry
        value={value}
        onChange={type}
        selection={cursor}
        placeholder={translate('date_place_holder')}
        keyboardType="number-pad"
        maxLength={10}
        isWrong={props.isWrong}
        accessibilityLabel={accessibilityLabel}
        testID={testID}
        style={[props.style, { paddingEnd: scale(44) }]}
      />
      <FieldEnd height={height} inset={scale(15)}>
        <FieldButton
          icon="calendar-month"
          size={iconSize}
          color={color.grey}
          onPress={() => setOpen(true)}
          action={translate('sign-up-first-step-select-date')}
          fieldName={accessibilityLabel}
          testID={partIds(testID)('_date_picker')}
        />
      </FieldEnd>
      <DateDialog
        isOpen={isOpen}
        day={pickedDay}
        earliest={earliest}
        latest={new Date()}
        onConfirm={(day) => {
          setOpen(false);
          setPickedDay(day);
          onChange(formatLocalSlashDateToDashDate(dateToString(day)));
        }}
        onCancel={() => setOpen(false)}
      />
    </View>
  );
}
