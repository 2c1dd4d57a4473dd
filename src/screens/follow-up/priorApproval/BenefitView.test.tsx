/*
 * Renders BenefitView for one request after another and compares the page's text with what each
 * status should show or hide. Every case is laid over the same minimal server record and passes
 * through approvalDetail, so the tests cover that conversion as well as the view. A table covers
 * the statuses; two further tests cover the visit to the adviser and the button that calls him.
 */
import { render, screen } from '@testing-library/react';
import { valuesLike } from '../../../../tools/jest/shown';
import { approvalDetail, type PecDetail } from '../../../core/server/records/pec';
import { BenefitView } from './BenefitView';

/** What the servers send at the least. */
const bare = {
  numeroDeclaration: '5000001',
  numeroBeneficiaire: 10010,
  malade: 'Salma Bennani',
  rang: 'Adhérent principal',
} satisfies Partial<PecDetail>;

/**
 * What is granted travels beside the detail, as the view takes it in a prop of its own. Leaving it
 * out and giving null are different cases: the first shows "DH" without a figure, the second "-
 * DH".
 */
type Case = Partial<PecDetail> & { granted?: number | null };

/**
 * The case is spread last, so its fields win over the bare ones, and granted is taken out first so
 * that it never enters the server record.
 */
function textOf({ granted, ...detail }: Case) {
  render(
    <BenefitView
      data={approvalDetail(bare.numeroDeclaration)({ ...bare, ...detail })}
      patient={{ photo: null }}
      montantAccorde={granted}
      componentId="screen-1"
      navigateToMissingDocsPage={jest.fn()}
      navigateToCancelPec={jest.fn()}
      downloadCorrespondenceLetter={jest.fn()}
    />,
  );
  // One string for the whole page, without breaks between elements; a text expected in it must
  // stand there unbroken.
  return document.body.textContent ?? '';
}

/**
 * Named because several rows look for these buttons while others require their absence.
 */
const cancel = 'Annuler ma prise en charge';
const send = 'Commencer le téléchargement';

// Each row holds a name, the detail, values by title, texts that must appear and texts that must
// not. The cast on "77" lets an unknown code past the types. Zero and null differ: a frais of 0
// reads "0 DH", while null leaves a dash. An amount must not show too early either: status "2"
// carries a decompte of 500, yet "500 DH" has to stay hidden.
test.each<[string, Case, values: Record<string, string>, shown: string[], hidden: string[]]>([
  [
    'waits',
    { etatPec: '1', etatLibelle: 'Chez l’employeur' },
    { 'En cours': 'Chez l’employeur' },
    [cancel],
    [],
  ],
  [
    'is of no known status',
    { etatPec: '77' as '7' },
    { 'En cours': '' },
    [],
    [cancel, 'Télécharger'],
  ],
  [
    'is being cancelled',
    { etatPec: '9', dateEtatPec: '01/02/2026' },
    {},
    [],
    [cancel, '01/02/2026'],
  ],
  [
    'is cancelled',
    { etatPec: 'a', etatLibelle: 'Annulée par vous', dateEtatPec: '01/02/2026' },
    { Annulée: '01/02/2026' },
    [],
    [cancel, 'par vous'],
  ],
  ['lacks documents', { etatPec: '7', pecUpload: true }, {}, [send, cancel], []],
  ['lacks documents that come by post', { etatPec: '7', pecUpload: false }, {}, [cancel], [send]],
  ['is rejected without a word', { etatPec: '6' }, {}, ['Lettre de rejet'], ['!', cancel]],
  ['has a visit without a letter', { etatPec: '8' }, {}, ['Demandée le'], ['Contre-visite', '!']],
  [
    'is granted, as a notification opens it',
    { etatPec: '5', decompte: 800 },
    { 'Montant accordé': 'DH', 'Frais estimés': '' },
    ['E-document'],
    ['800', 'Estimation de devis'],
  ],
  [
    'is granted without an amount',
    { etatPec: '5', granted: null, detailDeclarations: [], frais: 0, decompte: null },
    {
      'Montant accordé': '- DH',
      'Frais estimés': '0 DH',
      'Total estimation': '0 DH',
      'Total montant accordé': '- DH',
    },
    [],
    [],
  ],
  [
    'is not granted yet',
    {
      etatPec: '2',
      detailDeclarations: [{ nomPrestation: 'Monture', fraisEngage: 900.5, decompte: 500 }],
      frais: null,
      decompte: 500,
    },
    { 'Frais estimés': '-', Estimé: '900.5 DH', 'Total estimation': '- DH' },
    ['Monture'],
    ['500 DH', 'Accordé'],
  ],
])('a request that %s', (_, detail, values, shown, hidden) => {
  const text = textOf(detail);
  // Compares titled values exactly, where the loops below only search the text. Rows with an empty
  // object pin down no value.
  expect(valuesLike(values)).toEqual(values);
  for (const part of shown) expect(text).toContain(part);
  for (const part of hidden) expect(text).not.toContain(part);
});

test('whoever has to visit the adviser reads where, in place of the care', () => {
  // The const assertion keeps "CV_OFFICE" a literal type, which the record asks for. The null
  // medecin shows that the adviser's section does not depend on his name.
  const lastCorrespondence = { counterVisitType: 'CV_OFFICE', medecin: null } as const;
  const text = textOf({ etatPec: '8', lastCorrespondence });
  expect(text).toContain('dans les 20 jours');
  expect(text).toContain('Coordonnées médecin conseil');
  // The same status "8" without a visit type is in the table above; the office visit is what
  // replaces the care.
  expect(text).not.toContain('Détails de la prestation');
});

// A number may stand amid other words: the third text has one and leaves the button active, while
// null and a text without digits turn it grey.
test.each([
  [null, 'true'],
  ['Non communiqué', 'true'],
  ['Tél. 05 22 36 14 80 poste 12', null],
])('the button that calls the adviser at "%s" is grey: %s', (telephoneMedecin, isGrey) => {
  textOf({ etatPec: '8', lastCorrespondence: { counterVisitType: 'CV_OFFICE', telephoneMedecin } });
  const button = screen.getByRole('button', { name: 'Appeler' });
  // An active button has no aria-disabled attribute at all, so null is expected and not "false".
  expect(button.getAttribute('aria-disabled')).toBe(isGrey);
});
