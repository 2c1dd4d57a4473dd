import { StyleSheet, Text } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';

type Props = { text: string; hasSmallCapitals?: boolean };

/** Stands over cards that belong together, or first in one that never closes. */
export const SectionTitle = ({ text, hasSmallCapitals }: Props) => (
  <Text role="heading" style={[styles.title, hasSmallCapitals && styles.smallCapitals]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  title: { ...font.bold, fontSize: scale(16), color: color.darkGrey },
  smallCapitals: { fontVariant: ['small-caps'] },
});
