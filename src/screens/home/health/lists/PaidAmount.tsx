/*
 * Writes two sums as one text, the paid one large and coloured, the total smaller after it.
 */
import { StyleSheet, Text } from 'react-native';
import { dirhams, ofDirhams, type Sum } from '../../../../core/i18n/money';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';

/**
 * Only `color` is left in the rest of the props, and that rest is used as a style. A new prop must
 * be taken out by name, or it lands in the style too.
 */
type Props = { paid: Sum; of: Sum; color: string; testID?: string };

/** What the insurer pays, and of how much. */
export const PaidAmount = ({ paid, of, testID, ...props }: Props) => (
  <Text style={[styles.paid, props]}>
    {dirhams(paid)}
    <Text style={styles.of} testID={testID}>
      {ofDirhams(of)}
    </Text>
  </Text>
);

/**
 * No colour here: it comes from the caller.
 */
const styles = StyleSheet.create({
  paid: { ...font.bold, fontSize: scale(18) },
  of: text.remark,
});
