/*
 * Turns the duties into cards for CardsRow, with the number of found pharmacies that match each
 * duty. The owner holds the selection: a press calls select with the duty, and the new choice
 * comes back through selected, which makes that card larger and changes its colours. The same
 * pharmacies can be counted anew for each card, as the full list is passed in and pharmaciesOn
 * picks from it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { OnDutyPharmacy } from '../../../core/server/records/finders';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { OneLine } from '../../../ui/basics/OneLine';
import { StyledText } from '../../../ui/styledText/StyledText';
import { CardsRow } from '../kit/CardsRow';
import { DutyIcon } from './DutyIcon';
import { type Duty, duties, pharmaciesOn } from './duties';

type Props = {
  /** Null while nobody knows. */
  found: readonly OnDutyPharmacy[] | null;
  /**
   * Null when no card is chosen; the cards then all have the small style.
   */
  selected: Duty | null;
  /** Without it the cards can't be used yet. */
  select?: (duty: Duty) => void;
  /** Where was searched. */
  place: string;
};

/** How many are on duty by day, by night and round the clock. */
export const PharmaciesCardsView = ({ found, selected, select, place }: Props) => (
  <CardsRow
    cards={duties.map((duty) => {
      // Compared by identity, so selected must be one of the objects in duties. A copy with the
      // same code would leave its card unselected.
      const isSelected = duty === selected;
      return {
        id: duty.code,
        tourText: duty.tourText,
        isSelected,
        onPress: select && (() => select(duty)),
        style: isSelected ? styles.selectedCard : styles.card,
        content: (
          <PharmaciesListHorizontalCart
            duty={duty}
            count={found && pharmaciesOn(duty, found).length}
            isSelected={isSelected}
            place={place}
          />
        ),
      };
    })}
  />
);

/**
 * Picks the word that stands beside the number: 0 gives the text for none, 1 the singular, 2 or
 * more the plural.
 */
function foundWord(count: number) {
  if (count === 0) return translate('pharmacies_redisign_not_found');
  return translate(count > 1 ? 'pharmacies_redisign_found' : 'pharmacies_redisign_found_one');
}

/**
 * A count of null means not known yet and differs from 0, which is a result and is shown with its
 * own word. An empty found list is truthy, so it still gets counted.
 */
type CardProps = { duty: Duty; count: number | null; isSelected: boolean; place: string };

/**
 * Styles for the selected card are laid over the basic ones, so they name just what changes. With
 * a null count the result row stays, but empty. The hours may contain bold tags, which StyledText
 * draws with tagStyles.
 */
const PharmaciesListHorizontalCart = ({ duty, count, isSelected, place }: CardProps) => (
  <>
    <View style={styles.head}>
      <DutyIcon duty={duty} size={scale(isSelected ? 18 : 12)} />
      <OneLine style={[styles.title, isSelected && styles.selectedTitle]}>
        {translate(duty.title)}
      </OneLine>
    </View>
    <StyledText
      text={translate(duty.hours)}
      tagStyles={tagStyles}
      style={[styles.hours, isSelected && styles.selectedHours]}
    />
    <View style={styles.result}>
      {count !== null && (
        <>
          <Text style={[styles.count, isSelected && styles.selectedCount]}>{count}</Text>
          <Text style={[styles.found, isSelected && styles.selectedFound]}>{foundWord(count)}</Text>
        </>
      )}
    </View>
    <OneLine style={[styles.place, isSelected && styles.selectedPlace]}>{place}</OneLine>
  </>
);

/**
 * Kept outside the component, so renders share one object.
 */
const tagStyles = { bold: font.bold };

/**
 * Without "as const" the type of justifyContent would widen to string, which the style types don't
 * accept.
 */
const card = { justifyContent: 'space-between', paddingVertical: scale(5) } as const;

/**
 * Order matters in selectedCard: its padding of scale(8) comes after the spread and so replaces
 * the scale(5) shared with the small card.
 */
const styles = StyleSheet.create({
  card: { ...card, width: scale(92), minHeight: scale(92) },
  selectedCard: { ...card, width: scale(120), minHeight: scale(130), paddingVertical: scale(8) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(4),
    paddingHorizontal: scale(6),
  },
  title: { flexShrink: 1, ...font.semiBold, fontSize: scale(12), color: color.greyishBrown },
  selectedTitle: { fontSize: scale(15) },
  hours: {
    paddingVertical: scale(2),
    textAlign: 'center',
    ...font.regular,
    fontSize: scale(9.5),
    color: color.greyishBrown,
    backgroundColor: color.alto,
  },
  selectedHours: {
    paddingVertical: scale(4),
    fontSize: scale(11),
    color: color.white,
    backgroundColor: color.forestGreen,
  },
  result: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: scale(4),
    // The hours above don't move when the number comes.
    minHeight: scale(26),
    paddingHorizontal: scale(6),
  },
  count: { ...font.light, fontSize: scale(22), color: color.mineShaft },
  selectedCount: { fontSize: scale(34) },
  found: {
    ...font.medium,
    fontSize: scale(10.5),
    // Of the style alone: a screen reader may spell what is written in capitals.
    textTransform: 'uppercase',
    color: color.grey,
  },
  selectedFound: { fontSize: scale(12), color: color.forestGreen },
  place: { paddingHorizontal: scale(6), ...font.regular, fontSize: scale(11), color: color.grey },
  selectedPlace: { fontSize: scale(12) },
});
