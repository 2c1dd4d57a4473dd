/*
 * Stacks a translated label over its value. A string child gets the text style, while anything
 * else is rendered as it is, so a number must be made a string first: React Native draws text only
 * inside a `Text`. Without children the label stands alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';

type Props = {
  label: TextKey;
  /** A text, or a view such as `DateBox`. */
  children?: ReactNode;
};

/** A fact under its label. */
export const Value = ({ label, children }: Props) => (
  <View style={styles.value}>
    <Text style={styles.label}>{translate(label)}</Text>
    {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
  </View>
);

const styles = StyleSheet.create({
  value: { flexShrink: 1, alignItems: 'flex-start', gap: scale(2) },
  label: { ...font.medium, fontSize: scale(12), color: color.grey },
  text: { ...font.semiBold, fontSize: scale(14), color: color.mineShaft },
});
