/*
 * Shows a question and, below it, a link that opens the help of the page around it. The help
 * itself isn't held here: the opener comes through HelpContext, which AccountPage fills, and it
 * fires the event as a tag before it shows the help.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { AnalyticsTag } from '../../../../core/analytics/AnalyticsTags';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { useHelp } from './useHelp';

type Props = {
  /** What a tap is counted as. */
  event: AnalyticsTag;
  /**
   * All three or none: without them the views get no test ID.
   */
  ids?: { text: string; link: string; label: string };
};

/** "Besoin d’aide ?", with the link that opens the page's help. */
export function NeedHelp({ event, ids }: Props) {
  // Outside an AccountPage this is the context's default, which does nothing, so a tap would
  // neither be counted nor open anything.
  const openHelp = useHelp();
  return (
    <View style={styles.block}>
      <Text style={styles.question} testID={ids?.text}>
        {translate('sign-up-first-step-need-help')}
      </Text>
      <Touchable onPress={() => openHelp(event)} style={reach} testID={ids?.link}>
        <Text style={styles.label} testID={ids?.label}>
          {translate('sign-up-first-step-contact-us')}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'flex-end', gap: scale(4) },
  question: { ...font.medium, fontSize: scale(14), color: color.emperor },
  label: {
    ...font.bold,
    fontSize: scale(15),
    textDecorationLine: 'underline',
    color: color.carnation,
  },
});
