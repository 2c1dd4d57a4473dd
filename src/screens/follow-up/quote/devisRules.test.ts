/*
 * Checks statusEvent and letterOf against a table of status codes, then the one case where the
 * kind of counter-visit changes the outcome.
 */
import { translate } from '../../../core/i18n/translate';
import type { FolderStatusCode } from '../../../core/server/records/folders';
import type { DevisDetails } from '../../../core/server/records/quotes';
import { letterOf, statusEvent } from './devisRules';

// The last two columns are the translated name of the letter and its event; two empty strings mean
// that the status brings no letter.
test.each<[FolderStatusCode, event: string, letter: string, letterEvent: string]>([
  ['ET', 'detail_devis_non_approuve', '', ''],
  ['DR', 'detail_devis_approuve', '', ''],
  ['RJ_C', 'detail_devis_rejete', 'Lettre de rejet', 'lettre_rejet'],
  ['RJ_E', 'detail_devis_rejete', '', ''],
  ['AC', 'detail_devis_accorde', "La lettre d'accord", 'lettre_accord_devis'],
  ['CV', 'detail_devis_CV', 'Lettre de convocation', 'lettre_CV'],
  ['R_CV', 'detail_devis_CV_recu', '', ''],
  ['CI_C', 'detail_devis_CI', "Complément d'information", 'lettre_rejet'],
  ['CI_M', 'detail_devis_CI', "Complément d'information", 'lettre_rejet'],
  ['CR', 'detail_devis_CI_recu', '', ''],
  ['EA', 'detail_devis_accorde', '', ''],
  ['RE', 'detail_devis_accorde', '', ''],
])('a quote %s is counted as "%s" and has the letter "%s"', (codeStatus, event, name, tag) => {
  // The cast lets the record carry just what letterOf reads. CV_OFFICE matters to the CV row,
  // which would have no letter with CV_HOME.
  const detail = { sicknessFile: { codeStatus }, counterVisitType: 'CV_OFFICE' } as DevisDetails;
  const letter = letterOf(detail);
  expect(statusEvent(codeStatus)).toBe(event);
  expect(letter ? [translate(letter.name), letter.event] : ['', '']).toEqual([name, tag]);
});

// The status is the one that has a letter in the table above, so the kind of visit alone makes the
// difference.
test('a counter-visit elsewhere brings no letter', () => {
  const sicknessFile = { codeStatus: 'CV' };
  expect(letterOf({ sicknessFile, counterVisitType: 'CV_HOME' } as DevisDetails)).toBe(undefined);
});
