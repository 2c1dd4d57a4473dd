/*
 * Adds a separator and a sensor button to the login, or nothing at all when the helper has no
 * configured biometric. It decides only whether the button shows and with which icon; the login
 * itself is up to `onPress`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BiometricIdIcon } from '../../../assets/startup/BiometricIdIcon';
import { translate } from '../../../core/i18n/translate';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';

/** For a phone whose sensor can release a member's credentials. */
export function BiometricLogin({ onPress }: { onPress: () => void }) {
  // Read from the shared helper at each render. The helper is not React state, so a change in it
  // shows only once something else renders this view again. The button holds just an icon, hence
  // its translated accessibility label.
  const { configuredBiometric, sensorIcon } = BiometricsHelper.getInstance();
  if (!configuredBiometric) return null;
  return (
    <>
      <View style={styles.separator}>
        <View style={styles.line} />
        <Text style={styles.or}>{translate('or')}</Text>
        <View style={styles.line} />
      </View>
      <Touchable
        onPress={onPress}
        style={styles.sensor}
        accessibilityLabel={translate('login_biometric_button')}
      >
        <BiometricIdIcon
          typeID={sensorIcon}
          width={scale(32)}
          height={scale(32)}
          color={color.white}
        />
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  separator: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  line: { flex: 1, height: 1, backgroundColor: color.white30Opacity },
  or: text.onColor,
  sensor: {
    alignSelf: 'center',
    padding: scale(12),
    borderRadius: scale(16),
    backgroundColor: color.forestGreen,
  },
});
