/*
 * Checks that the row of themes leaves a tap to its cards while the keyboard is open. Both mocks
 * set the scene: the real ScrollView, and a text field that claims the focus.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { HorizontalCategoriesList } from './HorizontalCategoriesList';

// The real one decides what becomes of a tap…
jest.mock('react-native/Libraries/Components/ScrollView/ScrollView', () =>
  jest.requireActual('react-native/Libraries/Components/ScrollView/ScrollView'),
);
// …while somebody types.
jest.mock('react-native/Libraries/Components/TextInput/TextInputState', () => ({
  __esModule: true,
  default: {
    currentlyFocusedInput: () => 'search',
    isTextInput: (view: unknown) => view === 'search',
  },
}));

test('a theme hears the first tap while the search has the keyboard', async () => {
  await render(
    <HorizontalCategoriesList
      faqCategories={[{ id: 1, name: 'Remboursements' }]}
      getQuestionByCategories={() => undefined}
    />,
  );
  // The scroll view learns from this event that a keyboard is there.
  await act(() => {
    const endCoordinates = { screenX: 0, screenY: 500, width: 400, height: 300 };
    DeviceEventEmitter.emit('keyboardDidShow', { duration: 0, easing: 'keyboard', endCoordinates });
  });
  // True would mean that the row takes the tap for itself, to close the keyboard, and the card
  // never hears it.
  const row = screen.getByLabelText('Séléctionnez un thème!');
  expect(row.props.onStartShouldSetResponderCapture({ target: {} })).toBe(false);
});
