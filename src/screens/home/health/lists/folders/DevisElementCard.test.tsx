/*
 * Checks what a claim or quote card shows in each state of its folder, and that its dots act apart
 * from the card itself. Every case starts from one complete folder and changes only the fields it
 * is about. The table compares parts found by test id and values found by caption; the last test
 * presses the dots.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { valuesLike } from '../../../../../../tools/jest/shown';
import type { FolderSummary } from '../../../../../core/server/records/folders';
import { DevisElementCard } from './DevisElementCard';

/**
 * In progress by default: state '1' with code 'CH'. The cases build on these values, so a change
 * here alters what most of them expect.
 */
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

/**
 * Shared by all tests here. The check that `showFolderDetails` was not called can hold because no
 * other test in the table presses a card.
 */
const actions = { showFolderDetails: jest.fn(), showActions: jest.fn() };

/**
 * `change` is spread last and so wins over the base folder, even where it sets a field to null or
 * undefined.
 */
const show = (change: object = {}) =>
  render(
    <DevisElementCard
      data={{ ...folder, ...change }}
      accessibilityLabel="devis_listing"
      {...actions}
    />,
  );

/** What stands in a part of the card; null where there is no such part. */
const shown = (part: string) => screen.queryByTestId(`devis_listing_${part}`)?.textContent ?? null;

// Each row gives a name, the changed fields, the parts by id suffix and the values by caption. The
// names sit on the edge of the cut: 'Nora Sebti' has 10 characters and stays whole, 'Nora Sebtii'
// has 11 and becomes 'Nora Sebti...'.
test.each<[string, object, parts: Record<string, string | null>, values: Record<string, string>]>([
  [
    'in progress',
    {},
    { pathology: 'Angine', doctor: 'Amina Benjelloun' },
    {
      'En cours': 'En traitement',
      'Reçu le': '01/12/2026',
      Bénéficiaire: 'Nora Sebti',
      Référence: '5000001',
      'Frais engagés': '200 DH',
    },
  ],
  [
    'processed',
    { statutMobile: '5' },
    {},
    { Traité: '120.5 DH / 200 DH', 'Reçu le': '01/12/2026' },
  ],
  ['granted', { statutMobile: '2' }, {}, { Accordé: '', 'Reçu le': '01/12/2026' }],
  [
    'rejected',
    { statutMobile: '4', statutCode: 'RJ_E' },
    {},
    { Rejeté: '', 'Enregistré le': '01/12/2026' },
  ],
  ['registered', { statutCode: 'ET' }, {}, { 'Enregistré le': '01/12/2026' }],
  [
    'of another kind of care',
    { pathologie: '', nature: 'DENTAIRE' },
    { pathology: 'Dentaire' },
    {},
  ],
  [
    'of an unknown kind of care',
    { pathologie: null, nature: 'AUTRE' },
    { pathology: 'Optique' },
    {},
  ],
  ['with a long name', { malade: 'Nora Sebtii' }, { beneficiary: 'Nora Sebti...' }, {}],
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
    { pathology: 'Angine', doctor: null },
    {
      Traité: '- DH / - DH',
      'Reçu le': '',
      Bénéficiaire: '',
      Référence: '5000001',
      'Frais engagés': '- DH',
    },
  ],
])('a folder %s', (_, change, parts, values) => {
  show(change);
  // Looks up only the parts that the row names; an empty object checks none. A null demands that
  // the part is absent, which an empty text would not satisfy.
  const found = Object.fromEntries(Object.keys(parts).map((part) => [part, shown(part)]));
  expect(found).toEqual(parts);
  expect(valuesLike(values)).toEqual(values);
});

test('the dots open the actions, and not the folder', () => {
  show();
  fireEvent.click(screen.getByRole('button', { name: "Plus d'actions" }));
  // The card got a copy of `folder`, not the object itself; this matcher compares by content, so
  // that is enough.
  expect(actions.showActions).toHaveBeenCalledWith(folder);
  expect(actions.showFolderDetails).not.toHaveBeenCalled();
});
