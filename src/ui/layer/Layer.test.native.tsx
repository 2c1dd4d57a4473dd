import { act, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { DeviceEventEmitter, StyleSheet, Text, View } from 'react-native';
import { Layer } from './Layer';
import { LayerHost } from './LayerHost';
import { createScreenContext } from './screenContexts';

jest.mock('./Settling', () => ({ Settling: () => null }));

const Name = createScreenContext('nobody');

const Greeting = () => <Text testID="greeting">For {use(Name)}</Text>;

const Screen = ({ name }: { name: string }) => (
  <Name value={name}>
    <Layer visible style={{ justifyContent: 'flex-end' }}>
      <Greeting />
    </Layer>
  </Name>
);

const hosted = (name: string) => (
  <LayerHost>
    <Screen name={name} />
  </LayerHost>
);

test('what a layer holds knows the contexts of its screen', async () => {
  const { rerender } = await render(hosted('Salma'));
  expect(screen.getByTestId('greeting')).toHaveTextContent('For Salma');
  await rerender(hosted('Karim'));
  expect(screen.getByTestId('greeting')).toHaveTextContent('For Karim');
});

test('what a layer holds stands above the keyboard', async () => {
  View.prototype.measure = (tell: (...place: number[]) => void) => tell(0, 0, 400, 800, 0, 0);
  await render(hosted('Salma'));
  await act(() => {
    const endCoordinates = { screenX: 0, screenY: 500, width: 400, height: 300 };
    DeviceEventEmitter.emit('keyboardDidShow', { duration: 0, easing: 'keyboard', endCoordinates });
  });
  const room = screen.getByTestId('greeting').parent!;
  expect(StyleSheet.flatten(room.props.style)).toMatchObject({ paddingBottom: 300 });
});
