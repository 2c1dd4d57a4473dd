import { fireEvent, render, screen } from '@testing-library/react';
import type { AmcFileDetail, AmcSicknessFile } from '../../../core/server/records/folders';
import { ConsumptionsView } from './ConsumptionsView';
import { DetailsCard } from './DetailsCard';
import { editOf } from './edit/amcEdit';
import type { Correction } from './edit/useAmcEdit';

const claim: AmcSicknessFile = {
  declarationNumber: '5000001',
  beneficiaryNumber: 10020,
  rank: 'Conjoint',
  codeStatus: 'ET',
  mobileStatut: '1',
  status: 'Chez nous',
  treatmentDate: '05/02/2026',
  receptionDate: '04/02/2026',
  consultationDate: '03/02/2026',
  nature: 'OPTIQUE',
  pathology: null,
  costs: 1500,
};

type Case = Partial<AmcSicknessFile> & { detail?: Partial<AmcFileDetail> };

function show({ detail, ...change }: Case) {
  const sicknessFile = { ...claim, ...change };
  render(
    <DetailsCard
      detail={{ sicknessFile, amcEdit: false, amcUpload: true, ...detail }}
      patient={{ photo: null }}
      correction={{ isEditing: false, edit: editOf(sicknessFile) } as unknown as Correction}
      downloadCorrespondenceLetter={jest.fn()}
      accessToMissingDocs={jest.fn()}
    />,
  );
}

const text = () => document.body.textContent;
const join = 'Joindre les documents manquants';
const motifs = (...texts: string[]) => ({
  lastCorrespondence: { correspondanceDetail: texts.map((motif) => ({ motif })) },
});
const paid = { codeStatus: 'RE', mobileStatut: '5' } as const;
const rejected = { mobileStatut: '4' } as const;
const asking = { codeStatus: 'CI_C', issuer: 'Lumo' } as const;

test.each<[string, Case, string[], string[]]>([
  [
    'is in progress',
    { sick: 'Mohammed Abdellatif Benabdeljalil', doctor: 'x'.repeat(18) },
    [
      'EN COURSChez nousMohammed Abdellatif Be...Conjoint',
      `Médecin${'x'.repeat(17)}...Consultation03/02/2026`,
      'Nature du soinOPTIQUEFrais engagés1500 DH',
    ],
    ['05/02/2026', 'E-document'],
  ],
  [
    'was paid by transfer',
    { ...paid, paimentType: 'Virement', beneficiary: 'Assuré', countdown: 0, rib: '0127' },
    [
      'TRAITÉVirement en cours d’exécution05/02/2026',
      'sur votre compte',
      'Montant remboursé0 DHRIB valide0127',
      'Décompte de remboursement',
    ],
    ['Chez nous'],
  ],
  [
    'was paid by cheque',
    { ...paid, paimentType: 'Chèque', beneficiary: 'Client', pathology: 'Angine' },
    ['Réglé par chèque', 'par chèque au nom de votre employeur', 'PathologieAngine'],
    ['RIB valide', 'Nature du soin'],
  ],
  ['was paid, nobody knows how', paid, ['TRAITÉ05/02/2026'], ['chèque', 'virement', 'RIB']],
  [
    'is paid but stands among those in progress',
    { ...paid, mobileStatut: '1', paimentType: 'Virement', beneficiary: 'Assuré' },
    ['EN COURS05/02/2026', 'effectivement viré'],
    ['en cours d’exécution'],
  ],
  [
    'was refused by the insurer',
    { ...rejected, codeStatus: 'RJ_C', detail: motifs('Trop tard.', 'Et encore') },
    ['REJETÉ05/02/2026', 'motif suivant:!Trop tard.Dossier', 'Lettre de rejet'],
    ['Chez nous', 'Et encore'],
  ],
  ['was refused without a word', { ...rejected, codeStatus: 'RJ_C' }, ['Lettre de rejet'], ['!']],
  [
    'was refused by the employer',
    { ...rejected, codeStatus: 'RJ_E' },
    ["!Votre dossier n'a pas été validé par votre employeur."],
    ['E-document'],
  ],
  [
    'lacks documents',
    { ...asking, detail: motifs('Ordonnance', 'Facture') },
    ['Chez nous05/02/2026', `OrdonnanceFacture${join}`],
    ['E-document'],
  ],
  ['lacks documents that nobody asked for', { codeStatus: 'CI_M' }, ['ci-après'], [join]],
  ['takes no documents here', { ...asking, detail: { amcUpload: false } }, ['ci-après'], [join]],
  [
    'brings a visit to the adviser',
    { codeStatus: 'CV', detail: { counterVisitType: 'CV_OFFICE' } },
    ['au cabinet', 'dans les 20 jours', 'Convocation de la contre-visite'],
    [],
  ],
  [
    'brings a visit of the adviser',
    {
      codeStatus: 'CV',
      detail: { counterVisitType: 'CV_HOME', lastCorrespondence: { doctor: 'Mernissi' } },
    },
    ['à domicile', 'DR Mernissi'],
    ['20 jours', 'E-document'],
  ],
])('a claim that %s', (_, change, shown, hidden) => {
  show(change);
  for (const part of shown) expect(text()).toContain(part);
  for (const part of hidden) expect(text()).not.toContain(part);
});

test('a closed card keeps its head; one that can be corrected never closes', () => {
  show({ sick: 'Nadia Alaoui' });
  fireEvent.click(screen.getByRole('button', { name: 'Statut' }));
  expect(text()).toBe('EN COURSChez nousNadia AlaouiConjoint');

  show({ detail: { amcEdit: true } });
  expect(screen.getByRole('button', { name: 'Modifier' })).toBeTruthy();
  expect(screen.getAllByRole('button', { name: 'Statut' })).toHaveLength(1);
});

test('what is paid of each service is shown as it came; before, only its fees', () => {
  const fileDetails = [{ serviceName: 'Monture', costsIncurred: 900.5, refundBasis: null }];
  const consumptions = (codeStatus: 'CH' | 'RE') => {
    const sicknessFile = { ...claim, codeStatus, countdown: 0 };
    const detail = { sicknessFile, amcEdit: false, amcUpload: false, fileDetails };
    const { unmount } = render(<ConsumptionsView detail={detail} />);
    const shown = text();
    unmount();
    return shown;
  };
  expect(consumptions('RE')).toContain(
    'Monture900.5 DHFrais engagé-Montant retenue-Base remboursement-Remb. régime de base-Remb. LUMO',
  );
  expect(consumptions('RE')).toContain('1500 DHTotal frais engagés0Total remboursement');
  expect(consumptions('CH')).toContain(
    'Monture900.5 DHFrais engagéTotal1500 DHTotal frais engagés',
  );
  expect(consumptions('CH')).not.toContain('remboursement');
});
