/*
 * Turns the kinds table into the cards of CardsRow, each with the number of providers that a
 * search found. The whole answer comes in, so the other cards keep their counts after a selection.
 * Pressing a card passes its kind to selectType; the new selectedKind comes back as a prop and
 * enlarges that card.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { EstablishmentsSearchResult } from '../../../core/server/records/finders';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { OneLine } from '../../../ui/basics/OneLine';
import { CardsRow } from '../kit/CardsRow';
import { type EstablishmentKind, kinds, providersOf } from './establishmentsTypes';

type Props = {
  establishments: EstablishmentsSearchResult | null;
  selectedKind: EstablishmentKind | null;
  selectType: (kind: EstablishmentKind) => void;
  /** Where was searched. */
  place: string;
};

/** How many of each kind were found. */
export const EstablishmentHorizontalCardList = (props: Props) => (
  <CardsRow
    cards={kinds.map((kind) => {
      // Compared by identity, which works because selectedKind is one of the objects in kinds. It
      // is null before a choice, and then no card is large.
      const isSelected = kind === props.selectedKind;
      return {
        id: kind.type,
        tourText: kind.tourText,
        isSelected,
        // Set even before a search has answered: selectType itself decides whether to select, to
        // search again or to show the alert about the position.
        onPress: () => props.selectType(kind),
        style: isSelected ? styles.selectedCard : styles.card,
        content: (
          <ApprovedEstablishmentCard
            kind={kind}
            count={props.establishments && providersOf(props.establishments, kind).length}
            isSelected={isSelected}
            place={props.place}
          />
        ),
      };
    })}
  />
);

/** None is singular, too. */
const getFoundedWording = ({ found }: EstablishmentKind, count: number) =>
  translate(found[count > 1 ? 1 : 0]);

type CardProps = {
  kind: EstablishmentKind;
  /** Null while nobody knows. */
  count: number | null;
  isSelected: boolean;
  place: string;
};

/**
 * A count of null hides the result line, while 0 is printed. The check is against null because 0
 * is falsy, and a bare 0 must not land outside a Text.
 */
const ApprovedEstablishmentCard = ({ kind, count, isSelected, place }: CardProps) => (
  <>
    <View style={styles.line}>
      <View style={[styles.dot, isSelected && styles.selectedDot]} />
      <OneLine style={[styles.label, isSelected && styles.selectedLabel]}>{kind.label}</OneLine>
    </View>
    {count !== null && (
      <View style={styles.result}>
        <Text style={[styles.count, isSelected && styles.selectedCount]}>{count}</Text>
        <Text style={[styles.found, isSelected && styles.selectedFound]}>
          {getFoundedWording(kind, count)}
        </Text>
      </View>
    )}
    <OneLine style={[styles.place, isSelected && styles.selectedPlace]}>{place}</OneLine>
  </>
);

/**
 * Shared by both sizes of card. The const assertion keeps 'space-between' a literal, which the
 * style type needs.
 */
const card = { justifyContent: 'space-between', padding: scale(6) } as const;

/**
 * The large card's style replaces the small one's and overrides the shared padding, 6 with 10. The
 * other selected styles are laid over their base and hold just what differs: the dot grows from 6
 * to 9 and keeps its color.
 */
const styles = StyleSheet.create({
  card: { ...card, width: scale(88.8), minHeight: scale(88.8) },
  selectedCard: { ...card, width: scale(130), minHeight: scale(130), padding: scale(10) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
  dot: {
    width: scale(6),
    height: scale(6),
    borderRadius: scale(3),
    backgroundColor: color.forestGreen,
  },
  selectedDot: { width: scale(9), height: scale(9), borderRadius: scale(4.5) },
  label: { flexShrink: 1, ...font.semiBold, fontSize: scale(12), color: color.greyishBrown },
  selectedLabel: { fontSize: scale(15.4) },
  result: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: scale(4) },
  count: { ...font.light, fontSize: scale(26.4), color: color.mineShaft },
  selectedCount: { fontSize: scale(44) },
  found: { ...font.medium, fontSize: scale(11), color: color.grey },
  selectedFound: { fontSize: scale(13), color: color.forestGreen },
  place: { ...font.regular, fontSize: scale(11), color: color.grey },
  selectedPlace: { fontSize: scale(12) },
});
