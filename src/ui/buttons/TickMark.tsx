import { StyleSheet, View } from 'react-native';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { Icon } from '../icon/Icon';

type Props = {
  /** One of several choices, or a box of its own. */
  role: 'radio' | 'checkbox';
  isChecked: boolean;
  testID?: string;
};

/** The drawing alone, for what can be pressed as a whole. */
export const TickMark = ({ role, isChecked, testID }: Props) => (
  <View style={[styles.mark, styles[role], isChecked && styles.checked]} testID={testID}>
    {isChecked && <Icon name="check-bold" size={scale(10)} color={color.white} />}
  </View>
);

/** Whole, or a browser draws the circle as an egg. */
const size = Math.round(scale(18));

const styles = StyleSheet.create({
  mark: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scale(2),
    borderColor: color.lightSilver,
  },
  radio: { borderRadius: size / 2 },
  checkbox: { borderRadius: scale(4) },
  checked: { borderColor: color.forestGreen, backgroundColor: color.forestGreen },
});
