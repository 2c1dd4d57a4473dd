/*
 * Checks which letter a request offers and how its documents are grouped. Letters are compared by
 * their translated name and their analytics event, groups by their label and the numbers of their
 * documents.
 */
import { translate } from '../../../core/i18n/translate';
import type { PecDetail } from '../../../core/server/records/pec';
import { documentGroups, letterOf } from './pecRules';

// Status 8 offers its letter only with an office visit, and an office visit under status 7 offers
// none: both fields have to fit.
test.each([
  ['5', null, 'Lettre d’accord', 'lettre_accord_PEC'],
  ['6', null, 'Lettre de rejet', 'lettre_rejet'],
  ['8', 'CV_OFFICE', 'Convocation', 'lettre_CV'],
  ['8', 'CV_HOME', '', ''],
  ['8', null, '', ''],
  ['3', null, '', ''],
  ['7', 'CV_OFFICE', '', ''],
] as const)('a request %s %s has the letter "%s"', (etatPec, counterVisitType, name, event) => {
  // The cast is enough because `letterOf` reads only these two fields.
  const letter = letterOf({ etatPec, lastCorrespondence: { counterVisitType } } as PecDetail);
  expect(letter ? [translate(letter.name), letter.event] : ['', '']).toEqual([name, event]);
});

test('a document of an unknown kind is among the others, which show only when there are some', () => {
  // The index becomes the document number, so the expected numbers are positions in this list.
  const labels = ['Devis', 'devis', null, 'CIN Assuré', 'Devis', undefined, 'Autres'];
  const documents = labels.map((libelle, id) => ({ libelle, numeroDocument: id, nomDocument: '' }));
  const shown = (all?: typeof documents | null) =>
    documentGroups(all).map((group) => [
      group.label,
      ...group.documents.map(({ numeroDocument }) => numeroDocument),
    ]);
  // Matching is exact: "devis" in small letters, number 1, falls among the others, as do null,
  // undefined and "Autres" itself. The known groups keep a fixed order, whatever the order of the
  // input.
  expect(shown(documents)).toEqual([
    ['Prescription Médicale'],
    ['CIN Assuré', 3],
    ['Devis', 0, 4],
    ['Autres', 1, 2, 5, 6],
  ]);
  for (const none of [[], null, undefined]) {
    expect(shown(none)).toEqual([['Prescription Médicale'], ['CIN Assuré'], ['Devis']]);
  }
});
