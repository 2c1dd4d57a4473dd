/*
 * Draws the choice of a language on a white ground, for both the first launch and the settings
 * page. It keeps no state: the screen passes the current language in and gets the new one through
 * `selectObject`.
 */
import { StyleSheet, View } from 'react-native';
import type { LanguageCode } from '../../../core/i18n/languages';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { ChoiceField } from '../../../ui/inputs/ChoiceField';
import { FormPanel } from '../../../ui/pages/FormPanel';
import { languageOptions } from './languageOptions';

type Props = {
  /** Null until one is known. */
  language: LanguageCode | null;
  /**
   * Gets the `code` of the chosen option, not its translated label.
   */
  selectObject: (language: LanguageCode) => void;
};

/** A choice changes nothing yet: the button of its screen does. */
export const LanguageField = ({ language, selectObject }: Props) => (
  <View style={styles.ground}>
    <FormPanel>
      <ChoiceField
        label={translate('language_setting_dropdown_title')}
        sheetTitle={translate('language_setting_dropdown_title')}
        choices={languageOptions()}
        value={language}
        onChange={selectObject}
      />
    </FormPanel>
  </View>
);

const styles = StyleSheet.create({
  ground: { borderRadius: scale(13), backgroundColor: color.white },
});
