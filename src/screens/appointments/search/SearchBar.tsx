/*
 * Shows a criterion as a small box that opens a bottom sheet with a filter and the names to choose
 * from. The choice itself belongs to the parent: it comes in through selectedItem or
 * searchByLocation, and a press goes out through onPressed or onArroundMePressed. Kept here are
 * just the filter text and the ref of the sheet. A press on a name or on the position row closes
 * the sheet before the parent is told.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { NoResult } from '../../../ui/basics/NoResult';
import { OneLine } from '../../../ui/basics/OneLine';
import { Rows } from '../../../ui/basics/Rows';
import { sliceName } from '../../../ui/basics/shortNames';
import { BottomSheet, type BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { keyed } from '../../../ui/keyed';
import { DialogTitle } from '../../../ui/layer/Dialog';
import { namedLike } from './doctorSearch';
import { FilterField } from './FilterField';

type Props = {
  /** What is chosen: its name, its title over the list, and what the list says without a match. */
  texts: { label: TextKey; title: TextKey; empty: TextKey };
  /**
   * Entries are told apart by name alone: onPressed reports the name, so two entries with the same
   * name mean the same choice to the parent.
   */
  list: readonly { name: string }[];
  selectedItem: string | null;
  onPressed: (name: string) => void;
  /** The phone's position is chosen. */
  searchByLocation?: boolean;
  /** Adds the phone's position to the list. */
  onArroundMePressed?: () => void;
};

/** One criterion of the search: a box that opens the list to choose from. */
export function SearchBar({ texts, list, selectedItem, searchByLocation, ...props }: Props) {
  const { onPressed, onArroundMePressed } = props;
  // Narrows the names through namedLike: "casa" finds "Casablanca", and an empty text finds all of
  // them.
  const [query, setQuery] = useState('');
  const sheet = useRef<BottomSheetHandle>(null);
  const label = translate(texts.label);
  const around = translate('medical_appointment_arround_me_button');
  // A name wins over the position; with neither it is null and the box shows its pale label. The
  // box shortens a chosen name with sliceName, while the spoken label keeps it whole, as in "Ville
  // : Casablanca". The position's text is not shortened by sliceName.
  const chosen = selectedItem ?? (searchByLocation ? around : null);

  // The one way out of the sheet with a choice, for the rows and the footer alike. The caller
  // wraps its call in a function so that the sheet is told to close before the parent reacts, for
  // instance by starting a new search from the map.
  function choose(tell: () => void) {
    sheet.current?.close();
    tell();
  }

  // The position row is in the footer, outside the filtered names, so it stays on offer when
  // nothing matches. It is left out if the parent gives no onArroundMePressed.
  return (
    <>
      <Touchable
        onPress={() => sheet.current?.open()}
        style={styles.box}
        accessibilityLabel={chosen ? `${label} : ${chosen}` : label}
      >
        <OneLine style={[styles.label, !!chosen && styles.chosen]}>
          {selectedItem ? sliceName(selectedItem, 10) : (chosen ?? label)}
        </OneLine>
        <Icon name="chevron-down" size={scale(20)} color={color.grey} />
      </Touchable>
      <BottomSheet
        ref={sheet}
        height={verticalScale(500)}
        isFiltered
        header={
          <View style={styles.margin}>
            <DialogTitle style={styles.title}>{translate(texts.title)}</DialogTitle>
            <FilterField value={query} onChange={setQuery} placeholder={texts.label} />
          </View>
        }
        footer={
          onArroundMePressed && (
            <Touchable onPress={() => choose(onArroundMePressed)} style={styles.around}>
              <Text style={[styles.name, styles.green]}>{around}</Text>
              <Icon name="crosshairs-gps" size={scale(22)} color={color.forestGreen} />
            </Touchable>
          )
        }
      >
        <Entries
          names={namedLike(list, query).map(({ name }) => name)}
          empty={texts.empty}
          onPressed={(name) => choose(() => onPressed(name))}
        />
      </BottomSheet>
    </>
  );
}

type EntriesProps = { names: string[]; empty: TextKey; onPressed: (name: string) => void };

/**
 * Shows the empty text also when the list itself has no entries, not just when the filter matches
 * none. Each name serves as the basis of its own key, since nothing else is known of an entry
 * here.
 */
const Entries = ({ names, empty, onPressed }: EntriesProps) =>
  names.length === 0 ? (
    <NoResult text={translate(empty)} />
  ) : (
    <Rows>
      {keyed(names, String).map(([key, name]) => (
        <Touchable key={key} onPress={() => onPressed(name)} style={styles.row}>
          <Text style={styles.name}>{name}</Text>
        </Touchable>
      ))}
    </Rows>
  );

/**
 * Shared by header, rows and footer so that their edges line up. It is a margin, not a padding, so
 * the lines under the rows and over the footer are inset along with the text. It must stand before
 * the styles, which spread it while the module loads.
 */
const margin = { marginHorizontal: scale(20) };

/**
 * `chosen` comes after `label` in the box's style array and so replaces its pale colour.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: scale(150),
    minHeight: scale(35),
    paddingHorizontal: scale(10),
    borderWidth: 1,
    borderRadius: scale(10),
    borderColor: color.gallery,
    backgroundColor: color.white,
    boxShadow: `0 1px 4px ${color.blackWith10Opacity}`,
  },
  label: { flexShrink: 1, ...font.semiBold, fontSize: scale(14), color: color.lightSilver },
  chosen: { color: color.woodSmoke },
  margin,
  title: { paddingVertical: scale(12), ...text.cardTitle },
  row: { ...margin, paddingVertical: scale(14), borderBottomWidth: 1, borderColor: color.gallery },
  name: text.label,
  around: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    ...margin,
    paddingVertical: scale(14),
    borderTopWidth: 1,
    borderColor: color.alto,
  },
  green: { color: color.forestGreen },
});
