import { fireEvent, render, screen } from '@testing-library/react';
import type { DevisDetails, DevisSicknessFile } from '../../../core/server/records/folders';
import { DevisConsumptionsView } from './DevisConsumptionsView';
import { DevisDetailsCard } from './DevisDetailsCard';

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

const text = () => document.body.textContent;
const join = 'Joindre les documents manquants';
const rejected = { mobileStatus: '4' } as const;

test.each<[string, Case, string[], string[]]>([
  [
    'is new',
    { sick: 'Salma Bennani' },
    ['En coursChez nous', 'Enregistré02/02/2026', 'Nature de soinsOptiqueMontant estimé1500 DH'],
    ['Reçu'],
  ],
  [
    'has arrived',
    { receptionDate: '04/02/2026', pathology: 'Angine', nature: 'DENTAIRE' },
    ['Reçu04/02/2026', 'PathologieAngine'],
    ['Enregistré', 'Dentaire'],
  ],
  ['stands among the deposited', { mobileStatus: '6' }, ['En coursChez nous'], []],
  [
    'is granted',
    {
      codeStatus: 'AC',
      mobileStatus: '2',
      grantedPecAmount: 800,
      lastCorrespondence: { pattern: 'x'.repeat(61), correspondenceDate: '05/02/2026' },
    },
    ['Accordé05/02/2026', `accordés${'x'.repeat(60)}...Montant estimé1500 DHMontant accordé800 DH`],
    ['Chez nous'],
  ],
  ['is refused', { ...rejected, codeStatus: 'RJ_E' }, ['par votre employeur.'], ['Télécharger']],
  ['is refused without a word', { ...rejected, codeStatus: 'RJ_C' }, ['Lettre de rejet'], ['!']],
  ['lacks documents', { codeStatus: 'CI_M', issuer: 'Lumo' }, [join, 'Télécharger'], []],
  ['lacks documents that come by post', { codeStatus: 'CI_C' }, ['Télécharger'], [join]],
  ['is paid, nobody knows how', { codeStatus: 'RE', mobileStatus: '5' }, ['Traité'], ['chèque']],
])('a quote that %s', (_, change, shown, hidden) => {
  show(change);
  for (const part of shown) expect(text()).toContain(part);
  for (const part of hidden) expect(text()).not.toContain(part);
});

test('a closed card keeps its head', () => {
  show({ sick: 'Mohammed Abdellatif Benabdeljalil' });
  fireEvent.click(screen.getByRole('button', { name: 'Statut' }));
  expect(text()).toBe('En coursChez nousMohammed Abdellatif Be...');
});

test('what is granted of each service is shown as it came, and nothing is added up', () => {
  render(
    <DevisConsumptionsView
      detail={{
        sicknessFile: { ...quote, grantedPecAmount: 0 },
        sicknessFilesDetails: [
          { serviceName: 'Monture', costs: 900.5, nonRefundedAmount: 0, refundBase: null },
        ],
      }}
    />,
  );
  expect(text()).toContain(
    'Monture900.5 DHMontant estimé0Montant retenue-Base remboursement-Taux de remboursement',
  );
  expect(text()).toContain('1500 DHTotal estimation0Total montant accordé');
});
