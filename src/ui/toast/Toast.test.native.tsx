/*
 * Renders the toast under fixed insets and checks the `top` of the band around its text.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { scale } from '../../core/theme/windowDimensions';
import { Toast } from './Toast';

const frame = { x: 0, y: 0, width: 375, height: 812 };
const insets = { top: 59, bottom: 34, left: 0, right: 0 };

// The larger value wins: for 0 it is the inset of 59 less the band's padding, while 100 already
// exceeds that and stays.
test.each([
  ['goes down until its text is clear of the upper bar', 0, 59 - scale(16)],
  ['rests where it should if that is clear', 100, 100],
])('%s', async (_, to, top) => {
  await render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <Toast from={200} to={to} onEnd={jest.fn()}>
        <Text>Enregistré</Text>
      </Toast>
    </SafeAreaProvider>,
  );
  expect(screen.getByText('Enregistré').parent).toHaveStyle({ top });
});
