/*
 * Renders the bar at 10 of 60 seconds, finds it by role and label, and expects one increment to
 * ask for 10 + 5 = 15.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SeekBar } from './SeekBar';

test('a phone’s screen reader finds how much of a video has played, and moves it', async () => {
  const onSeek = jest.fn();
  await render(<SeekBar position={10} duration={60} onSeek={onSeek} />);
  const bar = screen.getByRole('adjustable', { name: 'Avancement de la vidéo' });
  await fireEvent(bar, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(onSeek).toHaveBeenCalledWith(15);
});
