import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';

type Props = { text: string; style: StyleProp<TextStyle>; testID?: string };

/** What is wrong with a field; read out as soon as it shows. */
export const ErrorLine = ({ text, style, testID }: Props) => (
  <Text style={[styles.error, style]} role="alert" accessibilityLiveRegion="polite" testID={testID}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  error: { ...font.medium, color: color.coralRed },
});
