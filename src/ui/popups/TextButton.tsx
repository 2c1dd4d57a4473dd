import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { verticalScale } from '../../core/theme/windowDimensions';
import { Touchable } from '../buttons/Touchable';

type Props = {
  label: string;
  onPress?: () => void;
  color?: string;
  labelStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
};

/** A bare text to press. It takes touches well around its letters, and no more room than them. */
export function TextButton({ label, onPress, color, labelStyle, accessibilityLabel }: Props) {
  return (
    <Touchable onPress={onPress} style={styles.area} accessibilityLabel={accessibilityLabel}>
      <Text
        style={[styles.label, { color }, labelStyle]}
        accessibilityLabel={accessibilityLabel && `${accessibilityLabel}_text`}
      >
        {label}
      </Text>
    </Touchable>
  );
}

const reach = 14;

const styles = StyleSheet.create({
  area: { padding: reach, margin: -reach },
  label: { fontFamily: 'Barlow-Medium', fontSize: verticalScale(14) },
});
