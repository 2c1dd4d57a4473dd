/*
 * Renders single claim cards and compares their texts, in order, with what the status and the
 * filled fields should give. Both tests start from one complete claim and change a few of its
 * fields through the helper.
 */
import { render, screen } from '@testing-library/react';
import { textsOf } from '../../../../../tools/jest/shown';
import type { AmcListItem } from '../../../../core/server/records/folders';
import { ElementCard } from './ElementCard';

/**
 * The two amounts differ, 300 and 240, so a test can tell which of them a card shows.
 */
const claim: AmcListItem = {
  numeroDeclaration: '5000001',
  statutMobile: '1',
  statutCode: 'ET',
  statut: 'En traitement',
  dateReception: '01/12/2026',
  malade: 'Nora Sebti',
  frais: 300,
  decompte: 240,
};

const shown = (change: object) => {
  const { unmount } = render(
    <ElementCard data={{ ...claim, ...change }} showDetails={jest.fn()} />,
  );
  const texts = textsOf(screen.getByRole('button'));
  // A test calls the helper several times, and getByRole fails when it finds more than one button,
  // so each card has to go before the next.
  unmount();
  return texts;
};

test('a claim shows what its status makes of it', () => {
  const fees = ['Frais engagés', '300 DH'];
  const rest = ['Dossier N°', '5000001', 'Reçu', '01/12/2026', 'Bénéficiaire', 'Nora Sebti'];
  expect(shown({})).toEqual(['En cours', ...fees, ...rest]);
  expect(shown({ statutMobile: '5' })).toEqual(['Traité', 'Montant remboursé', '240 DH', ...rest]);
  expect(shown({ statutMobile: '2' })).toEqual(['Accordé', ...fees, ...rest]);
  // Only the detailed code changes here; the mobile status stays at 1, hence the same heading with
  // a badge added.
  for (const statutCode of ['CV', 'CI_C', 'CI_M']) {
    expect(shown({ statutCode })).toEqual(['En cours', 'En traitement', ...fees, ...rest]);
  }
});

test('a claim with holes is shown all the same', () => {
  const holes = {
    statut: null,
    dateReception: null,
    malade: null,
    frais: null,
    decompte: undefined,
  };
  const fees = ['Frais engagés', '- DH'];
  const rest = ['Dossier N°', '5000001', 'Reçu', 'Bénéficiaire'];
  // CV would bring a badge, but without a text for it the badge is left out.
  expect(shown({ ...holes, statutCode: 'CV' })).toEqual(['En cours', ...fees, ...rest]);
  expect(shown({ ...holes, statutMobile: '5' })).toEqual([
    'Traité',
    'Montant remboursé',
    '- DH',
    ...rest,
  ]);
  // A missing mobile status is still named, and the card keeps to the fees.
  expect(shown({ ...holes, statutMobile: undefined })).toEqual(['Tous', ...fees, ...rest]);
});
