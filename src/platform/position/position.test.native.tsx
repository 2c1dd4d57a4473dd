/*
 * Plays the answers of expo-location to check when `findPosition` asks for access and which reason
 * it rejects with. Each test starts from the same state: services on, access given when asked for,
 * but not known beforehand.
 */
import * as location from 'expo-location';
import { askAccess, findPosition } from '.';

jest.mock('expo-location');

const { hasServicesEnabledAsync, getCurrentPositionAsync } = jest.mocked(location);
const asked = jest.mocked(location.requestForegroundPermissionsAsync);
const known = jest.mocked(location.getForegroundPermissionsAsync);
const access = (granted: boolean) => ({ granted }) as location.LocationPermissionResponse;
const here = { latitude: 33.5, longitude: -7.6 };

beforeEach(() => {
  // Clears the answers as well as the counted calls, so it has to come before the defaults are
  // set.
  jest.resetAllMocks();
  hasServicesEnabledAsync.mockResolvedValue(true);
  asked.mockResolvedValue(access(true));
  known.mockResolvedValue(access(false));
  getCurrentPositionAsync.mockResolvedValue({ coords: here } as location.LocationObject);
});

test('asks for access, unless it is told not to', async () => {
  expect(await findPosition()).toEqual(here);
  expect(asked).toHaveBeenCalledTimes(1);
  await expect(findPosition(false)).rejects.toBe('denied');
  known.mockResolvedValue(access(true));
  expect(await findPosition(false)).toEqual(here);
  // Still the one call from the first search: neither search with `false` has asked.
  expect(asked).toHaveBeenCalledTimes(1);
});

test('says why there is no position', async () => {
  getCurrentPositionAsync.mockRejectedValueOnce({ code: 'ERR_LOCATION_SETTINGS_UNSATISFIED' });
  await expect(findPosition()).rejects.toBe('off');
  getCurrentPositionAsync.mockRejectedValueOnce(new Error());
  await expect(findPosition()).rejects.toBe('none');
  asked.mockResolvedValue(access(false));
  await expect(findPosition()).rejects.toBe('denied');
  expect(await askAccess()).toBe(false);
  // Access is still refused at this point, yet the reason is `off`, since the services are checked
  // first.
  hasServicesEnabledAsync.mockResolvedValue(false);
  await expect(findPosition()).rejects.toBe('off');
});

test('waits for an answer no longer than 20 seconds', async () => {
  jest.useFakeTimers();
  asked.mockReturnValue(new Promise(() => undefined));
  // The expectation is attached before the clock moves, so that the rejection finds a handler when
  // it comes.
  const ending = expect(findPosition()).rejects.toBe('none');
  await jest.advanceTimersByTimeAsync(20_000);
  await ending;
  jest.useRealTimers();
});
