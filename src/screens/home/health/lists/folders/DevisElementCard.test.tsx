import { fireEvent, render, screen } from '@testing-library/react';
import type { FolderSummary } from '../../../../../core/server/records/folders';
import { DevisElementCard } from './DevisElementCard';

const folder: FolderSummary = {
  numeroDeclaration: '5000001',
  statutMobile: '1',
  statutCode: 'CH',
  statut: 'En traitement',
  dateReception: '01/12/2026',
  medecin: 'Amina Benjelloun',
  malade: 'Nora Sebti',
  frais: 200,
  decompte: 120.5,
  pathologie: 'Angine',
};

const actions = { showFolderDetails: jest.fn(), showActions: jest.fn() };

const show = (change: object = {}) =>
  render(
    <DevisElementCard
      data={{ ...folder, ...change }}
      accessibilityLabel="devis_listing"
      {...actions}
    />,
  );

test.each([
  [
    'in progress',
    {},
    'AngineAmina BenjellounEn coursEn traitementReçu le01/12/2026' +
      'BénéficiaireNora SebtiRéférence5000001Frais engagés200 DH',
  ],
  ['processed', { statutMobile: '5' }, 'Traité120.5 DH / 200 DHReçu le'],
  ['granted', { statutMobile: '2' }, 'AccordéReçu le'],
  ['rejected', { statutMobile: '4', statutCode: 'RJ_E' }, 'RejetéEnregistré le'],
  ['registered', { statutCode: 'ET' }, 'Enregistré le'],
  ['of another kind of care', { pathologie: '', nature: 'DENTAIRE' }, 'Dentaire'],
  ['of an unknown kind of care', { pathologie: null, nature: 'AUTRE' }, 'Optique'],
  ['with a long name', { malade: 'Nora Sebtii' }, 'Nora Sebti...'],
  [
    'that lacks most of it',
    {
      statutMobile: '5',
      medecin: null,
      malade: undefined,
      frais: null,
      decompte: undefined,
      dateReception: null,
    },
    'AngineTraité- DH / - DHReçu leBénéficiaireRéférence5000001Frais engagés- DH',
  ],
])('a folder %s', (_, change, text) => {
  show(change);
  expect(screen.getByTestId('devis_listing_element_card').textContent).toContain(text);
});

test('the dots open the actions, and not the folder', () => {
  show();
  fireEvent.click(screen.getByRole('button', { name: "Plus d'actions" }));
  expect(actions.showActions).toHaveBeenCalledWith(folder);
  expect(actions.showFolderDetails).not.toHaveBeenCalled();
});
