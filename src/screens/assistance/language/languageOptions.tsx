/*
 * Builds the options for the language field, each with a code, a label and a letter in a disc. It
 * is a function and not a constant so that the labels are translated at each call, not once when
 * the module loads.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type LanguageCode, languages } from '../../../core/i18n/languages';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { disc } from '../../../core/theme/disc';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import type { Choice } from '../../../ui/inputs/ChoiceField';

/** Each language is called what its readers call it. */
export const languageOptions = (): Choice<LanguageCode>[] => [
  {
    code: languages.arabic,
    label: translate('language_setting_dropdown_arabic'),
    icon: <Letter letter="ع" />,
  },
  {
    code: languages.french,
    label: translate('language_setting_dropdown_french'),
    icon: <Letter letter="F" />,
  },
];

/**
 * Hidden from screen readers, since the label beside it already names the language. The letter
 * ignores the phone's text size, so it can't outgrow its disc.
 */
const Letter = ({ letter }: { letter: string }) => (
  <View style={styles.disc} aria-hidden>
    <Text allowFontScaling={false} style={styles.letter}>
      {letter}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  disc: disc(26, color.peppermint),
  letter: { ...font.bold, fontSize: scale(14), lineHeight: scale(20), color: color.forestGreen },
});
