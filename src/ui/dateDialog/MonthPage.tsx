/*
 * Lays out the twelve months in rows of three, each cell standing for the chosen day moved to that
 * month.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { Choice } from './Choice';
import { inFrench, isOffered } from './days';
import type { PageProps } from './PageProps';

const months = Array.from({ length: 12 }, (_, month) => month);

/** The months of the chosen year. */
export function MonthPage({ day, bounds, leadsFocus, onChoose }: PageProps) {
  return (
    <View style={styles.months}>
      {months.map((month) => {
        // Day.js shortens the day where needed: from 31 March, April gives 30 April.
        const place = day.month(month);
        return (
          <Choice
            key={month}
            label={inFrench(place, 'MMMM')}
            width="33.33%"
            isChosen={month === day.month()}
            isOffered={isOffered(place, 'month', bounds)}
            isCurrent={place.isSame(dayjs(), 'month')}
            leadsFocus={leadsFocus}
            onPress={() => onChoose(place)}
          />
        );
      })}
    </View>
  );
}

/**
 * Four rows take 22 + 4 × 44 + 3 × 24 = 270, which fits in the 292 of Calendar's page.
 */
const styles = StyleSheet.create({
  months: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24, paddingTop: 22 },
});
