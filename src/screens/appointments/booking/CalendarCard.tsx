/*
 * Shows one month of days at a time and, below them, the times of the chosen day. Only the month
 * on view is state of this card; the day, the times and the chosen time belong to the caller and
 * come in as props. A tap on a day goes out through `onSelectCalendar`, and the answer returns as
 * `calendarTimesList`. Turning the month doesn't touch the chosen day, whose times stay below.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CalendarIcon } from '../../../assets/icons/CalendarIcon';
import { isRTL } from '../../../core/i18n/i18n';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { pullRow } from '../../../platform/swipe';
import { Divider } from '../../../ui/basics/Divider';
import { useAnnouncement } from '../../../ui/basics/useAnnouncement';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { type CalendarDay, type CalendarMonth, datesList } from '../kit/days';
import { DayTile, spokenDay } from './DayTile';
import { FreeTimes } from './FreeTimes';

type Props = {
  /**
   * Null until a day is chosen, which keeps the times out of sight. Tiles are matched to it by
   * `dayValue`, so it needn't be the same object as the one in the list.
   */
  selectedCalendar: CalendarDay | null;
  /** Of the chosen day; null until they are known. */
  calendarTimesList: readonly string[] | null;
  selectedTime: string | null;
  isLoading: boolean;
  /**
   * Called with the day already chosen too, when `FreeTimes` asks for its times again.
   */
  onSelectCalendar: (day: CalendarDay) => void;
  onSelectTime: (time: string) => void;
};

/** The days that can be booked, a month at a time, and the free times of the chosen one. */
export function CalendarCard({ selectedCalendar, onSelectCalendar, ...props }: Props) {
  // May point past the end after midnight. The arrows therefore count from `page`: with an index
  // of 2 and two months left, `page` is 1 and the way back leads to 0, not to 1 again.
  const [index, setIndex] = useState(0);
  // Asked for at each render, so the days follow the clock. It must hold at least one month, or
  // the lookup below finds nothing.
  const months = datesList();
  // At midnight three months can become two.
  const page = Math.min(index, months.length - 1);
  const { month, days } = months[page]!;
  // The month is told when it is turned to, but not on opening; the native test holds the card to
  // this.
  useAnnouncement(month, true);
  // In a right-to-left layout the row begins on the right, so the way back stands there and has to
  // point right.
  const [previous, next] = isRTL() ? (['right', 'left'] as const) : (['left', 'right'] as const);
  return (
    <View style={styles.card}>
      <View style={styles.bar}>
        <Turner side={previous} to={months[page - 1]} onPress={() => setIndex(page - 1)} />
        <View style={styles.title}>
          <CalendarIcon width={scale(22)} height={scale(22)} />
          <Text aria-live="polite" style={styles.month}>
            {month}
          </Text>
        </View>
        <Turner side={next} to={months[page + 1]} onPress={() => setIndex(page + 1)} />
      </View>
      <Divider height={1} color={color.alto} />
      <ScrollView
        // Each month begins at its start, on whichever side that is.
        key={month}
        ref={pullRow}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.days}
        role="radiogroup"
        aria-label={month}
      >
        {days.map((day) => (
          <DayTile
            key={day.dayValue}
            day={day}
            isSelected={day.dayValue === selectedCalendar?.dayValue}
            onPress={() => onSelectCalendar(day)}
          />
        ))}
      </ScrollView>
      {selectedCalendar && (
        <>
          <Divider height={1} color={color.alto} />
          <FreeTimes
            name={spokenDay(selectedCalendar)}
            {...props}
            load={() => onSelectCalendar(selectedCalendar)}
          />
        </>
      )}
    </View>
  );
}

type TurnerProps = {
  side: 'left' | 'right';
  /** The month that it leads to; without one there is only its room. */
  to?: CalendarMonth;
  onPress: () => void;
};

/**
 * Looking before the first month or past the last gives undefined, and then an empty view of the
 * same size keeps the title in the middle.
 */
const Turner = ({ side, to, onPress }: TurnerProps) =>
  to ? (
    <Touchable onPress={onPress} style={styles.turner} accessibilityLabel={to.month}>
      <Icon name={`chevron-${side}`} size={scale(26)} color={color.greyishBrown} />
    </Touchable>
  ) : (
    <View style={styles.turner} />
  );

/**
 * One rounded number for both sides, used by the button and by its empty room alike.
 */
const turnerSize = Math.round(scale(44));

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: scale(13),
    borderColor: color.alto,
    backgroundColor: color.white,
  },
  bar: { flexDirection: 'row', alignItems: 'center', padding: scale(4) },
  title: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(8),
  },
  month: text.heading,
  turner: {
    width: turnerSize,
    height: turnerSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  days: { gap: scale(8), padding: scale(14) },
});
