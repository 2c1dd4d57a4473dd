/*
 * Draws a row of tabs, each a title over a line, and reports the position of the one pressed. The
 * choice is not kept here: the line moves once the owner passes the new position back as
 * `selected`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { verticalScale } from '../../core/theme/windowDimensions';
import { BorderDivider } from '../basics/BorderDivider';
import { Touchable } from '../buttons/Touchable';

type Props = {
  /**
   * The keys serve as React keys too, so none may appear twice.
   */
  titles: readonly TextKey[];
  /** Position of the chosen one. */
  selected: number;
  /**
   * Also called for the tab that is already chosen.
   */
  onChange: (position: number) => void;
  /** Of the chosen one's title. */
  selectedColor?: string;
  testID?: string;
};

/** Tabs of equal width; a green line marks the chosen one. */
export const Tabs = ({ titles, selected, onChange, selectedColor = color.grey, testID }: Props) => (
  <View role="tablist" style={styles.row} testID={testID}>
    {titles.map((title, position) => {
      // Positions count from 0. One outside the list marks no tab: with three titles, 3 equals
      // none of 0, 1 and 2.
      const isSelected = position === selected;
      return (
        <View key={title} style={styles.part}>
          <Touchable
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onChange(position)}
            style={styles.tab}
          >
            <Text style={[styles.title, isSelected && { color: selectedColor }]}>
              {translate(title)}
            </Text>
            <BorderDivider
              height={thickness}
              borderBottomWidth={isSelected ? thickness : verticalScale(0.6)}
              borderBottomColor={isSelected ? color.forestGreen : color.alto}
            />
          </Touchable>
        </View>
      );
    })}
  </View>
);

/**
 * Every line is given this height, chosen or not; the choice changes just the width and colour of
 * its border.
 */
const thickness = verticalScale(2.5);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  part: { flex: 1 },
  // Room for a finger above and below.
  tab: { paddingTop: verticalScale(12), paddingBottom: verticalScale(8) },
  title: {
    marginBottom: verticalScale(8),
    ...font.semiBold,
    fontSize: verticalScale(12),
    textAlign: 'center',
    color: color.lightSilver,
  },
});
