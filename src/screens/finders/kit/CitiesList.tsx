import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import type { CityOption } from './cityOptions';

type Props = {
  cities: readonly CityOption[];
  isWaiting: boolean;
  onCityPressed: (city: CityOption) => void;
};

export const CitiesList = ({ cities, isWaiting, onCityPressed }: Props) =>
  isWaiting ? (
    <CitiesWaiting />
  ) : (
    cities.map((city) => (
      <CityRow key={city.value} label={city.label} onPress={() => onCityPressed(city)} />
    ))
  );

export const CitiesWaiting = () => (
  <ActivityIndicator accessibilityLabel={translate('processing')} style={styles.waiting} />
);

export const CityRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  waiting: { margin: scale(24) },
  row: {
    marginHorizontal: scale(20),
    paddingVertical: scale(14),
    borderBottomWidth: 1,
    borderColor: color.gallery,
  },
  label: { ...font.medium, fontSize: scale(15), color: color.greyishBrown },
});
