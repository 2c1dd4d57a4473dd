/*
 * Shows the app's version, two texts about the publisher and an accordion of paragraphs on one
 * scrolling page. The texts are translation keys resolved while rendering, and the publisher's may
 * carry tags that are styled here. Nothing is loaded or kept in state, and going back pops this
 * screen.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MarkIcon } from '../../../assets/account/MarkIcon';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { device } from '../../../platform/device';
import { Divider } from '../../../ui/basics/Divider';
import { TitledPage } from '../../../ui/pages/TitledPage';
import { StyledText } from '../../../ui/styledText/StyledText';
import { Accordion } from '../kit/Accordion';
import { aboutParagraphs } from './aboutParagraphs';

/** Who publishes the app, and what it does. */
export function About({ componentId }: ScreenProps) {
  // The height that the system takes at the bottom of the screen. It is added to the padding so
  // that the last paragraph can scroll clear of it: an inset of 34 gives 34 plus scale(24).
  const { bottom } = useSafeAreaInsets();
  return (
    <TitledPage title="about_page_title" back={() => pop(componentId)}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: bottom + scale(24) }]}
      >
        <View style={styles.head}>
          <MarkIcon width={scale(36)} height={scale(36)} />
          <Text style={styles.version}>{translate('app_version', device.appVersion)}</Text>
        </View>
        <Divider height={1} color={color.alto} />
        <Publisher text="about_page_application_publisher_1" />
        <Divider height={1} color={color.alto} />
        <Publisher text="about_page_application_publisher_2" />
        <View style={styles.services}>
          <Accordion rows={aboutParagraphs} />
        </View>
      </ScrollView>
    </TitledPage>
  );
}

/**
 * The text prop hides the imported theme texts inside this component. The paragraph style is
 * therefore built outside it, in the style sheet, where the name still means the theme.
 */
const Publisher = ({ text }: { text: TextKey }) => (
  <StyledText text={translate(text)} tagStyles={tagStyles} style={styles.text} />
);

const styles = StyleSheet.create({
  page: { gap: scale(18), padding: scale(20) },
  head: { alignItems: 'center', gap: scale(10) },
  version: { textAlign: 'center', ...font.medium, fontSize: scale(13), color: color.grey },
  text: {
    ...text.paragraph,
    lineHeight: scale(22),
  },
  services: {
    paddingHorizontal: scale(14),
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: scale(13),
  },
});

/**
 * The names are those of the tags in the translated texts, so renaming one here means renaming it
 * in the translations.
 */
const tagStyles = StyleSheet.create({
  bold: { ...font.bold },
  green: { ...font.semiBold, color: color.forestGreen },
});
