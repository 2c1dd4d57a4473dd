/*
 * Shows one of three pages, days, months or years, under a bar that names the current month and
 * year. The chosen day belongs to the parent: each touch or key works out a new day, brings it
 * within the bounds and reports it through `onChange`, and the pages redraw from the `day` that
 * comes back. Only the open page and the focus rule are kept here. The `pages` table drives both
 * the arrow keys and the way back from year to month to day, so its steps must match the columns
 * that the pages draw.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { type KeyDownEvent, Pressable, StyleSheet, Text, View } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { largestLetters } from '../../core/theme/texts';
import type { DayPickerProps } from '../../platform/datePicker/types';
import { Directed } from '../../platform/layoutDirection';
import type { IconName } from '../icon/glyphs';
import { Icon } from '../icon/Icon';
import { Settling } from '../layer/Settling';
import { choiceHeight } from './Choice';
import { DayPage } from './DayPage';
import { inFrench, isOffered, within } from './days';
import { MonthPage } from './MonthPage';
import { YearPage, yearsInRow } from './YearPage';

type Unit = 'day' | 'month' | 'year';

/** What each page holds, what an arrow key adds there, and the page that a choice leads to. */
const pages = {
  day: { Page: DayPage, across: 1, down: 7, next: 'day' },
  month: { Page: MonthPage, across: 1, down: 3, next: 'day' },
  year: { Page: YearPage, across: -1, down: -yearsInRow, next: 'month' },
} as const;

/**
 * A month to choose a day from. Its month and its year open lists of their own, so that a birth date
 * is three touches away: year, month, day.
 */
export function Calendar({ day, onChange, ...bounds }: DayPickerProps) {
  const [unit, setUnit] = useState<Unit>('day');
  // Whether the chosen cell takes the keyboard's focus. It starts true, so focus lands on the
  // chosen day when the calendar appears.
  const [leadsFocus, setLeadsFocus] = useState(true);
  const { Page, across, down, next } = pages[unit];
  const chosen = dayjs(day);

  // Pressing the opener of the page already shown goes back to the days.
  const open = (page: Unit) => {
    setLeadsFocus(true);
    setUnit(unit === page ? 'day' : page);
  };
  // The focus stays on the arrow button, so that it can be pressed again. Day.js shortens to the
  // end of a shorter month, so 31 March less one month is 28 or 29 February. The result may still
  // pass a bound: with 5 March as the latest day, one month after 10 February gives 5 March, not
  // 10 March.
  const turn = (months: number) => {
    setLeadsFocus(false);
    onChange(within(chosen.add(months, 'month'), bounds));
  };
  // A month or a year arrives as a full day in it, which may lie outside the bounds although the
  // month or year is on offer; `within` then moves it to the nearest bound.
  const choose = (place: Dayjs) => {
    setLeadsFocus(true);
    setUnit(next);
    onChange(within(place, bounds));
  };
  const onKeyDown = (event: KeyDownEvent) => {
    const { key } = event.nativeEvent;
    const moves: Partial<Record<string, number>> = {
      ArrowLeft: -across,
      ArrowRight: across,
      ArrowUp: -down,
      ArrowDown: down,
    };
    // Undefined for a key that is not an arrow. On the year page the steps are negative because
    // the latest year comes first: right goes back one year, down goes back four.
    const count = moves[key];
    // Other keys, Tab among them, keep their usual effect. Space keeps the day as it is and moves
    // on to the next page.
    if (!count && key !== ' ') return;
    event.preventDefault();
    setLeadsFocus(true);
    if (count) onChange(within(chosen.add(count, unit), bounds));
    else setUnit(next);
  };

  return (
    // French reads from the left, in an Arabic app too.
    <Directed direction="ltr">
      <View style={styles.bar}>
        <Opener
          label={inFrench(day, 'MMMM')}
          name="Choisir le mois"
          isOpen={unit === 'month'}
          onPress={() => open('month')}
        />
        <Opener
          label={inFrench(day, 'YYYY')}
          name="Choisir l’année"
          isOpen={unit === 'year'}
          onPress={() => open('year')}
        />
        <View style={styles.space} />
        <Turner
          icon="chevron-left"
          name="Mois précédent"
          disabled={!isOffered(chosen.subtract(1, 'month'), 'month', bounds)}
          onPress={() => turn(-1)}
        />
        <Turner
          icon="chevron-right"
          name="Mois suivant"
          disabled={!isOffered(chosen.add(1, 'month'), 'month', bounds)}
          onPress={() => turn(1)}
        />
      </View>
      <View style={styles.page} role="radiogroup" onKeyDown={onKeyDown}>
        <Page day={chosen} bounds={bounds} leadsFocus={leadsFocus} onChoose={choose} />
        <Settling key={unit} />
      </View>
    </Directed>
  );
}

type OpenerProps = { label: string; name: string; isOpen: boolean; onPress: () => void };

/**
 * The name and the value are read out together, as in "Choisir le mois : mars", since the visible
 * label alone does not say what the button does.
 */
function Opener({ label, name, isOpen, onPress }: OpenerProps) {
  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      accessibilityLabel={`${name} : ${label}`}
      onPress={onPress}
      style={({ pressed }) => [styles.opener, pressed && styles.pressed]}
    >
      <Text maxFontSizeMultiplier={largestLetters} style={styles.openerLabel}>
        {label}
      </Text>
      <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color={color.grey} />
    </Pressable>
  );
}

type TurnerProps = { icon: IconName; name: string; disabled: boolean; onPress: () => void };

/**
 * Disabled when the whole neighbouring month lies outside the bounds; a month that is only partly
 * on offer can still be reached.
 */
function Turner({ icon, name, disabled, onPress }: TurnerProps) {
  return (
    <Pressable
      role="button"
      accessibilityLabel={name}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.turner, pressed && styles.pressed]}
    >
      <Icon name={icon} size={26} color={disabled ? color.alto : color.greyishBrown} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -8, marginBottom: 8 },
  space: { flex: 1 },
  opener: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 8, gap: 2 },
  openerLabel: { ...font.bold, fontSize: 17, color: color.black },
  turner: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  // Room for a month of six weeks, so that nothing moves from page to page.
  page: { height: 28 + 6 * choiceHeight },
});
