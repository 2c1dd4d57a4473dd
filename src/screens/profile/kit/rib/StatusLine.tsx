import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';

type Props = {
  color: string;
  label: TextKey;
  /** An account number, or the name of a bank. */
  text?: string | null;
};

/** A status beside its colour, and what has it. */
export const StatusLine = ({ color: tint, label, text }: Props) => (
  <View style={styles.line}>
    <View style={[styles.bar, { backgroundColor: tint }]} />
    <View style={styles.texts}>
      <Text style={[styles.label, { color: tint }]}>{translate(label)}</Text>
      {!!text && <Text style={styles.text}>{text}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexShrink: 1, gap: scale(8) },
  bar: { width: scale(4), borderRadius: scale(2) },
  texts: { flexShrink: 1, gap: scale(2) },
  label: { ...font.semiBold, fontSize: scale(13) },
  // The 24 digits of an account fit beside a date.
  text: { ...font.semiBold, fontSize: scale(13), color: color.mineShaft },
});
