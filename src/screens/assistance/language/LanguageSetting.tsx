/*
 * Draws the settings page for the app's language, with the work left to `useLanguageSetting`. A
 * choice in the field only changes `language`; the button applies it, registers the phone again
 * for messages and then sets a new root screen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { useDirection } from '../../../core/i18n/useDirection';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { GreenButton } from '../../../ui/buttons/GreenButton';
import { margin } from '../../../ui/pages/margin';
import { TitledPage } from '../../../ui/pages/TitledPage';
import { LanguageField } from './LanguageField';
import { useLanguageSetting } from './useLanguageSetting';

/** Another language for the app. */
export function LanguageSetting({ componentId }: ScreenProps) {
  // `onDone` is undefined until the stored language has been read, and again whenever the choice
  // equals it. With French stored, picking Arabic gives the button something to do, and picking
  // French again takes it away.
  const { language, selectObject, onDone, goBack } = useLanguageSetting(componentId);
  // Speaks the new language while the phone still asks about its messages.
  useDirection();
  // The arrow needs `goBack` rather than a plain `pop`: `applyLanguage` switches the language
  // before it stores it, so after a failed write the earlier one has to be put back.
  return (
    <TitledPage title="language_setting_header_title" back={goBack}>
      <View style={styles.page}>
        <Text role="heading" style={styles.title}>
          {translate('language_setting_screen_title')}
        </Text>
        <Divider height={1} color={color.alto} />
        <Text style={styles.text}>{translate('language_setting_screen_description')}</Text>
        <LanguageField language={language} selectObject={selectObject} />
        <View style={styles.button}>
          <GreenButton
            title={translate('language_setting_save_button')}
            height={scale(44)}
            onPress={onDone}
          />
        </View>
      </View>
    </TitledPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: scale(16), paddingVertical: scale(24), paddingHorizontal: margin },
  title: {
    ...text.pageTitle,
    fontVariant: ['small-caps'],
  },
  text: text.paragraph,
  button: { alignSelf: 'flex-end', minWidth: scale(130) },
});
