/*
 * Shows the legal texts as one long scrolling page, with a button that leads back to the top. The
 * opening data decides which list of paragraphs follows the publisher's. Scrolling feeds
 * `isFarDown`, which shows or hides `UpButton`, and a press on that calls `goUp`.
 */
import { useRef, useState } from 'react';
import {
  type HostInstance,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  Text,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { focusTitle } from '../../../platform/focus';
import { Divider } from '../../../ui/basics/Divider';
import { TitledPage } from '../../../ui/pages/TitledPage';
import { StyledText } from '../../../ui/styledText/StyledText';
import {
  legalNoticeListGenerator,
  legalNoticeListProspectingGenerator,
} from './legalNoticeParagraphs';
import { UpButton } from './UpButton';

/** Who publishes the app, and what happens to personal data. */
export function LegalNotice({ componentId, data }: ScreenProps<'LegalNotice'>) {
  const scroller = useRef<ScrollViewInstance>(null);
  const heading = useRef<HostInstance>(null);
  const [isFarDown, setFarDown] = useState(false);
  const { bottom } = useSafeAreaInsets();
  // Without `data`, or without its flag, the longer list for members is shown.
  const paragraphs = data?.isProspecting
    ? legalNoticeListProspectingGenerator
    : legalNoticeListGenerator;

  // Moves the view and the focus: scrolling alone would leave a screen reader on a button that
  // disappears at the top.
  function goUp() {
    scroller.current?.scrollTo({ y: 0 });
    // The button is about to go.
    if (heading.current) focusTitle(heading.current);
  }

  // The button is wanted beyond an offset of 100: at 100 it is not, at 101 it is. Scroll events
  // come often, but setting the same boolean again changes nothing, so only crossing the limit
  // matters.
  return (
    <TitledPage title="legal_notice_title" back={() => pop(componentId)}>
      <ScrollView
        ref={scroller}
        onScroll={({ nativeEvent }) => setFarDown(nativeEvent.contentOffset.y > 100)}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: bottom + scale(80) }]}
      >
        <Text ref={heading} role="heading" style={styles.heading}>
          {translate('legal_notice_conditions_title')}
        </Text>
        <Divider height={1} color={color.alto} />
        <Paragraph text="legal_notice_application_publisher" />
        <Divider height={1} color={color.alto} />
        {paragraphs.map((text) => (
          <Paragraph key={text} text={text} />
        ))}
      </ScrollView>
      <UpButton isShown={isFarDown} onPress={goUp} />
    </TitledPage>
  );
}

/**
 * The `text` prop hides the imported `text` in here; the styles below still use the import.
 */
const Paragraph = ({ text }: { text: TextKey }) => (
  <StyledText text={translate(text)} tagStyles={tagStyles} style={styles.text} />
);

/**
 * The bottom padding set in the page replaces the one from `padding`. It leaves room for
 * `UpButton`: that one stands 20 above the safe area and is 53 high at least, so it reaches 73,
 * under the 80 kept free.
 */
const styles = StyleSheet.create({
  page: { gap: scale(18), padding: scale(20) },
  heading: {
    ...text.pageTitle,
    fontVariant: ['small-caps'],
  },
  text: {
    ...text.smallParagraph,
    lineHeight: scale(21),
  },
});

/**
 * Looks for the "<title>" and "<bold>" parts of the translated paragraphs.
 */
const tagStyles = StyleSheet.create({
  title: { ...font.bold, fontSize: scale(16), color: color.forestGreen },
  bold: { ...font.bold },
});
