/*
 * Draws the head of the FAQ page: a picture over the whole area, with the back arrow and two white
 * texts in front. It keeps no state and only passes a press on the arrow to `popToPreviousPage`.
 * The status bar gets light content, since the picture reaches behind it.
 */
import { StatusBar, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FaqHeaderPicture } from '../../../../assets/assistance/FaqHeaderPicture';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { BackArrow } from '../../../../ui/headers/BackArrow';
import { margin } from '../../../../ui/pages/margin';

/** Stays above the themes and their questions. */
export function StickyFaqHeader({ popToPreviousPage }: { popToPreviousPage: () => void }) {
  // Added to the padding inside the head, so the picture covers the inset while the arrow and
  // texts start below it.
  const { top } = useSafeAreaInsets();
  // The picture comes first, so it is painted under the rest, and it is hidden from screen
  // readers.
  return (
    <View style={[styles.head, { paddingTop: top + scale(16) }]}>
      <StatusBar barStyle="light-content" />
      <View style={StyleSheet.absoluteFill} aria-hidden>
        <FaqHeaderPicture width="100%" height="100%" />
      </View>
      <BackArrow onPress={popToPreviousPage} isOnMargin />
      <Text style={styles.subtitle}>{translate('app_faq_page_subtitle')}</Text>
      <Text role="heading" style={styles.title}>
        {translate('app_faq_sticky_header_title')}
      </Text>
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the picture to the round lower corners.
 */
const styles = StyleSheet.create({
  head: {
    paddingHorizontal: margin,
    paddingBottom: scale(20),
    borderBottomStartRadius: scale(16),
    borderBottomEndRadius: scale(16),
    overflow: 'hidden',
  },
  subtitle: {
    marginTop: scale(14),
    // Clear of the picture.
    marginEnd: scale(80),
    ...font.regular,
    fontSize: scale(15),
    color: color.white,
  },
  title: {
    marginTop: scale(4),
    ...font.extraBold,
    fontSize: scale(22),
    lineHeight: scale(28),
    textTransform: 'uppercase',
    color: color.white,
  },
});
