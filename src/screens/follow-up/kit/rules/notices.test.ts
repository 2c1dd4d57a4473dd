/*
 * Checks the texts about counter-visits and reimbursements by a piece of the French wording, so a
 * change of the translations can fail these tests, too.
 */
import { counterVisitDescriptions, counterVisitName } from './counterVisit';
import { reimbursedDescriptions } from './reimbursed';

// Codes must match exactly: "cv_office" in small letters isn't found and gets the texts of a visit
// on file, just as a missing type does.
test.each([
  ['CV_HOME', 'à domicile', 'DR Mernissi</bold>'],
  ['CV_HOSPITAL', 'en clinique', 'DR Mernissi</bold>'],
  ['CV_OFFICE', 'au cabinet', 'indiqué ci-dessous'],
  ['CV_FOLDER', 'sur dossier', 'votre présence physique'],
  ['cv_office', 'sur dossier', 'votre présence physique'],
  [undefined, 'sur dossier', 'votre présence physique'],
])('a counter-visit %s is %s', (type, title, description) => {
  expect(counterVisitName(type)).toContain(title);
  expect(counterVisitDescriptions(type, 'Mernissi')).toContain(description);
});

// Here small and capital letters count the same. "VI" is enough for a transfer, but "V" falls to
// the cheque, and a payee such as "Cabinet" to the intermediary.
test.each([
  ['Virement', 'Assuré', 'sur votre compte'],
  ['virement', 'CLIENT', 'sur le compte de votre employeur'],
  ['VI', '', 'sur le compte de votre intermédiaire'],
  ['Chèque', 'assuré', 'Votre chèque de remboursement'],
  ['V', 'Client', 'par chèque au nom de votre employeur'],
  ['', 'Cabinet', 'par chèque au nom de votre intermédiaire'],
])('the money of "%s" to "%s" comes %s', (payment, payee, text) => {
  expect(reimbursedDescriptions(payment, payee)).toContain(text);
});

test('nothing is promised while it is not known how or to whom', () => {
  expect(reimbursedDescriptions(null, 'Assuré')).toBe(undefined);
  expect(reimbursedDescriptions('Virement', undefined)).toBe(undefined);
});
