/*
 * Renders DetailsCard and ConsumptionsView from plain claims and checks the texts that a member
 * reads. One base claim, in progress, is varied by each row of the first table, so a row names
 * just what sets its case apart. Values are matched with their labels, and longer sentences are
 * looked for in, or kept out of, the text of the whole page. Two further tests cover folding and
 * the amounts of each service.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { textsOf, valuesLike } from '../../../../tools/jest/shown';
import {
  type AmcFileDetail,
  type AmcSicknessFile,
  complementaryClaimDetail,
} from '../../../core/server/records/complementaryClaims';
import { ConsumptionsView } from './ConsumptionsView';
import { DetailsCard } from './DetailsCard';
import { editOf } from './edit/amcEdit';
import type { Correction } from './edit/useAmcEdit';

/**
 * Its three dates differ on purpose of the checks: 05/02/2026 on the page can come from
 * treatmentDate only, 03/02/2026 from consultationDate only. The code status ET is not among the
 * dated ones, so the strip shows no date unless a case changes it.
 */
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

/**
 * Fields of the claim stand at the top level; what belongs to the detail around it goes under
 * detail, which show spreads last and so may replace any default.
 */
type Case = Partial<AmcSicknessFile> & { detail?: Partial<AmcFileDetail> };

/**
 * Merges the change into the base claim first, since the correction must be built from the same
 * file that the card shows. The correction holds just what is read while nothing is being edited,
 * hence the cast.
 */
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

/**
 * A function, because the body has to be read after each render and not once when the module
 * loads.
 */
const text = () => document.body.textContent;
const join = 'Joindre les documents manquants';
/**
 * The insurer's reasons in the shape in which the last correspondence brings them. A refusal shows
 * the first alone, while a request for documents shows them all.
 */
const motifs = (...texts: string[]) => ({
  lastCorrespondence: { correspondanceDetail: texts.map((motif) => ({ motif })) },
});
/**
 * The code status decides that it is paid; the mobile status decides the name on the strip. A
 * later row sets the latter back to 1 and gets EN COURS, with the date but without the line about
 * the transfer.
 */
const paid = { codeStatus: 'RE', mobileStatut: '5' } as const;
const rejected = { mobileStatut: '4' } as const;
/**
 * The issuer is needed too: without one, takesDocuments is false and the button to add documents
 * stays away, as in the row with CI_M.
 */
const asking = { codeStatus: 'CI_C', issuer: 'Lumo' } as const;

