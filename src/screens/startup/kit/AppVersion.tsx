import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { device } from '../../../platform/device';

/** The version at the foot of a dark picture: pinned there, or after the content that it ends. */
export function AppVersion({ isAbsolute = false }: { isAbsolute?: boolean }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Text style={[styles.version, isAbsolute && [styles.pinned, { bottom: bottom + scale(20) }]]}>
      {translate('app_version', device.appVersion)}
    </Text>
  );
}

const styles = StyleSheet.create({
  version: {
    textAlign: 'center',
    ...font.medium,
    fontSize: scale(12),
    color: color.white,
  },
  pinned: { position: 'absolute', start: 0, end: 0 },
});
