import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native';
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
  await render(hosted('Salma'));
  const room = screen.getByTestId('greeting').parent!;
  const layout = { x: 0, y: 0, width: 400, height: 800 };
  await fireEvent(room, 'layout', { nativeEvent: { layout }, persist: () => undefined });
  const endCoordinates = { screenX: 0, screenY: 500, width: 400, height: 300 };
  await act(() => {
    DeviceEventEmitter.emit('keyboardDidShow', { duration: 0, easing: 'keyboard', endCoordinates });
  });
  expect(StyleSheet.flatten(room.props.style)).toMatchObject({ paddingBottom: 300 });
});
