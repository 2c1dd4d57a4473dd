/*
 * Draws a bordered bar with an icon and a translated text, all of it one button that runs
 * `callBack`. It doesn't show which filters are in force: the text is the key that it is given.
 */
import { StyleSheet, Text } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';

type Props = {
  text: TextKey;
  /** Opens the periods and beneficiaries. */
  callBack: () => void;
  testID?: string;
};

export const FilterBar = ({ text, callBack, testID }: Props) => (
  <Touchable onPress={callBack} style={styles.bar} testID={testID}>
    <Icon name="filter-variant" size={scale(18)} color={color.emperor} />
    <Text style={styles.text}>{translate(text)}</Text>
  </Touchable>
);

/**
 * The height is a minimum and not fixed, so enlarged text can make the bar taller.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    minHeight: scale(44),
    paddingHorizontal: scale(12),
    borderWidth: 1,
    borderColor: color.lightSilver,
    borderRadius: scale(4),
    backgroundColor: color.wildSand,
  },
  text: { ...font.semiBold, fontSize: scale(13), color: color.lightSilver },
});
