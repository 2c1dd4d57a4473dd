/*
 * Draws two tabs of equal width and marks the active one by a darker title and a thicker green
 * line. Which one is active is up to the parent: a press only reports the tab's value through
 * `onChange`, and `tab` has to come back changed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { verticalScale } from '../../core/theme/windowDimensions';
import { BorderDivider } from '../basics/BorderDivider';
import { Touchable } from '../buttons/Touchable';

/** The periods, or the beneficiaries. */
export type FilterTab = 0 | 1;

type Props = {
  tab: FilterTab;
  onChange: (tab: FilterTab) => void;
  testID?: string;
};

/**
 * With `as const` the values stay 0 and 1 and the titles stay literal keys, as `onChange` and
 * `translate` need them; plain arrays would widen to numbers and strings.
 */
const tabs = [
  [0, 'pec_filter_date_type'],
  [1, 'pec_filter_beneficiary_type'],
] as const;

/**
 * The active tab can be pressed too, so `onChange` may get the value that is already set.
 */
export const FilterType = ({ tab, onChange, testID }: Props) => (
  <View role="tablist" style={styles.row} testID={testID}>
    {tabs.map(([value, title]) => {
      const isActive = value === tab;
      return (
        <View key={value} style={styles.half}>
          <Touchable
            accessibilityRole="tab"
            aria-selected={isActive}
            onPress={() => onChange(value)}
            style={styles.tab}
          >
            <Text style={[styles.title, isActive && styles.activeTitle]}>{translate(title)}</Text>
            <BorderDivider
              height={thickness}
              borderBottomWidth={isActive ? thickness : verticalScale(0.6)}
              borderBottomColor={isActive ? color.forestGreen : color.alto}
            />
          </Touchable>
        </View>
      );
    })}
  </View>
);

/**
 * Both dividers get this as their height, active or not; only the line in them changes, from 0.6
 * to 2.5 before scaling.
 */
const thickness = verticalScale(2.5);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  // Room for a finger above and below.
  tab: { paddingTop: verticalScale(12), paddingBottom: verticalScale(8) },
  title: {
    marginBottom: verticalScale(8),
    ...font.semiBold,
    fontSize: verticalScale(12),
    textAlign: 'center',
    color: color.lightSilver,
  },
  activeTitle: { color: color.grey },
});
