/*
 * Checks the words and colours that the three status helpers give for claims, prior approvals and
 * the statuses of AmcStatusMapping. The expected values are the French texts themselves, so these
 * tests cover the status tables and the translations together. Unknown codes get a test of their
 * own, because each helper has its own fallback.
 */
import { color } from '../../core/theme/color';
import * as AmcStatusMapping from './AmcStatusMapping';
import * as folderStatusHelpers from './folderStatusHelpers';
import * as pecStatusHelpers from './pecStatusHelpers';

/**
 * Strings that the tables do not hold, next to the empty and absent values that the helpers
 * accept.
 */
const unknown = ['11', '', 'ea', null, undefined];

test('a claim says how it was paid only once it is, and only when that is known', () => {
  const description = (...status: [string, string, string?]) =>
    folderStatusHelpers.statusAndCodeToNameMapping(...status).mobileStatusDesc;
  // The lower-case spelling is accepted too.
  expect(description('5', 'RE', 'virement')).toBe('Virement en cours d’exécution');
  expect(description('5', 'RE', 'Chèque')).toBe('Réglé par chèque');
  for (const type of ['V', 'Espèces', undefined])
    expect(description('5', 'RE', type)).toBe(undefined);
  // The type of payment is a known one here, so it is the code, not RE, that silences the
  // description.
  expect(description('5', 'CH', 'Virement')).toBe(undefined);

  expect(AmcStatusMapping.mobileStatusCodeToDescMapping('5', 'VI')).toBe(
    'Virement en cours d’exécution',
  );
  expect(AmcStatusMapping.mobileStatusCodeToDescMapping('1', 'VI')).toBe(undefined);
});

test('codes that nobody knows have a name where one is always drawn, and no text elsewhere', () => {
  for (const code of unknown) {
    expect(folderStatusHelpers.colorStatus(code)).toBe(color.flushOrange);
    expect(folderStatusHelpers.mobileStatusCodeToNameMapping(code)).toBe('En cours');
    // toEqual takes a property that is undefined as absent, so the three undefined texts match an
    // empty object.
    expect(folderStatusHelpers.statusAndCodeToNameMapping(code, code)).toEqual({});
    // A known group with an unknown code still has the name of the group.
    expect(folderStatusHelpers.statusAndCodeToNameMapping('1', code)).toEqual({
      mobileStatusName: 'En cours',
    });

    expect(pecStatusHelpers.mobileStatusMapping(code)).toBe('1');
    expect(pecStatusHelpers.colorStatus(code)).toBe(color.flushOrange);
    // The fallbacks differ: an unknown code maps to group '1', in progress, but the same value
    // given directly as a group is named "Rejetée". Callers must therefore map a code before they
    // ask for its name.
    expect(pecStatusHelpers.mobileStatusCodeToNameMapping(code)).toBe('Rejetée');
    expect(pecStatusHelpers.pecDescription(code)).toBe(undefined);

    expect(AmcStatusMapping.colorStatus(code)).toBe(color.flushOrange);
    expect(AmcStatusMapping.mobileStatusCodeToNameMapping(code, true)).toBe('Tous');
    expect(AmcStatusMapping.mobileStatusToInfoText(code)).toBe(undefined);
    expect(AmcStatusMapping.devisMobileStatusToInfoText(code)).toBe(undefined);
  }
});

test('a prior approval refused by the employer reads as rejected, not as cancelled', () => {
  // The name and the colour are looked up by group, so the code '3' goes through the mapping
  // first.
  const group = pecStatusHelpers.mobileStatusMapping('3');
  expect(pecStatusHelpers.mobileStatusCodeToNameMapping(group)).toBe('Rejetée');
  expect(pecStatusHelpers.colorStatus(group)).toBe(color.carnation);
});

test('many claims are named in the plural, where there is one', () => {
  const names = (isPlural: boolean) =>
    ['0', '6', '1', '5', '4', '2'].map((status) =>
      AmcStatusMapping.mobileStatusCodeToNameMapping(status, isPlural),
    );
  expect(names(false)).toEqual(['Tous', 'Déposé', 'En cours', 'Traité', 'Rejeté', 'Accordé']);
  // "Tous" and "En cours" read the same in both lists, and "Accordé" keeps its singular.
  expect(names(true)).toEqual(['Tous', 'Déposés', 'En cours', 'Traités', 'Rejetés', 'Accordé']);
});
