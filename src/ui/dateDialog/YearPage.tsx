/*
 * Lists the years in a scrolling grid and reports the chosen day moved to the year pressed.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { FlatList } from 'react-native';
import { Choice, choiceHeight } from './Choice';
import { yearsOf } from './days';
import type { PageProps } from './PageProps';

/**
 * Also Calendar's step for the up and down keys, which keeps them in line with the columns.
 */
export const yearsInRow = 4;

/** Every year on offer, the latest on top, opened at the chosen one. */
export function YearPage({ day, bounds, leadsFocus, onChoose }: PageProps) {
  const years = yearsOf(bounds);
  // Counted in rows and fixed at mount. With 2026 on top and 1990 chosen, the index is 36, the row
  // 9 and the start 7, which leaves two rows in view above the choice.
  const [startRow] = useState(() => {
    const row = Math.floor(years.indexOf(day.year()) / yearsInRow);
    return Math.max(0, row - 2);
  });
  return (
    <FlatList
      data={years}
      keyExtractor={String}
      numColumns={yearsInRow}
      initialScrollIndex={startRow}
      getItemLayout={(_, row) => ({
        length: choiceHeight,
        offset: choiceHeight * row,
        index: row,
      })}
      renderItem={({ item: year }) => (
        <Choice
          label={String(year)}
          width={`${100 / yearsInRow}%`}
          isChosen={year === day.year()}
          isOffered
          isCurrent={year === dayjs().year()}
          leadsFocus={leadsFocus}
          onPress={() => onChoose(day.year(year))}
        />
      )}
    />
  );
}
