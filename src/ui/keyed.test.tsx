/*
 * Swaps the entries of a list keyed by `keyed` and checks after each change that the page shows
 * exactly those entries.
 */
import { render } from '@testing-library/react';
import { Text } from 'react-native';
import { keyed } from './keyed';

/**
 * 7 and '7' become the same string, so Rabat, Fès and Salé get the keys "7 0", "7 1" and "7 2".
 */
const practices = [
  { id: 7, city: 'Rabat' },
  { id: 7, city: 'Fès' },
  { id: null, city: 'Agadir' },
  { id: undefined, city: 'Tanger' },
  { id: '7', city: 'Salé' },
];

const List = ({ shown }: { shown: typeof practices }) =>
  keyed(shown, ({ id }) => id).map(([key, { city }]) => <Text key={key}>{city}</Text>);

test('entries that share an id, or have none, come and go one by one', () => {
  const { container, rerender } = render(<List shown={practices} />);
  for (const shown of [practices.slice(1, 2), practices, practices.slice(3), []]) {
    rerender(<List shown={shown} />);
    expect(container.textContent).toBe(shown.map(({ city }) => city).join(''));
  }
});
