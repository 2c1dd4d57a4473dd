/*
 * Puts a refusing and an accepting button side by side for pop-ups that make an offer. The caller
 * supplies both labels and both handlers, and closes the pop-up itself.
 */
import { StyleSheet, View } from 'react-native';
import { color } from '../../core/theme/color';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { TextButton } from '../../ui/popups/TextButton';

type Props = { no: string; yes: string; onNo: () => void; onYes: () => void };

/** The two answers to a pop-up that offers something. */
export const Answers = ({ no, yes, onNo, onYes }: Props) => (
  <View style={styles.row}>
    <TextButton label={no} color={color.grey} onPress={onNo} />
    <TextButton label={yes} color={color.forestGreen} onPress={onYes} />
  </View>
);

/**
 * The line on top sets the answers apart from the pop-up's text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: verticalScale(20),
    paddingHorizontal: scale(8),
    borderTopWidth: 1,
    borderTopColor: color.alto,
  },
});
