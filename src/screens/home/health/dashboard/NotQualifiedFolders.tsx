/*
 * Lays out the waiting claims as cards to swipe through, with a dot for each, or one empty card
 * where the list is empty. Slider turns the scroll position into a page number, and the dots
 * compare their index with it. The width of a card, the padding at the end and that page number
 * all rest on cardShare, so they have to change together.
 */
import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import type { NotQualifiedFile } from '../../../../core/server/records/member';
import { color } from '../../../../core/theme/color';
import { scale, windowDimensions } from '../../../../core/theme/windowDimensions';
import { pullRow } from '../../../../platform/swipe';
import { scrolledPages } from '../../../../ui/basics/scrolledPages';
import { keyed } from '../../../../ui/keyed';
import { card } from '../../kit/dashboard/card';
import { pageMargin } from '../../kit/dashboard/pageMargin';
import { NotQualifiedFolderCard } from './NotQualifiedFolderCard';

/** The deposited claims that nobody has looked at yet. */
export const NotQualifiedFolders = ({ folders }: { folders: NotQualifiedFile[] }) => (
  <View style={styles.block}>
    <Text role="heading" style={card.title}>
      {folders.length > 0
        ? translate('dashboard_not_qualified_folder_title', folders.length)
        : translate('dashboard_empty_not_qualified_folder_title')}
    </Text>
    {folders.length > 0 ? (
      <Slider folders={folders} />
    ) : (
      <NotQualifiedFolderCard notQualifiedFolder={null} />
    )}
  </View>
);

/**
 * Mounted only while there are folders, so its page starts again at 0 when the list has been empty
 * in between.
 */
function Slider({ folders }: { folders: NotQualifiedFile[] }) {
  // Set on each scroll event, though React draws again only when the number changes. Dividing by
  // cardShare turns window widths into cards: 0.8 of a window gives 0.84 + 0.1, still page 0,
  // while 0.9 gives 0.95 + 0.1, which is page 1.
  const [currentPage, setCurrentPage] = useState(0);
  // Pairs of key and folder, made from the declaration number. Cards and dots both run over this
  // list, so dot and card of one index belong together.
  const cards = keyed(folders, ({ declarationNumber }) => declarationNumber);
  /** Cards are a little narrower than the window. One is in view once nine tenths of it are. */
  const setSliderPage = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrentPage(Math.floor(scrolledPages(nativeEvent) / cardShare + 0.1));
  return (
    <>
      <ScrollView
        ref={pullRow}
        horizontal
        showsHorizontalScrollIndicator={false}
        onScroll={setSliderPage}
        scrollEventThrottle={16}
        style={styles.scroller}
        contentContainerStyle={styles.slider}
      >
        {cards.map(([key, folder]) => (
          <View key={key} style={styles.slot}>
            <NotQualifiedFolderCard notQualifiedFolder={folder} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {cards.map(([key], index) => (
          <SliderDots
            key={key}
            index={index}
            currentPage={currentPage}
            accessibilityLabel={`slider_dots_${index}`}
          />
        ))}
      </View>
    </>
  );
}

/**
 * The accessibilityLabel ends up as the testID of the dot.
 */
type DotProps = { index: number; currentPage: number; accessibilityLabel: string };

const SliderDots = ({ index, currentPage, accessibilityLabel }: DotProps) => (
  <View style={[styles.dot, index === currentPage && styles.current]} testID={accessibilityLabel} />
);

/**
 * Part of the window that a card and its gap take up. With three cards the content is 3 × 0.95 +
 * 0.05 = 2.9 windows wide, so a scroller of one window stops at 1.9, exactly two cards on, and the
 * last dot can light up.
 */
const cardShare = 0.95;
/**
 * Read once when the module loads. The widths below are fixed from then on.
 */
const { width } = windowDimensions;
/**
 * Half of it is the radius, which makes the dot round.
 */
const dotSize = scale(6);

const styles = StyleSheet.create({
  block: { gap: scale(12) },
  scroller: { marginHorizontal: -pageMargin },
  // The last card too can be scrolled to where the first one stands.
  slider: { paddingStart: pageMargin, paddingEnd: (1 - cardShare) * width - pageMargin },
  slot: { width: cardShare * width, paddingEnd: scale(10) },
  dots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: scale(8) },
  dot: {
    width: dotSize,
    height: dotSize,
    borderRadius: dotSize / 2,
    backgroundColor: color.silver,
  },
  current: { backgroundColor: color.greyishBrown },
});
