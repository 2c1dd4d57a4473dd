/*
 * Drives BloodCenters through a fake WebView: the test calls the handlers that the component
 * passes down, as the native view would. It covers the loading indicator first, then which
 * addresses load in the page, which are refused and which open outside.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { BloodCenters } from './BloodCenters';

/** What the phone is told of the page that it shows. */
let page: {
  onLoadEnd: () => void;
  onShouldStartLoadWithRequest: (request: { url: string; isTopFrame?: boolean }) => boolean;
};
jest.mock('react-native-webview', () => ({
  WebView(props: typeof page) {
    // Keeps the props of the latest render, so the handlers called later are the current ones.
    page = props;
    return null;
  },
}));

test('the page can be read once it has loaded, and only maps open outside', async () => {
  jest.useFakeTimers();
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const side = { x: 0, y: 0, width: 390, height: 844, top: 0, left: 0, right: 0, bottom: 0 };
  await render(
    <SafeAreaProvider initialMetrics={{ frame: side, insets: side }}>
      <BloodCenters componentId="" />
    </SafeAreaProvider>,
  );
  // Only an iPhone tells a page from a frame in it.
  const loads = (url: string, isTopFrame?: boolean) =>
    page.onShouldStartLoadWithRequest({ url, isTopFrame });

  expect(screen.getByLabelText('en cours de traitement...')).toBeTruthy();
  page.onLoadEnd();
  // The indicator outlasts the load by one second; act lets React apply the state that the timer
  // sets.
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByLabelText('en cours de traitement...')).toBeNull();

  expect(loads('https://exemple.ma/dons')).toBe(true);
  expect(loads('file:///data/secrets')).toBe(false);
  // A map within the page.
  expect(loads('https://www.google.com/maps/embed?pb=x', false)).toBe(true);
  expect(opened).not.toHaveBeenCalled();

  const maps = ['https://maps.app.goo.gl/x', 'https://goo.gl/maps/x', 'http://google.com/maps?q=x'];
  // Each address is asked twice, with isTopFrame undefined and with true, and must be kept out of
  // the page both times.
  for (const url of maps) expect([loads(url), loads(url, true)]).toEqual([false, false]);
  expect(loads('intent://google.com/maps')).toBe(false);
  // Three addresses asked twice make six openings, in order. The refused file and intent addresses
  // are not among them.
  expect(opened.mock.calls).toEqual(maps.flatMap((url) => [[url], [url]]));
});
