/*
 * Checks both ways in which a text is read out: the live region that Android follows, and the
 * announcement made on an iPhone.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';
import { ErrorLine } from '../inputs/parts/ErrorLine';
import { NoResult } from './NoResult';

test('Android reads out by itself that nothing was found', async () => {
  await render(<NoResult text="Aucun résultat" />);
  expect(screen.getByText('Aucun résultat').props).toMatchObject({
    accessibilityLiveRegion: 'polite',
  });
});

test('an iPhone is told what is wrong with a field, and passes over the room for it', async () => {
  // LiveText looks at the system on each render, so it is replaced before the first one.
  const phone = jest.replaceProperty(Platform, 'OS', 'ios');
  const tell = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const line = (text: string) => <ErrorLine text={text} style={null} testID="error" />;
  // Only false counts, since a text with words leaves the property undefined.
  const isPassedOver = () => screen.getByTestId('error').props.accessible === false;
  await render(line(''));
  expect(isPassedOver()).toBe(true);
  await screen.rerender(line('Ce champ est obligatoire'));
  expect(isPassedOver()).toBe(false);
  // The list holds one call: the empty text announced nothing.
  expect(tell.mock.calls).toEqual([['Ce champ est obligatoire', { queue: true }]]);
  phone.restore();
});
