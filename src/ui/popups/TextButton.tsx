import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { verticalScale } from '../../core/theme/windowDimensions';
import type { FadingTouchable } from '../buttons/FadingTouchable';
import { Touchable } from '../buttons/Touchable';

type Props = {
  label: string;
  onPress?: () => void;
  color?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Its feedback: the phone's own, or fading. */
  area?: typeof Touchable | typeof FadingTouchable;
  accessibilityLabel?: string;
};

/** A bare text to press. It takes touches well around its letters, and no more room than them. */
export function TextButton({ area: Area = Touchable, ...props }: Props) {
  const { label, onPress, color, labelStyle, accessibilityLabel } = props;
  return (
    <Area onPress={onPress} style={styles.area} accessibilityLabel={accessibilityLabel}>
      <Text
        style={[styles.label, { color }, labelStyle]}
        accessibilityLabel={accessibilityLabel && `${accessibilityLabel}_text`}
      >
        {label}
      </Text>
    </Area>
  );
}

const reach = 14;

const styles = StyleSheet.create({
  area: { padding: reach, margin: -reach },
  label: { fontFamily: 'Barlow-Medium', fontSize: verticalScale(14) },
});
