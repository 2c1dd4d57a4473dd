import { StyleSheet, View } from 'react-native';
import { color } from '../../core/theme/color';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { partIds } from '../partIds';
import { TextButton } from './TextButton';

type Props = {
  no: string;
  yes: string;
  onNo: () => void;
  onYes: () => void;
  noColor?: string;
  testID?: string;
};

/** The two answers to a pop-up's question, under a line of their own. */
export function Answers({ no, yes, onNo, onYes, noColor = color.grey, testID }: Props) {
  const idOf = partIds(testID);
  return (
    <View style={styles.row}>
      <TextButton
        label={no}
        color={noColor}
        onPress={onNo}
        testID={idOf('_no_button')}
        labelTestID={idOf('_no_text')}
      />
      <TextButton
        label={yes}
        color={color.forestGreen}
        onPress={onYes}
        testID={idOf('_yes_button')}
        labelTestID={idOf('_yes_text')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    // In large letters they take two lines, each with its room for a finger.
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 28,
    paddingTop: verticalScale(20),
    paddingHorizontal: scale(8),
    borderTopWidth: 1,
    borderTopColor: color.alto,
  },
});
