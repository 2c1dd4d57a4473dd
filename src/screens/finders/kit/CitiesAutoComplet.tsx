/*
 * Shows a search over a list of cities that its caller provides. Typing changes the query in
 * Search, which filters the list on each render; pressing a row hands the whole city option to
 * onCityPressed. Closing is left to the caller: the cancel button and the layer's back action both
 * call hideAutoComplet, and isOpen decides whether the layer is visible.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { MissingList } from '../../../ui/basics/MissingList';
import { NoResult } from '../../../ui/basics/NoResult';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../ui/inputs/LHInputs';
import { Dialog, DialogTitle } from '../../../ui/layer/Dialog';
import { Layer } from '../../../ui/layer/Layer';
import { TextButton } from '../../../ui/popups/TextButton';
import { CityRow } from './CitiesList';
import type { CityOption } from './cityOptions';
import type { Cities } from './useCities';

type Props = Cities & {
  title: TextKey;
  onCityPressed: (city: CityOption) => void;
  hideAutoComplet: () => void;
};

/** Finds a city by the start of its name. Fills the window. */
export const CitiesAutoComplet = ({ isOpen, ...props }: Props & { isOpen: boolean }) => (
  <Layer visible={isOpen} onBack={props.hideAutoComplet} style={styles.ground}>
    <Search {...props} />
  </Layer>
);

/**
 * An empty list has two causes, told apart by cities and not by found: without any cities
 * MissingList gets load, while a query that matches nothing offers to clear itself.
 */
function Search({ title, cities, isLoading, load, ...props }: Props) {
  const [query, setQuery] = useState('');
  const start = query.toLowerCase();
  // Both sides are lowercased, so 'CAS' finds 'Casablanca', but 'blanca' doesn't. An empty query
  // is the start of every name, so the whole list shows at first.
  const found = cities.filter(({ label }) => label.toLowerCase().startsWith(start));
  // Becomes padding inside the list, so the last row can be scrolled clear of the bottom inset
  // while rows still pass beneath it.
  const { bottom } = useSafeAreaInsets();
  return (
    <Dialog role="dialog" style={styles.screen}>
      <SearchInputView title={title} query={query} onChange={setQuery} {...props} />
      <FlatList
        data={found}
        // Two cities may share a code.
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => (
          <CityRow label={item.label} onPress={() => props.onCityPressed(item)} />
        )}
        ListEmptyComponent={
          cities.length === 0 ? (
            <MissingList isLoading={isLoading} load={load} />
          ) : (
            <EmptyListView showAll={() => setQuery('')} />
          )
        }
        keyboardShouldPersistTaps="handled"
        initialNumToRender={20}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </Dialog>
  );
}

/**
 * The query is kept in Search, because the list needs it as well; the field just shows it and
 * reports changes.
 */
type SearchProps = Pick<Props, 'title' | 'hideAutoComplet'> & {
  query: string;
  onChange: (query: string) => void;
};

function SearchInputView({ title, query, onChange, hideAutoComplet }: SearchProps) {
  // The band grows by the top inset, so its green reaches the window's edge while the title stays
  // below the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { paddingTop: top + scale(16) }]}>
      <DialogTitle style={styles.title}>{translate(title)}</DialogTitle>
      <View style={styles.line}>
        <View style={styles.field}>
          <LHInputs
            type={InputTypes.defaultInput}
            value={query}
            onChange={onChange}
            placeholder={translate('pharmacies_redisign_cites_search_bar_label')}
            autoCorrect={false}
            autoFocus
          />
        </View>
        <TextButton label={translate('cancel')} color={color.white} onPress={hideAutoComplet} />
      </View>
    </View>
  );
}

const EmptyListView = ({ showAll }: { showAll: () => void }) => (
  <NoResult text={translate('pharmacies_cities_autocomplete_empty_list')}>
    <TextButton
      label={translate('pharmacies_cities_autocomplete_empty_list_see_all')}
      color={color.forestGreen}
      onPress={showAll}
    />
  </NoResult>
);

const styles = StyleSheet.create({
  ground: { alignItems: 'stretch', backgroundColor: color.white },
  screen: { flex: 1 },
  band: {
    gap: scale(14),
    paddingHorizontal: scale(20),
    paddingBottom: scale(16),
    backgroundColor: color.forestGreen,
  },
  title: { textAlign: 'center', ...font.semiBold, fontSize: scale(18), color: color.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(16) },
  field: { flex: 1 },
});
