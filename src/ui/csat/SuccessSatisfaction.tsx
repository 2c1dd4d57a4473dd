import { StyleSheet, Text, View } from 'react-native';
import { SuccessIcon } from '../../assets/icons/SuccessIcon';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';

/** Thanks a member for an answer. */
export function SuccessSatisfaction() {
  return (
    <View style={styles.column} accessibilityLiveRegion="polite">
      <SuccessIcon width={scale(55)} height={scale(55)} />
      <Text style={styles.text}>{translate('nps_success_message_input')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scale(20) },
  text: {
    textAlign: 'center',
    ...font.bold,
    fontSize: scale(18),
    lineHeight: scale(25),
    color: color.mineShaft,
  },
});
