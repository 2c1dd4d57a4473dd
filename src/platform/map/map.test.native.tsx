/*
 * With the map library replaced by a plain view, the tests read a marker's props straight from the
 * rendered tree. One follows the title as the screen reader's state changes, the other looks at
 * the view that wraps a drawing.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { MapMarker, MapSurface } from '.';

jest.mock('react-native-maps', () => {
  const { View } = jest.requireActual('react-native');
  const Marker = (props: object) => <View testID="marker" {...props} />;
  return { __esModule: true, default: View, Marker, PROVIDER_GOOGLE: 'google' };
});

const morocco = { latitude: 31.8, longitude: -7.1, latitudeDelta: 8, longitudeDelta: 1 };

test('a marker has a title for as long as a screen reader reads it out', async () => {
  const listen = jest.spyOn(AccessibilityInfo, 'addEventListener');
  await render(
    <MapSurface name="Carte" initialRegion={morocco} onRegionChange={() => undefined}>
      <MapMarker {...morocco} name="Pharmacie du Centre">
        <Text>+</Text>
      </MapMarker>
    </MapSurface>,
  );
  expect(screen.getByTestId('marker').props.title).toBeUndefined();
  // The spy has kept the handler that was registered during the render. Calling it with `true`
  // plays the phone's event, and `act` lets React apply the new title before it is read.
  const [, tell] = listen.mock.calls.find(([event]) => event === 'screenReaderChanged')!;
  await act(() => (tell as (isOn: boolean) => void)(true));
  expect(screen.getByTestId('marker').props.title).toBe('Pharmacie du Centre');
});

test('the room around a drawing is a part of its marker', async () => {
  await render(
    <MapMarker {...morocco} isPin>
      <Text>+</Text>
    </MapMarker>,
  );
  const [whole] = screen.getByTestId('marker').children;
  expect(whole).toHaveProp('collapsable', false);
});
