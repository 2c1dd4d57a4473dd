/*
 * Pins down which typed values the sign-up accepts and how they become the identity that is sent.
 * The first test runs the rules through a real `useForm`, because the faults live in its state;
 * the second calls the plain `identityOf`.
 */
import { act, renderHook } from '@testing-library/react';
import { useForm } from '../../../core/forms/useForm';
import { accountRules, emptyForm, identityOf, identityRules, type SignUpForm } from './signUpRules';

/**
 * Fills an empty form with `typed`, runs the rules and returns the faults alone, so `{}` means
 * that the rules passed.
 */
const faultsOf = (rules: typeof accountRules, typed: Partial<SignUpForm>) => {
  const { result } = renderHook(() => useForm({ ...emptyForm, ...typed }));
  // `passes` writes state, so `act` has to finish before `inputError` is read.
  act(() => void result.current.passes(rules));
  const faults = Object.entries(result.current.inputError).filter(([, fault]) => fault !== null);
  return Object.fromEntries(faults);
};

const missing = 'Ce champ est obligatoire';

test('what has to be typed before the servers are asked', () => {
  const contact = { phoneNumber: '0611111111', newCin: 'AB1' };
  expect(faultsOf(accountRules, contact)).toEqual({});
  // The e-mail is optional: null and '' both pass, but the lone space below does not.
  expect(faultsOf(accountRules, { ...contact, email: '' })).toEqual({});
  // Ten digits are not enough: '0511111111' is refused, and a blank `newCin` counts as missing.
  expect(faultsOf(accountRules, { phoneNumber: '0511111111', newCin: ' ', email: ' ' })).toEqual({
    phoneNumber: 'Veuillez renseigner votre numéro de téléphone sur 10 chiffres',
    newCin: missing,
    email: 'Veuillez renseigner une adresse e-mail valide',
  });

  expect(faultsOf(identityRules('cin'), { cin: 'AB1', birthDateValue: '31-02-1990' })).toEqual({});
  // `cin` is filled but does not help, since these rules look at the number field.
  expect(faultsOf(identityRules('affilaitionValueOrMatriculeValue'), { cin: 'AB1' })).toEqual({
    affilaitionValueOrMatriculeValue: missing,
    birthDateValue: missing,
  });
});

test('a person is recognised by one number', () => {
  const number = { affilaitionValueOrMatriculeValue: '2001' };
  const nobody = { cardId: null, hrNumber: null, insuredNumber: null, birthdate: '' };
  const sent = (typed: Partial<SignUpForm>) => identityOf({ ...emptyForm, ...typed });
  // With the flag at its default false, '2001' goes out as `insuredNumber`; the next line flips
  // the flag and it moves to `hrNumber`.
  expect(sent(number)).toEqual({ ...nobody, insuredNumber: '2001' });
  expect(sent({ ...number, isMatriculeSelected: true })).toEqual({ ...nobody, hrNumber: '2001' });
  expect(sent({ cin: 'ab2001' })).toEqual({ ...nobody, cardId: 'AB2001' });
  // Emptied text fields of the two identifiers become null, not ''.
  expect(sent({ cin: '', affilaitionValueOrMatriculeValue: '' })).toEqual(nobody);
});
