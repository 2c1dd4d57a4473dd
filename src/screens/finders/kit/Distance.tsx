/*
 * Draws a distance as an icon and a translated text, or nothing where no distance is known.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Icon } from '../../../ui/icon/Icon';

/** Kilometres, as the servers count them. */
export type Kilometres = number | string | null | undefined;

/**
 * The loose comparison with null also catches undefined. A distance of 0 passes it and is shown as
 * a value, which a plain truth check on the number would have dropped.
 */
export const Distance = ({ distance }: { distance: Kilometres }) =>
  distance != null && (
    <View style={styles.line}>
      <Icon name="map-marker-distance" size={scale(18)} color={color.forestGreen} />
      <Text style={styles.text}>
        {translate('pharmacies_redisign_rbsheet_pharmacies_list_distance_value', distance)}
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  text: text.note,
});
