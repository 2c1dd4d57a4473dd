/*
 * Compares a plain text with a OneLine in the same title style, looking only at overflow.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { text } from '../../core/theme/texts';
import { OneLine } from './OneLine';

test('a phone cuts off the lines after the first where one is asked for, and nothing else', async () => {
  // The line break gives the text a second line to hide.
  const address = 'Lumo Assurance\nCasablanca';
  await render(
    <>
      <Text style={[text.title, { lineHeight: 20 }]}>حدث خطأ</Text>
      <OneLine style={text.title}>{address}</OneLine>
    </>,
  );
  // Flattening merges the style list, where the last entry wins.
  const overflow = (words: RegExp) =>
    StyleSheet.flatten(screen.getByText(words).props.style).overflow;
  expect(overflow(/خطأ/)).toBe('visible');
  expect(overflow(/Lumo/)).toBe('hidden');
});
