/*
 * Checks how `requestOf` maps the visitor's form to the request: one full comparison, then
 * variations on the same form.
 */
import { emptyForm, type OfflineForm, requestOf } from './offlineRequest';

/**
 * `childName` is filled although the care is for the member, so the first test also shows that the
 * name is ignored then. The affiliation number keeps its null from `emptyForm`.
 */
const form: OfflineForm = {
  ...emptyForm,
  benifitphoneNumberValue: '0611111111',
  companyValue: 'Société Exemple',
  benifitNameValue: 'Hajar Zniber',
  birthDateValue: '14-03-1984',
  benifitType: 'myself',
  childName: 'Omar Zniber',
  prestationType: 'OPT',
  consultationDate: '02-01-2026',
  engagedFees: '1500.5',
};

test('a request for the member himself, without a number', () => {
  // `toEqual` compares the whole object, so a field added to the request must be added here.
  // Dashes in dates become slashes, and the ids keep their order.
  expect(requestOf(form, [3, 1])).toEqual({
    adherentName: 'Hajar Zniber',
    affiliateNumber: null,
    amount: '1500.5',
    beneficiaryName: 'Hajar Zniber',
    birthDate: '14/03/1984',
    consultationDate: '02/01/2026',
    documentIds: [3, 1],
    employer: 'Société Exemple',
    hrNumber: null,
    phone: '0611111111',
    serviceType: 'OPT',
  });
});

// Each row lays its changes over `form`. An empty number counts as none, and "12" lands in one of
// the two number fields while the other stays null.
test.each<[Partial<OfflineForm>, Partial<ReturnType<typeof requestOf>>]>([
  [{ benifitType: 'conjoint' }, { beneficiaryName: 'Omar Zniber', adherentName: 'Hajar Zniber' }],
  [{ affiliationOrMatriculeValue: '' }, { hrNumber: null, affiliateNumber: null }],
  [{ affiliationOrMatriculeValue: '12' }, { hrNumber: '12', affiliateNumber: null }],
  [
    { affiliationOrMatriculeValue: '12', isAffiliationSelected: true },
    { hrNumber: null, affiliateNumber: '12' },
  ],
])('%j', (changes, expected) => {
  expect(requestOf({ ...form, ...changes }, [])).toMatchObject(expected);
});
