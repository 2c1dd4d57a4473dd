import { StyleSheet, Text } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { verticalScale } from '../../core/theme/windowDimensions';

type Props = { code: string | null; testID?: string };

/** The code that a member can tell the insurer; not every failure has one. */
export function ErrorCode({ code, testID }: Props) {
  if (!code) return null;
  return (
    <Text style={styles.code} testID={testID}>
      {code}
    </Text>
  );
}

const styles = StyleSheet.create({
  code: {
    alignSelf: 'flex-end',
    ...font.bold,
    fontSize: verticalScale(12),
    color: color.grey,
  },
});
