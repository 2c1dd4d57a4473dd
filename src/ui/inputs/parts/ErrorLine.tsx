import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { color } from '../../../core/theme/color';

type Props = { text: string; style: StyleProp<TextStyle>; accessibilityLabel?: string };

/** What is wrong with a field; read out as soon as it shows. */
export const ErrorLine = ({ text, style, accessibilityLabel }: Props) => (
  <Text
    style={[styles.error, style]}
    role="alert"
    accessibilityLiveRegion="polite"
    accessibilityLabel={accessibilityLabel}
  >
    {text}
  </Text>
);

const styles = StyleSheet.create({
  error: { fontFamily: 'Barlow-Medium', color: color.coralRed },
});
