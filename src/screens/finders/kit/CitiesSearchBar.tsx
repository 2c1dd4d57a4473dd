/*
 * Shows the current city in a bar over the map, with two ways to change it. The wide part calls
 * showAutoComplet, which the owner answers with its full-screen search; the icon opens a bottom
 * sheet with the list of cities. A city tapped in the sheet waits in a ref until the sheet reports
 * that it has closed, and then goes to onCity.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { largestLetters } from '../../../core/theme/texts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { floating } from '../../../shared/map/floating';
import { OneLine } from '../../../ui/basics/OneLine';
import { BottomSheet, type BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { LHTourGuideZone } from '../../../ui/tour/LHTourGuideZone';
import { tourguide } from '../../../ui/tour/tourguide';
import { CitiesList } from './CitiesList';
import type { CityOption } from './cityOptions';
import { SheetTitle } from './SheetTitle';
import type { Cities } from './useCities';

type Props = {
  cities: Cities;
  /**
   * With null the bar shows the translated search label in place of a city's name.
   */
  city: CityOption | null;
  onCity: (city: CityOption) => void;
  /** Without it the search can't be used yet. */
  showAutoComplet?: () => void;
  tourText: TextKey;
  style: StyleProp<ViewStyle>;
};

/** The way to another city: typed into the full-screen search, or chosen from a list. */
export function CitiesSearchBar({ cities, city, onCity, showAutoComplet, ...props }: Props) {
  const list = useRef<BottomSheetHandle>(null);
  // Carries the tapped city from the press to onClose. It is a ref because nothing drawn depends
  // on it, so setting it needs no render.
  const chosen = useRef<CityOption>(null);

  // Cities are asked for when the list is empty, so opening the sheet again after a successful
  // load sends no new request. The sheet opens without waiting for them. The icon gets this
  // function when showAutoComplet is given, so both buttons are locked together.
  function openList() {
    if (cities.cities.length === 0) cities.load();
    list.current?.open();
  }

  return (
    <>
      <LHTourGuideZone
        zone={5}
        text={translate(props.tourText)}
        shape={tourguide.rectangleShape}
        style={[floating, styles.bar, props.style]}
      >
        <Touchable onPress={showAutoComplet} style={styles.search}>
          <OneLine maxFontSizeMultiplier={largestLetters} style={styles.label}>
            {city?.label ?? translate('pharmacies_redisign_cites_search_bar_label')}
          </OneLine>
        </Touchable>
        <Touchable
          onPress={showAutoComplet && openList}
          style={styles.filter}
          accessibilityLabel={translate('pharmacies_cities_action_sheet_search_title')}
        >
          <Icon name="filter-variant" size={scale(22)} color={color.forestGreen} />
        </Touchable>
      </LHTourGuideZone>
      <BottomSheet
        ref={list}
        height={verticalScale(400)}
        header={<SheetTitle title="pharmacies_cities_action_sheet_search_title" />}
        onClose={() => {
          // The ref is emptied before onCity runs. Otherwise a later close without a choice would
          // report the previous city again.
          const next = chosen.current;
          chosen.current = null;
          if (next) onCity(next);
        }}
      >
        <CitiesList
          {...cities}
          onCityPressed={(next) => {
            // Store first, then close: onClose reads the ref, so the city must be there by then.
            chosen.current = next;
            list.current?.close();
          }}
        />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    start: scale(15),
    end: scale(15),
    flexDirection: 'row',
    height: scale(35),
    borderRadius: scale(10),
  },
  search: { flex: 1, justifyContent: 'center', paddingHorizontal: scale(14) },
  label: { ...font.bold, fontSize: scale(14), color: color.grey },
  filter: { justifyContent: 'center', paddingHorizontal: scale(14) },
});
