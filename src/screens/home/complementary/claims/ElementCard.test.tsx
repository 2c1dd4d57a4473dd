import { render, screen } from '@testing-library/react';
import type { AmcListItem } from '../../../../core/server/records/folders';
import { ElementCard } from './ElementCard';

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

const textOf = (change: object) => {
  const { unmount } = render(
    <ElementCard data={{ ...claim, ...change }} showDetails={jest.fn()} />,
  );
  const text = screen.getByRole('button').textContent;
  unmount();
  return text;
};

test('a claim shows what its status makes of it', () => {
  const rest = 'Dossier N°5000001Reçu01/12/2026BénéficiaireNora Sebti';
  expect(textOf({})).toBe(`En coursFrais engagés300 DH${rest}`);
  expect(textOf({ statutMobile: '5' })).toBe(`TraitéMontant remboursé240 DH${rest}`);
  expect(textOf({ statutMobile: '2' })).toBe(`AccordéFrais engagés300 DH${rest}`);
  for (const statutCode of ['CV', 'CI_C', 'CI_M']) {
    expect(textOf({ statutCode })).toBe(`En coursEn traitementFrais engagés300 DH${rest}`);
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
  const rest = 'Dossier N°5000001ReçuBénéficiaire';
  expect(textOf({ ...holes, statutCode: 'CV' })).toBe(`En coursFrais engagés- DH${rest}`);
  expect(textOf({ ...holes, statutMobile: '5' })).toBe(`TraitéMontant remboursé- DH${rest}`);
  expect(textOf({ ...holes, statutMobile: undefined })).toBe(`TousFrais engagés- DH${rest}`);
});
