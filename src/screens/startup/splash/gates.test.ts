/*
 * Checks the two functions that decide whether a member is stopped at the start: one reads the
 * content server's entries, the other the remote configuration. Both are called with plain values
 * and a fixed clock, and null stands for free passage.
 */
import { maintenanceGate, remoteGate } from './gates';

const now = Date.parse('2026-03-10T12:00:00Z');
// The end of a maintenance is compared with the current time, so the clock is held at noon.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(now));

/**
 * By default an entry closes the app with no known end; each case overrides only what it is about.
 */
const entry = (attributes: object, appName = 'ZaziDoriv') => ({
  id: 1,
  attributes: { appName, maintenanceGlobale: true, endTimer: null, countDown: true, ...attributes },
});

const later = '2026-03-10T13:00:00.000Z';
const earlier = '2026-03-10T11:00:00.000Z';
/**
 * `endTimer` is in seconds, as the gate gives it: one hour after `now` is `now / 1000 + 3600`.
 */
const closed = (endTimer: number | null, countDown = true) => ({
  maintenanceMode: true,
  endTimer,
  countDown,
});

// A missing or unreadable end lets the member pass, while null or `'0'` closes the app without a
// known end. With two entries of the same name the first decides: its end has passed, so the
// second, which would close the app, is not looked at.
test.each<[string, object[], object | null]>([
  ['an empty list', [], null],
  ['the entry of another app', [entry({}, 'Espace courtiers')], null],
  ['an entry that is off', [entry({ maintenanceGlobale: false })], null],
  ['only the first of two entries', [entry({ endTimer: earlier }), entry({})], null],
  ['an end that has passed', [entry({ endTimer: earlier })], null],
  ['no word of an end', [entry({ endTimer: undefined })], null],
  ['an unreadable end', [entry({ endTimer: 'demain' })], null],
  ['an end to come', [entry({ endTimer: later })], closed(now / 1000 + 3600)],
  [
    'an end that is not counted down to',
    [entry({ endTimer: later, countDown: false })],
    closed(now / 1000 + 3600, false),
  ],
  ['no known end', [entry({})], closed(null)],
  ['no known end, written as 0', [entry({ endTimer: '0' })], closed(null)],
])('maintenance: %s', (_, entries, gate) => {
  expect(maintenanceGate(entries as Parameters<typeof maintenanceGate>[0])).toEqual(gate);
});

/**
 * The installed version that the cases below are compared with.
 */
const android = { system: 'android', appVersion: '1.0.0' } as const;
const offer = { showUpdateAlert: true, updateRequired: false, storeUrl: 'market://app' };
const newer = {
  androidCurrentVersion: '1.1.0',
  androidShowUpdateAlert: 'true',
  forceUpdatePlayStoreUrl: 'market://app',
};

// Versions are compared as text, so `1.0` differs from `1.0.0` and is offered. Flags count only as
// the exact text `true`. Maintenance is looked at first, which is why its gate carries nothing of
// the update.
test.each([
  ['the current version', { ...newer, androidCurrentVersion: '1.0.0' }, null],
  ['another version', newer, offer],
  ['the same version written otherwise', { ...newer, androidCurrentVersion: '1.0' }, offer],
  ['a quiet release', { ...newer, androidShowUpdateAlert: 'TRUE' }, null],
  [
    'a required update',
    { ...newer, androidUpdateRequired: 'true' },
    { ...offer, updateRequired: true },
  ],
  [
    'maintenance before updates',
    { ...newer, androidMaintenance: 'true' },
    { showMaintenaceAlert: true },
  ],
  ['maintenance of the other system', { iosMaintenance: 'true' }, null],
])('remote configuration: %s', (_, values, gate) => {
  expect(remoteGate(values, android)).toEqual(gate);
});

test('an iPhone has settings of its own', () => {
  // The Android values would offer 1.1.0, but the iOS version equals the installed 1.0.0; a null
  // gate shows that the Android keys were not read.
  const values = { ...newer, iosCurrentVersion: '1.0.0', iosShowUpdateAlert: 'true' };
  expect(remoteGate(values, { ...android, system: 'ios' })).toBeNull();
  expect(remoteGate({ iosMaintenance: 'true' }, { ...android, system: 'ios' })).not.toBeNull();
});
