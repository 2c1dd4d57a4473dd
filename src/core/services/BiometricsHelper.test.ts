/*
 * Takes the one shared `BiometricsHelper` through logins, departures and changes of member on the
 * same phone, with a mocked sensor. `enter` and `leave` write and delete what a login stores,
 * `start` runs the background refresh, and `savedLogin` reads back what was kept. The helper's
 * fields and the storage outlive a test, so both are reset before the next one.
 */
import { biometrics } from '../../platform/biometrics';
import { fromBase64 } from '../server/encoding';
import { StorageKeys } from '../storage/StorageKeys';
import { deleteItemsFor, saveItem, valueForKey } from '../storage/storage';
import { BiometricsHelper, type LoginCredentials } from './BiometricsHelper';

jest.mock('../../platform/biometrics', () => ({
  biometrics: { sensor: jest.fn(), prompt: jest.fn() },
}));

const helper = BiometricsHelper.getInstance();
const sensor = jest.mocked(biometrics.sensor);
const salma = { number: 1001, phone: '0600000001' };
const karim = { number: 1002, phone: '0600000002' };

/**
 * The order matters: `setUserPassword` takes the owner from the client id, so that has to be
 * stored first. Without `password` the member comes in without typing one, and an earlier password
 * stays with its earlier owner.
 */
async function enter({ number, phone }: typeof salma, password?: string) {
  await saveItem(StorageKeys.clientId, JSON.stringify(number));
  if (password) await helper.setUserPassword(password);
  await saveItem(StorageKeys.userInfo, JSON.stringify({ adherent: { adherentNumber: 1, phone } }));
}

/**
 * Leaves the typed password, its owner and the saved credentials in place, which is what the next
 * member finds.
 */
const leave = () => deleteItemsFor([StorageKeys.clientId, StorageKeys.userInfo]);

async function savedLogin() {
  const saved = await valueForKey<LoginCredentials>(StorageKeys.loginCredentials);
  return saved && [saved.username, fromBase64(saved.password)];
}

/** Refreshes the service as the splash screen does. */
async function start() {
  helper.biometryManager();
  // `biometryManager` returns nothing to await, so this pause gives its chain of storage reads
  // time to end.
  await new Promise((resolve) => setTimeout(resolve, 20));
}

beforeEach(async () => {
  sensor.mockResolvedValue('faceAndTouchId');
  // The owner's key is private to the helper and not among `StorageKeys`, so it is spelled out.
  await deleteItemsFor([...Object.values(StorageKeys), 'encodedPasswordOwner']);
  helper.sensorIsAvailable = false;
  helper.configuredBiometric = false;
  helper.activateBiometryButton = true;
});

test('keeps the password that the member logged in with, and offers it once', async () => {
  await enter(salma, 'Été-2026');
  expect(await helper.showBiometryActivationAlert()).toBe(true);

  await helper.saveLoginCredentials();
  expect(await savedLogin()).toEqual([salma.phone, 'Été-2026']);
  expect(await helper.showBiometryActivationAlert()).toBe(false);

  await start();
  expect(helper).toMatchObject({ configuredBiometric: true, activateBiometryButton: true });
});

describe('a second member on the phone', () => {
  beforeEach(async () => {
    await enter(salma, 'Salma2026');
    await helper.saveLoginCredentials();
    await leave();
  });

  test('never gets the password of the first', async () => {
    await enter(karim);
    expect(await helper.showBiometryActivationAlert()).toBe(true);
    // The offer itself has compared the saved 0600000001 with 0600000002 and switched the button
    // off.
    expect(helper.activateBiometryButton).toBe(false);

    // The password still belongs to 1001 while the client id is 1002, so it fails before anything
    // is written.
    await expect(helper.saveLoginCredentials()).rejects.toThrow();
    expect(await savedLogin()).toEqual([salma.phone, 'Salma2026']);
  });

  test('takes over with a password of his own', async () => {
    await enter(karim, 'Karim2026');
    await helper.saveLoginCredentials();
    expect(await savedLogin()).toEqual([karim.phone, 'Karim2026']);
    expect(helper.activateBiometryButton).toBe(true);
  });
});

test('a member who changes his phone number keeps his password', async () => {
  await enter(salma, 'Salma2026');
  // No password is typed this time. The owner is the member number, still 1001, so the kept
  // password is joined to the new phone.
  await enter({ ...salma, phone: '0611111111' });
  await helper.saveLoginCredentials();
  expect(await savedLogin()).toEqual(['0611111111', 'Salma2026']);
});

test('saves nothing while nobody is logged in', async () => {
  await enter(salma, 'Salma2026');
  await leave();
  await expect(helper.saveLoginCredentials()).rejects.toThrow();
  expect(await savedLogin()).toBeNull();
});

test('"never again" holds for one member only', async () => {
  await enter(salma);
  await helper.ignoreBiometryActivation();
  expect(await helper.showBiometryActivationAlert()).toBe(false);
  await enter(karim);
  expect(await helper.showBiometryActivationAlert()).toBe(true);
});

// Saving sets `configuredBiometric` to true without asking the sensor, so the false at the end
// comes from the refresh in `start`. A sensor that fails counts as none, and the mark is compared
// as raw text, quotes included.
test.each([
  ['without a sensor', () => sensor.mockResolvedValue(null)],
  ['with a sensor that fails', () => sensor.mockRejectedValue(new Error())],
  ['with another mark than "true"', () => saveItem(StorageKeys.isBiometricConfigured, '"true"')],
  ['without credentials', () => deleteItemsFor([StorageKeys.loginCredentials])],
])('biometric login is not there %s', async (_, spoil) => {
  await enter(salma, 'Salma2026');
  await helper.saveLoginCredentials();
  await spoil();
  await start();
  expect(helper.configuredBiometric).toBe(false);
});

test('a reset password drops the credentials of that phone number only', async () => {
  await enter(salma, 'Salma2026');
  await helper.saveLoginCredentials();
  expect(await helper.removeLoginCredentialsForForgotedPassword(karim.phone)).toBe(false);
  expect(helper.configuredBiometric).toBe(true);
  expect(await helper.removeLoginCredentialsForForgotedPassword(salma.phone)).toBe(true);
  expect(await savedLogin()).toBeNull();
  expect(helper).toMatchObject({ configuredBiometric: false, activateBiometryButton: false });
});
