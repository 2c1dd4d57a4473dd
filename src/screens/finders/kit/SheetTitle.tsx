/*
 * Draws a translated title with a thin line below it, for use as the header of a sheet.
 */
import { StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { DialogTitle } from '../../../ui/layer/Dialog';

/** Over a sheet's content. */
export const SheetTitle = ({ title }: { title: TextKey }) => (
  <View style={styles.head}>
    <DialogTitle style={styles.title}>{translate(title)}</DialogTitle>
    <Divider height={1} color={color.alto} />
  </View>
);

/**
 * The shared text style is spread last, so a vertical padding set there would win over the one
 * given here.
 */
const styles = StyleSheet.create({
  head: { paddingHorizontal: scale(20) },
  title: { paddingVertical: scale(12), ...text.cardTitle },
});
