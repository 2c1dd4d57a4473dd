/*
 * Draws one selectable row, a translated title inside a check box. The row keeps no state of its
 * own: a tap only calls `select`, and the look changes once the parent passes a new `isSelected`.
 */
import { StyleSheet, Text } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { CheckBox } from '../../../../ui/buttons/CheckBox';

type Props = {
  title: TextKey;
  isSelected: boolean;
  select: () => void;
  testID?: string;
};

/**
 * The selected styles stand second in their arrays, so they win over the plain ones wherever both
 * set the same property.
 */
export const DateElement = ({ title, isSelected, select, testID }: Props) => (
  <CheckBox
    isChecked={isSelected}
    onChange={select}
    isMarkLast
    accessibilityLabel={testID}
    style={[styles.row, isSelected && styles.selectedRow]}
  >
    <Text style={[styles.title, isSelected && styles.selectedTitle]}>{translate(title)}</Text>
  </CheckBox>
);

const styles = StyleSheet.create({
  row: {
    justifyContent: 'space-between',
    paddingHorizontal: scale(16),
    paddingVertical: verticalScale(16),
  },
  selectedRow: { backgroundColor: color.lightGreen },
  title: {
    flexShrink: 1,
    ...font.regular,
    fontSize: verticalScale(14),
    color: color.grey,
  },
  selectedTitle: { ...font.semiBold },
});
