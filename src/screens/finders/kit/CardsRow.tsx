/*
 * Lays out one touchable card per entry, each in a tour zone numbered by its position: the first
 * card is zone 2, so reordering the cards reorders the tour. The caller decides a card's content
 * and size; the common frame and the border of the selected card are added here.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import { LHTourGuideZone } from '../../../ui/tour/LHTourGuideZone';
import { tourguide } from '../../../ui/tour/tourguide';

export type FinderCard = {
  /**
   * Serves as the React key, so it must be unique within the row.
   */
  id: string;
  tourText: TextKey;
  isSelected: boolean;
  /** Without it the card can't be used yet. */
  onPress?: () => void;
  /** Its size. */
  style: StyleProp<ViewStyle>;
  content: ReactNode;
};

/** The kinds of places that were found, side by side over the map: steps 2 to 4 of the tour. */
export const CardsRow = ({ cards }: { cards: readonly FinderCard[] }) => (
  <View style={styles.row}>
    {cards.map((card, position) => (
      <LHTourGuideZone
        key={card.id}
        zone={position + 2}
        text={translate(card.tourText)}
        shape={tourguide.circleShape}
      >
        <Touchable
          onPress={card.onPress}
          style={[styles.card, card.style, card.isSelected && styles.selected]}
        >
          {card.content}
        </Touchable>
      </LHTourGuideZone>
    ))}
  </View>
);

/**
 * The row's box-none lets touches in the gaps between cards reach what lies below, while the cards
 * still take theirs.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scale(10),
    paddingHorizontal: scale(12),
    pointerEvents: 'box-none',
  },
  card: {
    borderRadius: scale(12),
    overflow: 'hidden',
    backgroundColor: color.white,
    boxShadow: `0 2px 8px ${color.blackWithLightOpacity}`,
  },
  selected: { borderWidth: scale(2.2), borderColor: color.forestGreen },
});
