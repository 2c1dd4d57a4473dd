/*
 * Renders the card of a prior approval with small changes to one sample and reads its parts back
 * by test id. The first table covers status, names and missing fields, the second the amounts, and
 * the last test the presses. The real status helpers and the real FolderCard take part, so a
 * change in either can show up here.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { PecSummary } from '../../../../../core/server/records/pec';
import { PecElementCard } from './PecElementCard';

/**
 * A complete request under study. Each test overrides only the fields it is about.
 */
const approval: PecSummary = {
  numeroDeclaration: '5000273',
  statut: '2',
  etatLibelle: 'En cours d’étude',
  montantAccorde: 900,
  montantEnregiste: 1500,
  dateSaisie: '01/12/2026',
  libelleTypePrestataire: 'Clinique',
  medecin: 'Hicham Skalli',
  nomBeneficiaire: 'Salma Bennani',
};

/**
 * Shared by all tests. Only the last one presses anything, so its count of one call depends on the
 * others leaving these alone.
 */
const actions = {
  showFolderDetails: jest.fn(),
  showActions: jest.fn(),
  navigateToMissingDocsPage: jest.fn(),
};

/**
 * Takes any object, so a test can also pass null or undefined for a field.
 */
const show = (change: object) =>
  render(
    <PecElementCard
      data={{ ...approval, ...change }}
      accessibilityLabel="pecElementCard_0"
      {...actions}
    />,
  );

/** What stands in a part of the card; null where there is no such part. */
const shown = (part: string) =>
  screen.queryByTestId(`pecElementCard_0_${part}`)?.textContent ?? null;

// Null means that the part is not drawn, '' that it is drawn empty: a granted request has an
// amount in place of its libelle, while a missing libelle still leaves its Text. The beneficiary
// is cut after ten characters, "Salma Benn", and gets three dots.
test.each([
  [
    'being studied',
    {},
    {
      prestataire: 'Clinique',
      doctor: 'Hicham Skalli',
      status: 'En cours',
      libelle: 'En cours d’étude',
      calendar_date: '01/12/2026',
      beneficiary: 'Salma Benn...',
      ref_number: '5000273',
    },
  ],
  ['granted', { statut: '5' }, { status: 'Accordée', libelle: null }],
  [
    'cancelled',
    { statut: 'a', etatLibelle: 'Annulée par vous' },
    { status: 'Annulée', libelle: 'Annulée par vous' },
  ],
  ['with a status that nobody knows', { statut: '11' }, { status: 'En cours' }],
  [
    'that lacks most of it',
    { etatLibelle: null, dateSaisie: undefined, nomBeneficiaire: null, medecin: null },
    { doctor: null, libelle: '', beneficiary: '', ref_number: '5000273' },
  ],
])('a request %s', (_, change, parts) => {
  show(change);
  // Looks up only the parts that a row names, so a row says nothing about the others.
  const found = Object.fromEntries(Object.keys(parts).map((part) => [part, shown(part)]));
  expect(found).toEqual(parts);
});

test.each([
  [900, '900 DH / 1500 DH'],
  [null, '- DH / 1500 DH'],
])('of a granted request %j dirhams are paid', (montantAccorde, text) => {
  show({ statut: '5', montantAccorde });
  // The id sits on the inner Text with the total, so the whole sum is read from its parent.
  expect(screen.getByTestId('pecElementCard_0_amount').parentElement?.textContent).toBe(text);
});

test('the badge of missing documents leads to them, and not to the request', () => {
  const { unmount } = show({ statut: '10' });
  expect(screen.queryByTestId('pecElementCard_0_missing_docs')).toBeNull();
  // Takes the first card off the page, so that the lookup below sees the second alone.
  unmount();
  show({ statut: '7' });
  fireEvent.click(screen.getByTestId('pecElementCard_0_missing_docs'));
  expect(actions.navigateToMissingDocsPage).toHaveBeenCalledTimes(1);
  // Holds because the badge lies beside the content that can be pressed: a click inside it would
  // bubble up to the card.
  expect(actions.showFolderDetails).not.toHaveBeenCalled();
});
