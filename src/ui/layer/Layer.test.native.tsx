/*
 * Renders a layer through its host, which draws the content outside the screen's own tree, and
 * checks that the screen's context still reaches it and that it stands in a view that avoids the
 * keyboard.
 */
import { render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { Text } from 'react-native';
import { Layer } from './Layer';
import { LayerHost } from './LayerHost';
import { createScreenContext } from './screenContexts';

jest.mock('./Settling', () => ({ Settling: () => null }));

/**
 * Made before anything renders, since `OverScreens` copies the list of screen contexts when it
 * mounts.
 */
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
  // The layer stays open, so `OverScreens` has to hand the new value to the host on a mere
  // rerender.
  await rerender(hosted('Karim'));
  expect(screen.getByTestId('greeting')).toHaveTextContent('For Karim');
});

test('what a layer holds stands above the keyboard', async () => {
  await render(hosted('Salma'));
  expect(screen.getByTestId('greeting').parent?.parent?.type).toBe('KeyboardAvoidingView');
});
