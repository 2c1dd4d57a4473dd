/*
 * Checks the claim rules on small made-up claims: which letter a status offers, which date it
 * carries, when documents can be sent and which rows the status card gets. One builder fills in
 * the fields a case does not care about, so each case names only what it tests.
 */
import type { DossierMaladie, DossierMaladieDetail } from '../../../core/server/records/claims';
import { createDetailTopCardItems, letterOf, statusDate, takesDocuments } from './claimRules';

/**
 * The fields of claim replace the defaults one by one, while those of rest are set beside
 * dossierMaladie. Without arguments for them, the code is ET and the treatment date 02/01/2026.
 */
const detail = (
  claim: Partial<DossierMaladie>,
  rest?: Partial<DossierMaladieDetail>,
): DossierMaladieDetail => ({
  dossierMaladie: {
    numeroDeclaration: '1',
    statutCode: 'ET',
    statutMobile: '1',
    malade: 'Lina',
    numeroBeneficiaire: 2,
    dateTraitement: '02/01/2026',
    ...claim,
  },
  ...rest,
});

test.each([
  ['RE', undefined, 'remboursed_correspondence_letter_description'],
  ['CI_C', undefined, 'missing_correspondence_letter_description'],
  ['CI_M', undefined, 'missing_correspondence_letter_description'],
  ['RJ_C', undefined, 'rejected_correspondence_letter_description'],
  ['CV', 'CV_OFFICE', 'against_visit_correspondence_letter_description'],
  ['CV', 'CV_HOME', undefined],
  ['R_CV', 'CV_OFFICE', undefined],
  ['RJ', undefined, undefined],
  ['RJ_E', undefined, undefined],
] as const)('a claim %s %s has the letter %s', (statutCode, counterVisitType, name) => {
  const letter = letterOf(detail({ statutCode }, { counterVisitType }));
  // Given a string, toMatch looks for it anywhere in the name, so the table can leave out the
  // start of the keys.
  if (name) expect(letter?.name).toMatch(name);
  else expect(letter).toBe(undefined);
});

test('the date of a status is that of the letter which brought it', () => {
  // The two dates differ on purpose: 05/01/2026 can only come from the letter, 02/01/2026 only
  // from the claim.
  const dateOf = (statutCode: DossierMaladie['statutCode']) =>
    statusDate(
      detail({ statutCode }, { lastCorrespondence: { correspondenceDate: '05/01/2026' } }),
    );
  for (const code of ['CR', 'CV', 'R_CV', 'RJ_C'] as const) expect(dateOf(code)).toBe('05/01/2026');
  for (const code of ['CI_C', 'RE', 'RJ'] as const) expect(dateOf(code)).toBe('02/01/2026');
  // Without a letter, a status dated by letter has no date at all; it does not fall back on the
  // treatment date.
  expect(statusDate(detail({ statutCode: 'CV' }))).toBe(undefined);
});

test('documents are taken only for who asked for them', () => {
  expect(takesDocuments(detail({ statutCode: 'CI_M', emetteur: 'Lumo' }))).toBe(true);
  expect(takesDocuments(detail({ statutCode: 'CI_M', emetteur: '' }))).toBe(false);
  expect(takesDocuments(detail({ statutCode: 'CR', emetteur: 'Lumo' }))).toBe(false);
});

test.each([
  [{ statutMobile: '1', typePaiement: 'Virement' }, 3, undefined],
  [{ statutMobile: '5', typePaiement: 'virement', beneficiaire: 'Assuré' }, 5, 'virement Assuré'],
  [{ statutMobile: '5', typePaiement: 'Chèque', beneficiaire: '' }, 4, 'Chèque'],
  [{ statutMobile: '5' }, 4, ''],
] as const)('%j has %d rows of facts', (claim, count, payment) => {
  const items = createDetailTopCardItems(detail(claim));
  expect(items).toHaveLength(count);
  // Index 3 is the payment row. An unpaid claim stops after three rows, so there the lookup gives
  // undefined.
  expect(items[3]?.[0].text).toBe(payment);
});

test('a paid claim without an amount was paid nothing', () => {
  const facts = createDetailTopCardItems(detail({ statutMobile: '5', decompte: null }));
  expect(facts[3]?.[1]?.text).toBe('0.00 DH');
});
