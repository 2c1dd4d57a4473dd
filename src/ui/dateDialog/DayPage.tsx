/*
 * Draws the weekday initials and below them one row for each week of the month. Days come from
 * `weeksOf`, and a null there becomes an empty cell of the same width, which keeps the other days
 * under their weekday.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { largestLetters } from '../../core/theme/texts';
import { Choice } from './Choice';
import { inFrench, isOffered, weeksOf } from './days';
import type { PageProps } from './PageProps';

/**
 * Monday comes first, as in `weeksOf`. The entries also serve as keys within a week, so they must
 * differ from each other.
 */
const weekdays = ['lu', 'ma', 'me', 'je', 've', 'sa', 'di'];
/**
 * A seventh of the row, shared by headings, days and empty cells so that the columns line up.
 */
const width = `${100 / weekdays.length}%` as const;

/** The month of the chosen day. */
export function DayPage({ day, bounds, leadsFocus, onChoose }: PageProps) {
  return (
    <>
      <View style={styles.week} aria-hidden>
        {weekdays.map((weekday) => (
          <Text key={weekday} maxFontSizeMultiplier={largestLetters} style={styles.weekday}>
            {weekday}
          </Text>
        ))}
      </View>
      {weeksOf(day).map((week, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a week is known by its place in the month
        <View key={position} style={styles.week}>
          {week.map((place, weekday) =>
            place ? (
              <Choice
                key={weekdays[weekday]}
                label={String(place.date())}
                name={inFrench(place, 'dddd D MMMM YYYY')}
                width={width}
                isChosen={place.isSame(day, 'day')}
                isOffered={isOffered(place, 'day', bounds)}
                isCurrent={place.isSame(dayjs(), 'day')}
                leadsFocus={leadsFocus}
                onPress={() => onChoose(place)}
              />
            ) : (
              <View key={weekdays[weekday]} style={{ width }} />
            ),
          )}
        </View>
      ))}
    </>
  );
}

/**
 * The headings are hidden from screen readers, as each day's name already includes its weekday.
 * Their height of 28 is counted in Calendar's page height.
 */
const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  weekday: {
    width,
    height: 28,
    textAlign: 'center',
    ...font.medium,
    fontSize: 13,
    color: color.grey,
  },
});
