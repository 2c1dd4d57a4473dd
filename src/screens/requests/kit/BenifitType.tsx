/*
 * Prints the type of a beneficiary as it stands in the record, untranslated, in a grey rounded
 * chip.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import type { BenifitRecord } from '../../../ui/beneficiaries/reorderBenifits';

/**
 * style comes after the chip's own, so the caller's values win; testID goes to the text, not to
 * the chip around it.
 */
type Props = { type: BenifitRecord['type']; style?: StyleProp<ViewStyle>; testID?: string };

/** The chip under the name of a chosen beneficiary. */
export const BenifitType = ({ type, style, testID }: Props) => (
  <View style={[styles.chip, style]}>
    <Text style={styles.text} testID={testID}>
      {type}
    </Text>
  </View>
);

/**
 * The chip has no width of its own: padding sets its size around the text, and the parent its
 * place.
 */
const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    paddingHorizontal: scale(14),
    paddingVertical: scale(4),
    borderRadius: scale(12),
    backgroundColor: color.gallery,
  },
  text: text.note,
});
