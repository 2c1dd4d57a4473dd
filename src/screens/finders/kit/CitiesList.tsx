/*
 * Draws the cities to choose from as pressable rows, or what MissingList shows while there are
 * none. A press hands the whole CityOption, label and value, back to the owner of the list, which
 * decides what happens next.
 */
import { StyleSheet, Text } from 'react-native';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { MissingList } from '../../../ui/basics/MissingList';
import { Rows } from '../../../ui/basics/Rows';
import { Touchable } from '../../../ui/buttons/Touchable';
import { keyed } from '../../../ui/keyed';
import type { CityOption } from './cityOptions';
import type { Cities } from './useCities';

type Props = Cities & {
  onCityPressed: (city: CityOption) => void;
};

/**
 * Whatever remains of the props, isLoading and load among them, goes to MissingList. Rows are
 * keyed by the city's value and not its label, as the value is what a search sends.
 */
export const CitiesList = ({ cities, onCityPressed, ...missing }: Props) =>
  cities.length === 0 ? (
    <MissingList {...missing} />
  ) : (
    <Rows>
      {keyed(cities, ({ value }) => value).map(([key, city]) => (
        <CityRow key={key} label={city.label} onPress={() => onCityPressed(city)} />
      ))}
    </Rows>
  );

export const CityRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    marginHorizontal: scale(20),
    paddingVertical: scale(14),
    borderBottomWidth: 1,
    borderColor: color.gallery,
  },
  label: text.label,
});
