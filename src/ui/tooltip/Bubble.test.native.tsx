/*
 * Sends the bubble layout events of several widths and compares the styles that result.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Bubble } from './Bubble';

test('a bubble comes to rest, though its place makes it a pixel wider or narrower', async () => {
  const target = { x: 180, y: 772, width: 14, height: 10 };
  await render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Bubble description="5 Mo" target={target} window={{ width: 393, height: 852 }} />
    </SafeAreaProvider>,
  );
  // Climbs from the text through the content and the box to the view that listens for layout, so
  // it depends on that nesting.
  const bubble = () => screen.getByText('5 Mo').parent!.parent!.parent!;
  const drawn = async (width: number, height = 88) => {
    await fireEvent(bubble(), 'layout', { nativeEvent: { layout: { width, height } } });
    return bubble().props.style;
  };
  // Widths 0.36 apart must give one place, while 150 is a real change and must move the bubble.
  const atRest = await drawn(209.09);
  expect(await drawn(209.45)).toEqual(atRest);
  expect(await drawn(150)).not.toEqual(atRest);
});
