/*
 * Joins a text label to the round mark of a check box, so that both are pressed as one.
 */
import { StyleSheet, Text } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { CheckBox } from './CheckBox';

type Props = {
  label: string;
  isChosen: boolean;
  /**
   * Runs on a press of the option already chosen as well.
   */
  onPress: () => void;
  testID?: string;
  labelTestID?: string;
};

/** One of a few choices that stand beside each other. */
export const RadioOption = ({ label, isChosen, onPress, testID, labelTestID }: Props) => (
  <CheckBox isChecked={isChosen} onChange={onPress} accessibilityLabel={testID}>
    <Text style={[styles.label, isChosen && styles.chosen]} testID={labelTestID}>
      {label}
    </Text>
  </CheckBox>
);

/**
 * The chosen colour comes second in the style list, and so replaces the pale one.
 */
const styles = StyleSheet.create({
  label: { ...font.semiBold, fontSize: scale(14), color: color.lightSilver },
  chosen: { color: color.emperor },
});
