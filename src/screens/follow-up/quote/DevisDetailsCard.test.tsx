/*
 * Renders the quote card and the list of services with small records and checks the French texts
 * that come out. Each case of the table overrides a few fields of one base quote, so a row shows
 * just what makes its situation different. The last two tests cover the folded card and the
 * display of missing or zero amounts.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { textsOf, valuesLike } from '../../../../tools/jest/shown';
import {
  type DevisDetails,
  type DevisSicknessFile,
  quoteDetail,
} from '../../../core/server/records/quotes';
import { DevisConsumptionsView } from './DevisConsumptionsView';
import { DevisDetailsCard } from './DevisDetailsCard';

/**
 * A new quote in progress, with no correspondence and no reception date. Changing a field here
 * touches each case that does not override it.
 */
const quote: DevisSicknessFile = {
  declarationNumber: '5000001',
  beneficiaryNumber: 10010,
  codeStatus: 'ET',
  mobileStatus: '1',
  status: 'Chez nous',
  consultationDate: '03/02/2026',
  requestDate: '02/02/2026',
  nature: 'OPTIQUE',
  costs: 1500,
};

/**
 * The correspondence lies beside the sickness file in the detail, not within it, so it is added to
 * the type and split off again in `show`.
 */
type Case = Partial<DevisSicknessFile> & Pick<DevisDetails, 'lastCorrespondence'>;

function show({ lastCorrespondence, ...sicknessFile }: Case) {
  render(
    <DevisDetailsCard
      detail={{ sicknessFile: { ...quote, ...sicknessFile }, lastCorrespondence }}
      patient={{ photo: null }}
      downloadCorrespondenceLetter={jest.fn()}
      accessToMissingDocs={jest.fn()}
    />,
  );
}

/**
 * A function, because the text has to be read after each render.
 */
const text = () => document.body.textContent;
const join = 'Joindre les documents manquants';
/**
 * Only the grouped status. Each refused case adds its own `codeStatus`, which decides between an
 * explanation and a letter.
 */
const rejected = { mobileStatus: '4' } as const;

// Some pairs show one fact replacing another. The reception date takes the place of the request
// date, and the pathology that of the nature of care. A pattern of 61 characters is cut to 60 and
// three dots. CI_M and CI_C both offer the letter, but only CI_M offers to add documents. The paid
// quote has no correspondence, hence its empty date.
test.each<[string, Case, values: Record<string, string>, shown: string[], hidden: string[]]>([
  [
    'is new',
    { sick: 'Salma Bennani' },
    {
      'En cours': 'Chez nous',
      Enregistré: '02/02/2026',
      'Nature de soins': 'Optique',
      'Montant estimé': '1500 DH',
    },
    [],
    ['Reçu'],
  ],
  [
    'has arrived',
    { receptionDate: '04/02/2026', pathology: 'Angine', nature: 'DENTAIRE' },
    { Reçu: '04/02/2026', Pathologie: 'Angine' },
    [],
    ['Enregistré', 'Dentaire'],
  ],
  ['stands among the deposited', { mobileStatus: '6' }, { 'En cours': 'Chez nous' }, [], []],
  [
    'is granted',
    {
      codeStatus: 'AC',
      mobileStatus: '2',
      grantedPecAmount: 800,
      lastCorrespondence: { pattern: 'x'.repeat(61), correspondenceDate: '05/02/2026' },
    },
    {
      Accordé: '05/02/2026',
      'Nature de soins accordés': `${'x'.repeat(60)}...`,
      'Montant estimé': '1500 DH',
      'Montant accordé': '800 DH',
    },
    [],
    ['Chez nous'],
  ],
  [
    'is refused',
    { ...rejected, codeStatus: 'RJ_E' },
    {},
    ['par votre employeur.'],
    ['Télécharger'],
  ],
  [
    'is refused without a word',
    { ...rejected, codeStatus: 'RJ_C' },
    { 'E-document': 'Lettre de rejet' },
    [],
    ['!'],
  ],
  ['lacks documents', { codeStatus: 'CI_M', issuer: 'Lumo' }, {}, [join, 'Télécharger'], []],
  ['lacks documents that come by post', { codeStatus: 'CI_C' }, {}, ['Télécharger'], [join]],
  [
    'is paid, nobody knows how',
    { codeStatus: 'RE', mobileStatus: '5' },
    { Traité: '' },
    [],
    ['chèque'],
  ],
])('a quote that %s', (_, change, values, shown, hidden) => {
  show(change);
  // Values are checked against their labels, while the two loops below look for text anywhere on
  // the page.
  expect(valuesLike(values)).toEqual(values);
  for (const part of shown) expect(text()).toContain(part);
  for (const part of hidden) expect(text()).not.toContain(part);
});

// The card starts open, so a single press closes it. The name is cut after 22 characters, spaces
// included, and gets three dots; the notice, the facts and the letter are gone.
test('a closed card keeps its head', () => {
  show({ sick: 'Mohammed Abdellatif Benabdeljalil' });
  fireEvent.click(screen.getByRole('button', { name: 'Statut' }));
  expect(textsOf(document.body)).toEqual(['En cours', 'Chez nous', 'Mohammed Abdellatif Be...']);
});

// The one service costs 900.5 while the total says 1500, the cost of the base quote, which proves
// that the total is not a sum. Zero is written "0" without a currency, and a null base or an
// absent rate gives "-".
test('what is granted of each service is shown as it came, and nothing is added up', () => {
  const amounts = { costs: 900.5, nonRefundedAmount: 0, refundBase: null };
  const detail = quoteDetail(quote.declarationNumber)({
    sicknessFile: { ...quote, grantedPecAmount: 0 },
    sicknessFilesDetails: [{ serviceName: 'Monture', ...amounts }],
  });
  render(<DevisConsumptionsView detail={detail} />);
  // In this order a value comes before its label: "900.5 DH" belongs to "Montant estimé".
  expect(textsOf(document.body)).toEqual([
    ...['Prestations consommées', 'Monture', '900.5 DH', 'Montant estimé', '0', 'Montant retenue'],
    ...['-', 'Base remboursement', '-', 'Taux de remboursement', 'Montant accordé'],
    ...['Total', '1500 DH', 'Total estimation', '0', 'Total montant accordé'],
  ]);
});
