import { StyleSheet, Text } from 'react-native';
import { color } from '../../core/theme/color';
import { verticalScale } from '../../core/theme/windowDimensions';

type Props = { code: string | null; accessibilityLabel?: string };

/** The code that a member can tell the insurer; not every failure has one. */
export function ErrorCode({ code, accessibilityLabel }: Props) {
  if (!code) return null;
  return (
    <Text style={styles.code} accessibilityLabel={accessibilityLabel}>
      {code}
    </Text>
  );
}

const styles = StyleSheet.create({
  code: {
    alignSelf: 'flex-end',
    fontFamily: 'Barlow-Bold',
    fontSize: verticalScale(12),
    color: color.grey,
  },
});
