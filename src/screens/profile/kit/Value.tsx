import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';

type Props = {
  label: TextKey;
  /** A text, or a view such as `DateBox`. */
  children?: ReactNode;
};

/** A fact under its label. */
export const Value = ({ label, children }: Props) => (
  <View style={[styles.value, isText(children) && styles.flexible]}>
    <Text style={styles.label}>{translate(label)}</Text>
    {isText(children) ? <Text style={styles.text}>{children}</Text> : children}
  </View>
);

const isText = (value: ReactNode) => typeof value === 'string';

const styles = StyleSheet.create({
  value: { alignItems: 'flex-start', gap: scale(2) },
  // It gives way to a date beside it.
  flexible: { flexShrink: 1 },
  label: text.caption,
  text: { maxWidth: '100%', ...font.semiBold, fontSize: scale(14), color: color.mineShaft },
});
