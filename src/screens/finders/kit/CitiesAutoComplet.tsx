import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { NoResult } from '../../../ui/basics/NoResult';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../ui/inputs/LHInputs';
import { AboveKeyboard } from '../../../ui/layer/AboveKeyboard';
import { Settling } from '../../../ui/layer/Settling';
import { TextButton } from '../../../ui/popups/TextButton';
import { CitiesWaiting, CityRow } from './CitiesList';
import type { CityOption } from './cityOptions';

type Props = {
  title: TextKey;
  cities: readonly CityOption[];
  isWaiting: boolean;
  onCityPressed: (city: CityOption) => void;
  hideAutoComplet: () => void;
};

/** Finds a city by the start of its name. Fills the screen. */
export function CitiesAutoComplet({ title, cities, isWaiting, ...props }: Props) {
  const [query, setQuery] = useState('');
  useBackButton(props.hideAutoComplet);
  const start = query.toLowerCase();
  const found = cities.filter(({ label }) => label.toLowerCase().startsWith(start));
  return (
    <AboveKeyboard style={styles.screen}>
      <SearchInputView title={title} query={query} onChange={setQuery} {...props} />
      <FlatList
        data={found}
        keyExtractor={({ value }) => value}
        renderItem={({ item }) => (
          <CityRow label={item.label} onPress={() => props.onCityPressed(item)} />
        )}
        ListEmptyComponent={
          isWaiting ? <CitiesWaiting /> : <EmptyListView showAll={() => setQuery('')} />
        }
        keyboardShouldPersistTaps="handled"
        initialNumToRender={20}
      />
      <Settling />
    </AboveKeyboard>
  );
}

type SearchProps = Pick<Props, 'title' | 'hideAutoComplet'> & {
  query: string;
  onChange: (query: string) => void;
};

function SearchInputView({ title, query, onChange, hideAutoComplet }: SearchProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { paddingTop: top + scale(16) }]}>
      <Text role="heading" style={styles.title}>
        {translate(title)}
      </Text>
      <View style={styles.line}>
        <View style={styles.field}>
          <LHInputs
            type={InputTypes.defaultInput}
            value={query}
            onChange={onChange}
            placeholder={translate('pharmacies_redisign_cites_search_bar_label')}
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
  screen: { ...StyleSheet.absoluteFill, backgroundColor: color.white },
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
