/*
 * Pins down how tagged texts are split, what a screen reader gets and which blanks become
 * unbreakable, by comparing plain strings and runs.
 */
import { keepMarks, runsOf, spokenText } from './runs';

test('a text is split at whole pairs of tags only', () => {
  // An opening tag without its end, a closing tag alone and a tag with an attribute must come back
  // as written. An empty text gives no run, not an empty one.
  const cases: [string, ReturnType<typeof runsOf>][] = [
    ['Nom <star>*</star>', [{ text: 'Nom ' }, { text: '*', tag: 'star' }]],
    [
      '<b>a</b><b>c</b>',
      [
        { text: 'a', tag: 'b' },
        { text: 'c', tag: 'b' },
      ],
    ],
    ['ligne 1\n<b>ligne\n2</b>', [{ text: 'ligne 1\n' }, { text: 'ligne\n2', tag: 'b' }]],
    ['scan <b>1.pdf', [{ text: 'scan <b>1.pdf' }]],
    ['1 < 2 > 0 </b>', [{ text: '1 < 2 > 0 </b>' }]],
    ['<script src="x">y</script>', [{ text: '<script src="x">y</script>' }]],
    ['', []],
  ];
  for (const [text, runs] of cases) expect(runsOf(text)).toEqual(runs);
});

test('a long text of opening tags takes no time', () => {
  // The first failed search for `</b>` is remembered, so the other 19,999 tags skip theirs;
  // otherwise each would scan the rest of the text.
  const start = performance.now();
  runsOf('<b>'.repeat(20_000));
  expect(performance.now() - start).toBeLessThan(500);
});

test('a screen reader hears a text without its tags and stars', () => {
  expect(spokenText('Nouveau RIB  <star>*</star>')).toBe('Nouveau RIB');
  expect(spokenText('J’accepte <underline>les mentions</underline>.')).toBe(
    'J’accepte les mentions.',
  );
});

test('no mark starts a line', () => {
  expect(keepMarks('Supprimer <b>a b.pdf</b> ? Oui ! Date : 5 ; fin')).toBe(
    'Supprimer <b>a b.pdf</b>\u00A0? Oui\u00A0! Date\u00A0: 5\u00A0; fin',
  );
});
