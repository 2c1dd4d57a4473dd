import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { disc } from '../../../../core/theme/disc';
import { scale, verticalScale, windowDimensions } from '../../../../core/theme/windowDimensions';
import { turnPages } from '../../../../platform/swipe';
import { scrolledPages } from '../../../../ui/basics/scrolledPages';
import { Beside } from './Beside';

type Props<Item extends { id: number }> = {
  data: readonly Item[];
  renderCard: (item: Item) => ReactNode;
  cardHeight: number;
  /** A tap around a card. */
  onPressBeside?: () => void;
};

/** Cards further away than this are not drawn: there may be a hundred, each with its picture. */
const drawnAround = 2;

/** White cards to swipe through, one at a time, with a dot for each below. */
export function Carousel<Item extends { id: number }>(props: Props<Item>) {
  const { data, renderCard, cardHeight, onPressBeside } = props;
  const [page, setPage] = useState(0);
  return (
    <View style={styles.carousel}>
      {onPressBeside && <Beside onPress={onPressBeside} />}
      <ScrollView
        ref={turnPages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        // A page is in view once nine tenths of it are.
        onScroll={({ nativeEvent }) => setPage(Math.floor(scrolledPages(nativeEvent) + 0.1))}
        style={styles.pages}
      >
        {data.map((item, index) => (
          <View key={item.id} style={styles.page}>
            {onPressBeside && <Beside onPress={onPressBeside} />}
            <View style={[styles.card, { height: verticalScale(cardHeight) }]}>
              {Math.abs(index - page) <= drawnAround && renderCard(item)}
            </View>
          </View>
        ))}
      </ScrollView>
      <View
        accessible
        role="img"
        accessibilityLabel={`${page + 1} / ${data.length}`}
        style={styles.dots}
      >
        {data.map(({ id }, index) => (
          <View key={id} style={[styles.dot, index === page && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // 85 % of the window, less on a low one.
  carousel: { height: verticalScale(690), flexShrink: 1, justifyContent: 'center' },
  pages: { flexGrow: 0 },
  page: { width: windowDimensions.width, paddingHorizontal: scale(16) },
  card: { borderRadius: scale(5), overflow: 'hidden', backgroundColor: color.white },
  dots: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: scale(6),
    marginTop: verticalScale(20),
    marginHorizontal: scale(16),
  },
  dot: disc(4, color.white),
  currentDot: { width: Math.round(scale(16)) },
});
