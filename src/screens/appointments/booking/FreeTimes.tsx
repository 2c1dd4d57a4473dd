/*
 * Shows one of four things for the chosen day: waiting, a way to try again, a line saying that
 * nothing is free, or the times as a radio group. The outer view stays the same throughout and
 * only changes its role and style, so that its live region is already there when the answer
 * arrives.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { MissingList } from '../../../ui/basics/MissingList';
import { Touchable } from '../../../ui/buttons/Touchable';
import { keyed } from '../../../ui/keyed';

type Props = {
  /** Of the day. */
  name: string;
  /** Null until they are known. */
  calendarTimesList: readonly string[] | null;
  /**
   * Compared with the times as plain text, so it must be written exactly as in the list.
   */
  selectedTime: string | null;
  /** Another day can be chosen meanwhile. */
  isLoading: boolean;
  /** Asks the servers once more. */
  load: () => void;
  onSelectTime: (time: string) => void;
};

/** What the chosen day has to offer, read out as soon as it is known. */
export function FreeTimes({ name, calendarTimesList, isLoading, load, ...props }: Props) {
  // Waiting outweighs a list that is still at hand, which keeps the times of one day from being
  // shown under the name of another.
  const times = isLoading ? null : calendarTimesList;
  // True for null and for an empty list, since both `!undefined` and `!0` are true; a list with
  // one time gives false. The two empty cases are told apart further down by `!times` and by a
  // length of 0.
  const isEmpty = !times?.length;
  return (
    <View
      aria-live="polite"
      role={isEmpty ? 'status' : 'radiogroup'}
      aria-label={name}
      style={isEmpty ? styles.middle : styles.rows}
    >
      {!times && <MissingList isLoading={isLoading} load={load} />}
      {times?.length === 0 && (
        <Text style={styles.none}>
          {translate('doctor_detail_screen_selected_appointment_empty_times')}
        </Text>
      )}
      {times &&
        keyed(times, String).map(([key, time]) => (
          <Time
            key={key}
            time={time}
            isSelected={time === props.selectedTime}
            onPress={() => props.onSelectTime(time)}
          />
        ))}
    </View>
  );
}

type TimeProps = { time: string; isSelected: boolean; onPress: () => void };

/**
 * The outer view takes a quarter of the row and makes the distance with its own padding. Four
 * therefore fill the row exactly, where a `gap` between them would push the fourth onto the next
 * line.
 */
const Time = ({ time, isSelected, onPress }: TimeProps) => (
  <View style={styles.quarter}>
    <Touchable
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selected]}
      accessibilityRole="radio"
      aria-checked={isSelected}
    >
      <Text style={[styles.time, isSelected && styles.selectedTime]}>{time}</Text>
    </Touchable>
  </View>
);

/**
 * The 112 of `middle` follows from the others: a chip of 38 with 4 above and below makes 46, two
 * rows make 92, and the padding of 10 at both ends adds 20. Change them together.
 */
const styles = StyleSheet.create({
  /** As high as two rows of times: little moves when they come. */
  middle: {
    minHeight: scale(112),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(20),
  },
  none: { textAlign: 'center', ...font.bold, fontSize: scale(15), color: color.greyishBrown },
  rows: { flexDirection: 'row', flexWrap: 'wrap', padding: scale(10) },
  quarter: { width: '25%', padding: scale(4) },
  chip: {
    minHeight: scale(38),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: scale(19),
    borderColor: color.lightSilver,
  },
  selected: { borderColor: color.forestGreen, backgroundColor: color.forestGreen },
  time: { ...font.semiBold, fontSize: scale(15), color: color.greyishBrown },
  selectedTime: { color: color.white },
});
