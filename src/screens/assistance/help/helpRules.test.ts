/*
 * Checks how `requestOf` chooses the phone, the address and `contactBy` from the form and the
 * member's record.
 */
import type { HelpRequest } from '../../../core/server/records/assistance';
import type { Adherent } from '../../../core/server/records/member';
import { emptyForm, type HelpForm, requestOf } from './helpRules';

const salma = { phone: '0600000001', email: 'salma@exemple.ma' } as Adherent;
/**
 * What is sent when neither number nor address was entered for this request.
 */
const own = { phone: salma.phone, email: salma.email, newEmail: false };

// `newEmail` is true only if the request has an address and the record none; replacing one leaves
// it false.
test.each<[string, Partial<HelpForm>, Adherent['email'], Partial<HelpRequest>]>([
  ['as his record says', { isPhoneSelected: true }, salma.email, { ...own, contactBy: 'PHONE' }],
  [
    'in both ways',
    { isPhoneSelected: true, isMailSelected: true },
    salma.email,
    { ...own, contactBy: 'BOTH' },
  ],
  [
    'at another address',
    { isMailSelected: true, mail: 'autre@exemple.ma ' },
    salma.email,
    { ...own, email: 'autre@exemple.ma ', contactBy: 'EMAIL' },
  ],
  [
    'at his first address',
    { isMailSelected: true, mail: 'autre@exemple.ma' },
    '',
    { ...own, email: 'autre@exemple.ma', newEmail: true, contactBy: 'EMAIL' },
  ],
  [
    'without an address',
    { isPhoneSelected: true, phoneNumber: '0700000000' },
    null,
    { phone: '0700000000', email: null, newEmail: false, contactBy: 'PHONE' },
  ],
])('a member is reached %s', (_, typed, email, expected) => {
  // `toMatchObject` compares just the listed fields, so `salma` can do without a contract number
  // or name.
  expect(requestOf({ ...emptyForm, ...typed }, { ...salma, email })).toMatchObject(expected);
});
