/*
 * Draws one cell of the calendar as a radio button, for the day, month and year pages alike. The
 * page decides whether the cell is chosen, on offer or current; the cell turns that into colours,
 * accessibility state and focus. Only the chosen cell is a tab stop, so Tab enters the grid once
 * and the arrow keys handled by Calendar do the rest.
 */
import { useEffect, useRef } from 'react';
import {
  type DimensionValue,
  Pressable,
  type PressableInstance,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { largestLetters } from '../../core/theme/texts';

/**
 * Calendar's page height and the row offsets of YearPage are computed from this, so a cell must
 * really be this high.
 */
export const choiceHeight = 44;

type Props = {
  label: string;
  /** Read out in place of the label. */
  name?: string;
  width: DimensionValue;
  isChosen: boolean;
  isOffered: boolean;
  /** Today, this month or this year: a mark to go by. */
  isCurrent: boolean;
  /** Whether the keyboard's focus goes where the choice goes. */
  leadsFocus: boolean;
  onPress: () => void;
};

/** A day, month or year to choose. */
export function Choice(props: Props) {
  const { label, name = label, width, isChosen, isOffered, isCurrent, leadsFocus, onPress } = props;
  const cell = useRef<PressableInstance>(null);
  // Runs when the cell becomes chosen or focus leading is switched on, which carries the focus
  // along as the arrow keys move the choice.
  useEffect(() => {
    if (isChosen && leadsFocus) cell.current?.focus();
  }, [isChosen, leadsFocus]);
  return (
    <Pressable
      ref={cell}
      role="radio"
      aria-checked={isChosen}
      accessibilityLabel={name}
      disabled={!isOffered}
      tabIndex={isChosen ? 0 : -1}
      onPress={onPress}
      style={({ pressed }) => [styles.cell, { width }, pressed && styles.pressed]}
    >
      <View style={[styles.mark, isChosen && styles.chosenMark]}>
        <Text
          maxFontSizeMultiplier={largestLetters}
          style={[
            styles.label,
            isCurrent && styles.current,
            !isOffered && styles.notOffered,
            isChosen && styles.chosen,
          ]}
        >
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Later styles win in the label's list: today, when chosen, is white on green rather than green on
 * green.
 */
const styles = StyleSheet.create({
  cell: { height: choiceHeight, padding: 3, borderRadius: choiceHeight / 2 },
  pressed: { opacity: 0.5 },
  mark: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: choiceHeight / 2,
  },
  chosenMark: { backgroundColor: color.forestGreen },
  label: { ...font.medium, fontSize: 16, color: color.black },
  current: { ...font.bold, color: color.forestGreen },
  notOffered: { color: color.lightSilver },
  chosen: { ...font.bold, color: color.white },
});
