import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { LiveText } from '../../basics/LiveText';

type Props = { text: string; style: StyleProp<TextStyle>; testID?: string };

/** What is wrong with a field; read out as soon as it shows. */
export const ErrorLine = ({ text, style, testID }: Props) => (
  <LiveText style={[styles.error, style]} role="alert" testID={testID}>
    {text}
  </LiveText>
);

const styles = StyleSheet.create({
  error: { ...font.medium, color: color.coralRed },
});
