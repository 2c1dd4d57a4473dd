/*
 * Checks when a booking form counts as filled in, with cases made from a complete form or from the
 * untouched one.
 */
import { type BookingForm, emptyForm, statesNotEmpty } from './bookingRules';

/**
 * `comment` stays null on purpose: the first case shows that a form without one is still ready.
 */
const filled: BookingForm = {
  fullName: 'Salma Bennani',
  phoneNumber: '0600000001',
  selectedReason: 'Consultation',
  comment: null,
  acceptedLegalNotice: true,
};

test.each<[string, BookingForm, boolean]>([
  ['nothing is missing', filled, true],
  ['nothing was touched', emptyForm, false],
  ['the name was taken out', { ...filled, fullName: null }, false],
  ['the number was taken out, which shows when it is sent', { ...filled, phoneNumber: '' }, true],
  ['the legal notice is not accepted', { ...filled, acceptedLegalNotice: false }, false],
])('when %s', (_, form, isReady) => {
  expect(statesNotEmpty(form)).toBe(isReady);
});
