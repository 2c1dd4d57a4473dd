/*
 * Centres an icon above the thanks, in a polite live region so that a screen reader can announce
 * the text without cutting off what it is reading.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SuccessIcon } from '../../assets/icons/SuccessIcon';
import { translate } from '../../core/i18n/translate';
import { text } from '../../core/theme/texts';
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

/**
 * `lineHeight` comes after the spread so that it wins over one in `text.title`.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scale(20) },
  text: {
    textAlign: 'center',
    ...text.title,
    lineHeight: scale(25),
  },
});
