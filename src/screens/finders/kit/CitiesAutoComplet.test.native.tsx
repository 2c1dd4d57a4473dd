/*
 * Renders the open city search with one city and checks that its text field, found by its French
 * placeholder, has autoCorrect switched off.
 */
import { render, screen } from '@testing-library/react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { LayerHost } from '../../../ui/layer/LayerHost';
import { CitiesAutoComplet } from './CitiesAutoComplet';

test('the keyboard corrects no names of cities', async () => {
  const city = { label: 'Casablanca', value: 'Casablanca' };
  const search = { cities: [city], isLoading: false, load: jest.fn() };
  const ways = { onCityPressed: jest.fn(), hideAutoComplet: jest.fn() };
  // The component reads the safe area insets, which needs the provider around it.
  await render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <LayerHost>
        <CitiesAutoComplet isOpen title="referenciel_prestatires_label" {...search} {...ways} />
      </LayerHost>
    </SafeAreaProvider>,
  );
  expect(screen.getByPlaceholderText('Recherche par ville')).toHaveProp('autoCorrect', false);
});
