/*
 * Shows the introduction as a row of pages to swipe through, with dots for the current page and a
 * button that ends it. Scroll events go to `useIntroduction`, which turns them into a page number,
 * and that number comes back to the dots. Pages and dots are both built from `pages`, so an entry
 * added there appears in both. The button stays outside the scroll view and can be pressed from
 * any page.
 */
import { ScrollView, StatusBar, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isRTL } from '../../../core/i18n/i18n';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { disc } from '../../../core/theme/disc';
import { font } from '../../../core/theme/fonts';
import { largestLetters } from '../../../core/theme/texts';
import { scale, verticalScale, windowDimensions } from '../../../core/theme/windowDimensions';
import { turnPages } from '../../../platform/swipe';
import { BackgroundImage } from '../../../ui/basics/BackgroundImage';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { pages } from './pages';
import { useIntroduction } from './useIntroduction';

/** Shown once, on the first run: what the app is for. */
export function Introduction() {
  const { page, onScroll, finish } = useIntroduction();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <StatusBar barStyle="dark-content" />
      <BackgroundImage />
      <ScrollView
        ref={turnPages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {pages.map((one) => (
          <Page key={one.name} {...one} />
        ))}
      </ScrollView>
      <Dots current={page} />
      <DoneButton onPress={finish} />
    </View>
  );
}

/**
 * The page's name is the stem of its translation keys and test ids: 'introduction_slider_1' gives
 * 'introduction_slider_1_title' and '..._description', so both texts must exist for each entry.
 * The picture's height follows the window's width: at a width of 400, a `height` of 0.9 asks for
 * 360.
 */
function Page({ name, Picture, height }: (typeof pages)[number]) {
  return (
    <View style={styles.page}>
      <Text
        role="heading"
        maxFontSizeMultiplier={largestLetters}
        style={styles.title}
        testID={`${name}_title`}
      >
        {translate(`${name}_title`)}
      </Text>
      <Text style={styles.description} testID={`${name}_description`}>
        {translate(`${name}_description`)}
      </Text>
      <View
        style={[styles.picture, { height: windowDimensions.width * height }]}
        testID={`${name}_image`}
      >
        <Picture width="100%" height="100%" />
      </View>
    </View>
  );
}

/**
 * Read out as a single image, such as "1 / 3" when `current` is 0, rather than as separate dots.
 * `current` counts from 0, while the label and the test ids count from 1.
 */
function Dots({ current }: { current: number }) {
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={`${current + 1} / ${pages.length}`}
      style={styles.dots}
    >
      {pages.map(({ name }, index) => (
        <View
          key={name}
          style={[styles.dot, index !== current && styles.otherDot]}
          testID={`pagination_wrapper_${index + 1}`}
        />
      ))}
    </View>
  );
}

/**
 * A chevron doesn't turn round by itself, so its name is chosen by the reading direction to point
 * onwards: left in a right-to-left language, right otherwise.
 */
function DoneButton({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.done}>
      <Touchable onPress={onPress} style={styles.doneArea} testID="introduction_done_button">
        <Text style={styles.doneText} testID="introduction_done_text">
          {translate('introduction_done_button')}
        </Text>
        <Icon
          name={isRTL() ? 'chevron-left' : 'chevron-right'}
          size={scale(22)}
          color={color.forestGreen}
          testID="introduction_done_icon"
        />
      </Touchable>
    </View>
  );
}

/**
 * Each page is exactly as wide as the window, which is also the step of `pagingEnabled`; another
 * width would make the swipes stop between pages. The automatic vertical margins of the picture
 * share out the height left under the texts.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  page: {
    flexGrow: 1,
    flexShrink: 1,
    width: windowDimensions.width,
    paddingTop: verticalScale(48),
  },
  title: {
    marginHorizontal: scale(28),
    ...font.bold,
    fontSize: scale(26),
    lineHeight: scale(32),
    color: color.forestGreen,
  },
  description: {
    marginTop: verticalScale(10),
    marginHorizontal: scale(28),
    ...font.regular,
    fontSize: scale(16),
    lineHeight: scale(23),
    color: color.grey,
  },
  // Gives way on a low screen.
  picture: {
    flexShrink: 1,
    alignSelf: 'center',
    width: windowDimensions.width * 0.8,
    marginVertical: 'auto',
  },
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: scale(8),
    paddingTop: verticalScale(12),
  },
  dot: disc(9, color.forestGreen),
  otherDot: { opacity: 0.2 },
  done: { alignItems: 'center', paddingVertical: verticalScale(20) },
  doneArea: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: scale(16),
  },
  doneText: {
    ...font.semiBold,
    fontSize: scale(17),
    color: color.forestGreen,
  },
});
