/*
 * Walks through a tour of two zones to its end, then opens the screen again and expects no tour.
 * Only what was stored links the two openings, as the first is unmounted before the second.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { readText } from '../../core/storage/storage';
import { LayerHost } from '../layer/LayerHost';
import { LHTourGuideProvider } from './LHTourGuideProvider';
import { LHTourGuideZone } from './LHTourGuideZone';
import { useFirstTour } from './useFirstTour';

const onEnd = jest.fn();

function Cards() {
  const isSeen = useFirstTour('pharmacy', onEnd);
  return (
    <>
      <Text>seen: {String(isSeen)}</Text>
      {[1, 2].map((zone) => (
        <LHTourGuideZone key={zone} zone={zone} text={`${zone}/2||Carte`} shape="circle" />
      ))}
    </>
  );
}

const open = () =>
  render(
    <LayerHost>
      <LHTourGuideProvider>
        <Cards />
      </LHTourGuideProvider>
    </LayerHost>,
  );

test('the tour leads through the screen once in the life of the app', async () => {
  const { unmount } = open();
  // `findByText` keeps trying, which the tour needs: it starts only after the stored mark has been
  // read and a delay of 500 ms has passed.
  fireEvent.click(await screen.findByText('Suivant'));
  expect(screen.getByText('2/2')).toBeTruthy();
  // At the second step nothing is stored or reported yet; both come with the end of the tour.
  expect([await readText('pharmacy'), onEnd.mock.calls.length]).toEqual([null, 0]);
  fireEvent.click(screen.getByText('J’accède'));
  await waitFor(() => expect(onEnd).toHaveBeenCalledTimes(1));
  expect(await readText('pharmacy')).toBe('SEEN');
  expect(screen.queryByText('2/2')).toBeNull();
  unmount();

  open();
  await screen.findByText('seen: true');
  // 700 ms outlasts the start delay of 500, so a tour that was wrongly due would be on the screen
  // by now.
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(screen.queryByText('Suivant')).toBeNull();
});
