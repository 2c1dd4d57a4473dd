/*
 * Checks how the motif is put together, and that a cancellation can go on only with a motif and
 * both conditions.
 */
import { type CancelForm, canProgress, conditions, emptyForm, motifOf } from './cancelRules';

test.each<[string, boolean, Partial<CancelForm>]>([
  ['Mauvais documents', true, { choosedMotif: 'cancel_pec_motifs_2' }],
  [
    'Mauvais documents  les  siens ',
    true,
    { choosedMotif: 'cancel_pec_motifs_2', othersInput: ' les  siens ' },
  ],
  [' ', true, { othersInput: ' ' }],
  ['', false, {}],
])('"%s" is a motif: %s', (motif, isEnough, typed) => {
  // Spaces are kept as typed: "Mauvais documents", the joining space and " les  siens " give two
  // spaces before "les".
  const form = { ...emptyForm, ...typed };
  expect(motifOf(form)).toBe(motif);
  expect(canProgress({ ...form, accepted: conditions })).toBe(isEnough);
  // One condition alone is refused, even with a motif.
  for (const condition of conditions)
    expect(canProgress({ ...form, accepted: [condition] })).toBe(false);
});
