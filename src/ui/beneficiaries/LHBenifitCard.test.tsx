/*
 * Renders beneficiary cards in a DOM to check which avatar and date they show, and tests the disc
 * colours directly. The record comes from `reorderBenifits`, so it has the shape the cards get in
 * use.
 */
import { render, screen } from '@testing-library/react';
import { color } from '../../core/theme/color';
import { getColor } from './getColor';
import { LHBenifitCard } from './LHBenifitCard';
import { reorderBenifits } from './reorderBenifits';

/**
 * Sex "A" leads to the initial, and the small "é" shows that it is capitalised. Without a state
 * code the record counts as active.
 */
const { mainBenifit } = reorderBenifits([
  {
    beneficiaryName: 'élie Bennani',
    type: 'Adhérent principal',
    sex: 'A',
    birthDate: '14/03/1984',
    beneficiaryNumber: '1',
  },
]);
// Narrows the type for the tests below, as `mainBenifit` may be null.
if (!mainBenifit) throw new Error('No principal');

test('the photo goes before the initial, and a check covers either', () => {
  const card = (photo: string | null) => (
    <LHBenifitCard benifit={mainBenifit} isTouchable isSeleted avatar={photo} />
  );
  const { rerender, container } = render(card(null));
  expect(screen.getByText('É')).toBeTruthy();
  // The one drawing is the check; the initial is text.
  expect(container.querySelectorAll('svg')).toHaveLength(1);

  rerender(card('AAAA'));
  expect(screen.queryByText('É')).toBeNull();
  expect(container.innerHTML).toContain('data:image/jpeg;base64,AAAA');
  // Still one: the check lies over the photo, and no avatar drawing is added.
  expect(container.querySelectorAll('svg')).toHaveLength(1);
});

test('`noDate` hides the date of a card to choose and shows that of a card to read', () => {
  for (const isTouchable of [true, false]) {
    for (const noDate of [true, false]) {
      const { unmount } = render(
        <LHBenifitCard benifit={mainBenifit} isTouchable={isTouchable} noDate={noDate} />,
      );
      // With `noDate` true, a touchable card gives `true !== true`, so no date; a read-only one
      // gives `false !== true`, so the date is there.
      expect(screen.queryByText('14/03/1984') !== null).toBe(isTouchable !== noDate);
      // Otherwise the next query would also find the date of this card.
      unmount();
    }
  }
});

test('the disc behind a drawing', () => {
  expect(getColor({ sex: 'F', type: 'Enfant' })).toBe(color.cornflowerLilac);
  expect(getColor({ sex: 'M', type: 'Conjoint' })).toBe(color.silver);
  expect(getColor({ sex: 'M', type: 'Enfant' })).toBe(color.danube);
});
