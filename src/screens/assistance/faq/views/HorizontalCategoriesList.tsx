/*
 * Shows the themes as a sideways row of cards that acts as a group of radio buttons, above the
 * questions of a theme or below the results of a search. With a selected theme, its card is marked
 * and scrolled to; without one, the row has a heading instead and stays where it is. A tap only
 * reports the category, and the new selection comes back through the props, which then moves the
 * row.
 */
import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { pullRow } from '../../../../platform/swipe';
import { sliceName } from '../../../../ui/basics/shortNames';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { keyed } from '../../../../ui/keyed';
import { margin } from '../../../../ui/pages/margin';
import type { FaqCategory } from '../FaqHelper';
import { CategoryPicture } from './CategoryPicture';
import { listTitle } from './listTitle';
import { rowOffset } from './rowOffset';

type Props = {
  faqCategories: FaqCategory[];
  /** The one whose questions are shown; none under the results of a search. */
  selectedCategoryId?: number;
  getQuestionByCategories: (category: FaqCategory) => void;
};

/** The themes side by side: the way from one to the next. */
export function HorizontalCategoriesList(props: Props) {
  const { faqCategories, selectedCategoryId, getQuestionByCategories } = props;
  const row = useRef<ScrollViewInstance>(null);
  // Kept the same between renders, as React would otherwise detach and attach the row each time.
  // pullRow exists only on some platforms; a function that it returns is run by React when the row
  // goes away.
  const attach = useCallback((view: ScrollViewInstance | null) => {
    row.current = view;
    return pullRow?.(view);
  }, []);
  // It is -1 without a selection, and also when the selected theme is not among those given.
  const selectedIndex = faqCategories.findIndex(({ id }) => id === selectedCategoryId);
  const count = faqCategories.length;

  // Runs again when the number of themes changes, because that changes the row's full width even
  // if the index stays.
  useEffect(() => {
    if (selectedIndex < 0) return;
    // The start of the card, then the width of the whole row without a gap after the last card.
    // Before scaling, the third of five themes gives 2 × 127.8 = 255.6 and 5 × 127.8 - 9 = 630.
    const x = rowOffset(selectedIndex * (cardWidth + gap), count * (cardWidth + gap) - gap);
    row.current?.scrollTo({ x });
  }, [selectedIndex, count]);

  return (
    <View style={styles.list}>
      {selectedCategoryId === undefined && (
        <Text role="heading" style={listTitle}>
          {translate('app_faq_page_choose_a_categorie')}
        </Text>
      )}
      <ScrollView
        ref={attach}
        horizontal
        // The search field may still have the keyboard.
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.row}
        role="radiogroup"
        aria-label={translate('app_faq_page_choose_a_categorie')}
      >
        {keyed(faqCategories, ({ id }) => id).map(([key, category]) => {
          const isSelected = category.id === selectedCategoryId;
          return (
            <Touchable
              key={key}
              onPress={() => getQuestionByCategories(category)}
              accessibilityRole="radio"
              aria-checked={isSelected}
              style={[styles.card, isSelected && styles.selected]}
            >
              <CategoryPicture icon={category.icon} />
              <Text style={[styles.name, isSelected && font.bold]}>
                {sliceName(category.name, 30)}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The scroll offset and the styles share these two sizes. A width changed only in the styles would
 * make the row stop beside the selected card.
 */
const cardWidth = scale(118.8);
const gap = scale(9);

/**
 * The row pads back the margin that the scroller gives up, so the first card lines up with the
 * page while the others slide to the window's edge. Every card has a border, and selecting one
 * only recolours it, so nothing moves.
 */
const styles = StyleSheet.create({
  list: { gap: scale(12) },
  // From edge to edge of the window.
  scroller: { flexGrow: 0, marginHorizontal: -margin },
  row: { gap, paddingHorizontal: margin },
  card: {
    width: cardWidth,
    minHeight: scale(80),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(6),
    padding: scale(6),
    borderWidth: 1,
    borderColor: color.wildSand,
    borderRadius: scale(13),
    backgroundColor: color.wildSand,
  },
  selected: { borderColor: color.forestGreen },
  name: {
    textAlign: 'center',
    ...font.regular,
    fontSize: scale(12),
    lineHeight: scale(15),
    color: color.mineShaft,
  },
});
