/*
 * Checks when a feature counts as under maintenance and which end and countdown are told for it.
 * The tests share one singleton: the first fills it through the API call, the others put entries
 * straight into `maintenanceData`. Asking about a feature copies its entry into the helper, so the
 * getters are read after the question.
 */
import { waitFor } from '@testing-library/react';
import type { ModuleMaintenanceEntry } from '../server/records/content';
import { MaintenanceHelper } from './MaintenanceHelper';
import { maintenanceModuleNames } from './maintenanceModuleNames';

const helper = MaintenanceHelper.getInstance();
const { devis, faq } = maintenanceModuleNames;

const entry = (attributes: Partial<ModuleMaintenanceEntry['attributes']>) => ({
  id: 1,
  attributes: {
    moduleName: devis,
    maintenanceMode: true,
    endTimer: null,
    countDown: true,
    ...attributes,
  },
});

const fromNow = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

test('the content server knows every feature by its name', async () => {
  // Starting from null lets `waitFor` notice the answer, which the API call itself does not hand
  // back.
  helper.maintenanceData = null;
  expect(helper.isMaintenanceActivated(devis)).toBe(false);
  helper.getMaintenanceApi();
  await waitFor(() => expect(helper.maintenanceData).not.toBeNull());
  // Collects the names without an entry, so that a failure lists them.
  const unknown = Object.values(maintenanceModuleNames).filter(
    (name) => !helper.getModuleData(name),
  );
  expect(unknown).toEqual([]);
});

// An end of null or '0' keeps the maintenance on; a missing or unreadable one does not. In the
// last row the first matching entry decides, so the active one behind it is not reached.
test.each([
  ['without a known end', [entry({})], true],
  ['without a known end, written as 0', [entry({ endTimer: '0' })], true],
  ['that says nothing of an end', [entry({ endTimer: undefined })], false],
  ['with an end ahead', [entry({ endTimer: fromNow(60) })], true],
  ['that is over', [entry({ endTimer: fromNow(-1) })], false],
  ['with an end that is no date', [entry({ endTimer: 'bientôt' })], false],
  ['that is switched off', [entry({ maintenanceMode: false })], false],
  ['of something else', [entry({ moduleName: faq })], false],
  ['that an earlier entry switches off', [entry({ maintenanceMode: false }), entry({})], false],
])('a maintenance %s', (_, entries, activated) => {
  helper.maintenanceData = entries;
  expect(helper.isMaintenanceActivated(devis)).toBe(activated);
});

test('tells the end and the countdown of the feature that was asked for last', () => {
  helper.maintenanceData = [
    entry({ endTimer: '2026-03-01T00:00:10.500Z', countDown: false }),
    entry({ moduleName: faq }),
  ];
  helper.isMaintenanceActivated(devis);
  // The half second is kept: the getter does not round.
  expect([helper.getEndTimer(), helper.getCountDown()]).toEqual([1772323210.5, false]);
  helper.isMaintenanceActivated(faq);
  expect([helper.getEndTimer(), helper.getCountDown()]).toEqual([null, true]);
});
