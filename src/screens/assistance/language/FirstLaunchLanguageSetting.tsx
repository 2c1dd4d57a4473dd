/*
 * Lets a newcomer settle the language before the introduction. The page begins in the phone's
 * language, and the field changes only the local state. The button hands that state to
 * `applyLanguage`, and once this has succeeded the introduction becomes the root screen.
 */
import { useLayoutEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18n } from '../../../core/i18n/i18n';
import { phoneLanguage } from '../../../core/i18n/languageAtStart';
import { translate } from '../../../core/i18n/translate';
import { useDirection } from '../../../core/i18n/useDirection';
import { navigate, navigationType } from '../../../core/navigation/navigate';
import { ScreenNames } from '../../../core/navigation/ScreenNames';
import { useRequests } from '../../../core/requests/useRequests';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { BackgroundImage } from '../../../ui/basics/BackgroundImage';
import { GreenButton } from '../../../ui/buttons/GreenButton';
import { margin } from '../../../ui/pages/margin';
import { StyledText } from '../../../ui/styledText/StyledText';
import { applyLanguage } from './applyLanguage';
import { LanguageField } from './LanguageField';

/** Begins in the phone's language; a newcomer keeps it or takes the other one. */
export function FirstLaunchLanguageSetting() {
  // `phoneLanguage` is passed, not called: React runs it for the first render alone, and later
  // renders keep the choice made here.
  const [language, selectObject] = useState(phoneLanguage);
  const { send } = useRequests();
  const { top, bottom } = useSafeAreaInsets();
  // A layout effect runs before the screen is painted, earlier than an ordinary effect would. The
  // empty list keeps it from running again when a choice causes a new render.
  useLayoutEffect(() => i18n.changeLanguage(phoneLanguage()), []);
  useDirection();

  // Navigation stands in the callback for the result, so it waits until the language is stored as
  // well as switched. Moving on sooner could leave the next start without the choice.
  const onDone = () =>
    send(
      'apply',
      () => applyLanguage(language),
      () => navigate(navigationType.setRoot, ScreenNames.introduction),
      () => undefined,
    );

  return (
    <View
      style={[styles.page, { paddingTop: top + verticalScale(80), paddingBottom: bottom + margin }]}
    >
      <StatusBar barStyle="dark-content" />
      <BackgroundImage />
      <StyledText
        role="heading"
        text={translate('language_setting_choice_title')}
        tagStyles={tagStyles}
        style={styles.title}
      />
      <LanguageField language={language} selectObject={selectObject} />
      <View style={styles.foot}>
        <GreenButton
          title={translate('language_setting_access_button')}
          height={scale(50)}
          onPress={onDone}
        />
      </View>
    </View>
  );
}

/**
 * The automatic margin of `foot` takes up the free height of the page and so pushes the button to
 * the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: verticalScale(48), paddingHorizontal: margin },
  title: {
    textAlign: 'center',
    ...font.bold,
    fontSize: scale(34),
    lineHeight: scale(42),
    color: color.mineShaft,
  },
  foot: { marginTop: 'auto' },
});

/**
 * Colours the part of the title that its translation puts in "<green>".
 */
const tagStyles = { green: { color: color.forestGreen } };