// Columns: the end of the test's name, the change, values by label, texts that must appear, texts
// that must not. The first row also pins the shortening: a patient's name keeps 22 characters
// before the dots, and a doctor of 18 letters keeps 17.
test.each<[string, Case, values: Record<string, string>, shown: string[], hidden: string[]]>([
  [
    'is in progress',
    { sick: 'Mohammed Abdellatif Benabdeljalil', doctor: 'x'.repeat(18) },
    {
      'EN COURS': 'Chez nous',
      'Mohammed Abdellatif Be...': 'Conjoint',
      Médecin: `${'x'.repeat(17)}...`,
      Consultation: '03/02/2026',
      'Nature du soin': 'OPTIQUE',
      'Frais engagés': '1500 DH',
    },
    [],
    ['05/02/2026', 'E-document'],
  ],
  [
    'was paid by transfer',
    { ...paid, paimentType: 'Virement', beneficiary: 'Assuré', countdown: 0, rib: '0127' },
    {
      TRAITÉ: 'Virement en cours d’exécution 05/02/2026',
      'Montant remboursé': '0 DH',
      'RIB valide': '0127',
      'E-document': 'Décompte de remboursement',
    },
    ['sur votre compte'],
    ['Chez nous'],
  ],
  [
    'was paid by cheque',
    { ...paid, paimentType: 'Chèque', beneficiary: 'Client', pathology: 'Angine' },
    { TRAITÉ: 'Réglé par chèque 05/02/2026', Pathologie: 'Angine' },
    ['par chèque au nom de votre employeur'],
    ['RIB valide', 'Nature du soin'],
  ],
  ['was paid, nobody knows how', paid, { TRAITÉ: '05/02/2026' }, [], ['chèque', 'virement', 'RIB']],
  [
    'is paid but stands among those in progress',
    { ...paid, mobileStatut: '1', paimentType: 'Virement', beneficiary: 'Assuré' },
    { 'EN COURS': '05/02/2026' },
    ['effectivement viré'],
    ['en cours d’exécution'],
  ],
  [
    'was refused by the insurer',
    { ...rejected, codeStatus: 'RJ_C', detail: motifs('Trop tard.', 'Et encore') },
    { REJETÉ: '05/02/2026', 'E-document': 'Lettre de rejet' },
    ['motif suivant:', '!', 'Trop tard.'],
    ['Chez nous', 'Et encore'],
  ],
  [
    'was refused without a word',
    { ...rejected, codeStatus: 'RJ_C' },
    { 'E-document': 'Lettre de rejet' },
    [],
    ['!'],
  ],
  [
    'was refused by the employer',
    { ...rejected, codeStatus: 'RJ_E' },
    {},
    ['!', "Votre dossier n'a pas été validé par votre employeur."],
    ['E-document'],
  ],
  [
    'lacks documents',
    { ...asking, detail: motifs('Ordonnance', 'Facture') },
    { 'EN COURS': 'Chez nous 05/02/2026' },
    ['Ordonnance', 'Facture', join],
    ['E-document'],
  ],
  ['lacks documents that nobody asked for', { codeStatus: 'CI_M' }, {}, ['ci-après'], [join]],
  [
    'takes no documents here',
    { ...asking, detail: { amcUpload: false } },
    {},
    ['ci-après'],
    [join],
  ],
  [
    'brings a visit to the adviser',
    { codeStatus: 'CV', detail: { counterVisitType: 'CV_OFFICE' } },
    { 'E-document': 'Convocation de la contre-visite' },
    ['au cabinet', 'dans les 20 jours'],
    [],
  ],
  [
    'brings a visit of the adviser',
    {
      codeStatus: 'CV',
      detail: { counterVisitType: 'CV_HOME', lastCorrespondence: { doctor: 'Mernissi' } },
    },
    {},
    ['à domicile', 'DR Mernissi'],
    ['20 jours', 'E-document'],
  ],
])('a claim that %s', (_, change, values, shown, hidden) => {
  show(change);
  expect(valuesLike(values)).toEqual(values);
  for (const part of shown) expect(text()).toContain(part);
  // Searches the whole page, so a text fails the case wherever it turns up, not just under its
  // usual label.
  for (const part of hidden) expect(text()).not.toContain(part);
});

test('a closed card keeps its head; one that can be corrected never closes', () => {
  show({ sick: 'Nadia Alaoui' });
  fireEvent.click(screen.getByRole('button', { name: 'Statut' }));
  // The list is exact: status, its line, patient and rank are all that is left once the card is
  // closed.
  expect(textsOf(document.body)).toEqual(['EN COURS', 'Chez nous', 'Nadia Alaoui', 'Conjoint']);

  // The first card is still in the document, as cleanup runs between tests and not between
  // renders. The single Statut button counted below is therefore the first card's, which proves
  // that the second one has none.
  show({ detail: { amcEdit: true } });
  expect(screen.getByRole('button', { name: 'Modifier' })).toBeTruthy();
  expect(screen.getAllByRole('button', { name: 'Statut' })).toHaveLength(1);
});

test.each<['CH' | 'RE', string[]]>([
  [
    'RE',
    [
      ...['Monture', '900.5 DH', 'Frais engagé', 'Montant retenue'],
      ...['-', 'Base remboursement', '-', 'Remb. régime de base', 'Remb. LUMO'],
      ...['Total', '1500 DH', 'Total frais engagés', '0', 'Total remboursement'],
    ],
  ],
  ['CH', ['Monture', '900.5 DH', 'Frais engagé', 'Total', '1500 DH', 'Total frais engagés']],
])(
  'what is paid of each service is shown as it came; before, only its fees: %s',
  (codeStatus, texts) => {
    // Three kinds of empty amount: null and an empty string come out as a dash, while
    // amountNotRefunded and the line's countdown, which are left out, show a label without a
    // value. The claim's countdown of 0 is shown as 0, not dropped.
    const amounts = { costsIncurred: 900.5, refundBasis: null, amountAlereadyRefunded: '' };
    // Goes through complementaryClaimDetail, unlike the details in show, so the test also covers
    // how that function passes empty amounts on.
    const detail = complementaryClaimDetail(claim.declarationNumber)({
      sicknessFile: { ...claim, codeStatus, countdown: 0 },
      fileDetails: [{ serviceName: 'Monture', ...amounts }],
    });
    render(<ConsumptionsView detail={detail} />);
    expect(textsOf(document.body)).toEqual(['Prestations consommées', ...texts]);
  },
);
