import { StyleSheet, Text } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { TickMark } from './TickMark';
import { Touchable } from './Touchable';

type Props = {
  label: string;
  isChosen: boolean;
  onPress: () => void;
  testID?: string;
  labelTestID?: string;
};

/** One of a few choices that stand beside each other. Its mark and its label are pressed as one. */
export const RadioOption = ({ label, isChosen, onPress, testID, labelTestID }: Props) => (
  <Touchable
    onPress={onPress}
    style={styles.choice}
    accessibilityRole="radio"
    aria-checked={isChosen}
    testID={testID}
  >
    <TickMark role="radio" isChecked={isChosen} />
    <Text style={[styles.label, isChosen && styles.chosen]} testID={labelTestID}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: 44 },
  label: { ...font.semiBold, fontSize: scale(14), color: color.grey },
  chosen: { color: color.mineShaft },
});
