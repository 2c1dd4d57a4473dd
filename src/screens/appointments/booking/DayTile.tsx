/*
 * Draws one day as a radio button for the group in `CalendarCard`. The eye gets a short name and a
 * number, such as "Sam" and 28 for a Saturday, while a screen reader gets the full words from
 * `spokenDay`, which also names the free times.
 */
import { StyleSheet, Text } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import type { CalendarDay } from '../kit/days';

type Props = { day: CalendarDay; isSelected: boolean; onPress: () => void };

/** Three letters. All Arabic names begin with the same article, which says nothing. */
const shortNameOf = ({ dayName }: CalendarDay) => dayName.replace(/^ال/, '').slice(0, 3);

/** For those who don't see the month above. */
export const spokenDay = ({ dayName, dayDay, nameMonth }: CalendarDay) =>
  `${dayName} ${dayDay} ${nameMonth}`;

export function DayTile({ day, isSelected, onPress }: Props) {
  // When the tile isn't chosen, the second entry is false, which React Native passes over.
  // `styles.number` is added after these and sets no colour, so a chosen number stays white.
  const text = [styles.text, isSelected && styles.selectedText];
  return (
    <Touchable
      onPress={onPress}
      style={[styles.tile, isSelected && styles.selected]}
      accessibilityRole="radio"
      aria-checked={isSelected}
      accessibilityLabel={spokenDay(day)}
    >
      <Text style={text}>{shortNameOf(day)}</Text>
      <Text style={[text, styles.number]}>{day.dayDay}</Text>
    </Touchable>
  );
}

/**
 * The width is fixed but the height is only a minimum, so larger text can make a tile taller.
 */
const size = Math.round(scale(54));

const styles = StyleSheet.create({
  tile: {
    width: size,
    minHeight: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(10),
    backgroundColor: color.concrete,
  },
  selected: { backgroundColor: color.forestGreen },
  text: { ...font.medium, fontSize: scale(13), color: color.emperor },
  number: { ...font.bold, fontSize: scale(17) },
  selectedText: { color: color.white },
});
