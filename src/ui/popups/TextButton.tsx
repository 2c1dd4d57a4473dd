import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { font } from '../../core/theme/fonts';
import { verticalScale } from '../../core/theme/windowDimensions';
import type { FadingTouchable } from '../buttons/FadingTouchable';
import { reachOf } from '../buttons/reach';
import { Touchable } from '../buttons/Touchable';
import { partIds } from '../partIds';

type Props = {
  label: string;
  onPress?: () => void;
  color?: string;
  labelStyle?: StyleProp<TextStyle>;
  testID?: string;
  /** Identifies the text, where that is not the button's id with "_text". */
  labelTestID?: string;
  /** Its feedback: the phone's own, or fading. */
  area?: typeof Touchable | typeof FadingTouchable;
};

/** A bare text to press. It takes touches well around its letters, and no more room than them. */
export function TextButton({ area: Area = Touchable, ...props }: Props) {
  const { label, onPress, color, labelStyle, testID } = props;
  return (
    <Area onPress={onPress} style={styles.area} testID={testID}>
      <Text
        style={[styles.label, { color }, labelStyle]}
        testID={props.labelTestID ?? partIds(testID)('_text')}
      >
        {label}
      </Text>
    </Area>
  );
}

const styles = StyleSheet.create({
  area: reachOf(14),
  label: { ...font.medium, fontSize: verticalScale(14) },
});
