/*
 * Renders the tap area with and without an action on both systems, and checks the state that is
 * read out.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { Touchable } from './Touchable';

test.each(['android', 'ios'] as const)(
  'what nothing happens on is read out as disabled: %s',
  async (system) => {
    // The tap area reads the system at each render, so this decides which of its branches is
    // tested.
    const phone = jest.replaceProperty(Platform, 'OS', system);
    const card = (onPress?: () => void) => (
      <Touchable onPress={onPress}>
        <Text>Pharmacies de jour</Text>
      </Touchable>
    );
    await render(card());
    expect(screen.getByRole('button')).toBeDisabled();
    await screen.rerender(card(() => undefined));
    expect(screen.getByRole('button')).toBeEnabled();
    phone.restore();
  },
);
