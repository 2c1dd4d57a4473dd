/*
 * Makes the native network layer fail after a set wait and checks which error code `sendRequest`
 * leads to.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { errorAlertOf } from '../errors/errorApiHelper';
import { sendRequest } from './http';

const send = jest.spyOn(NativeModules.Networking, 'sendRequest');
const request = { method: 'get', urlString: 'https://exemple.ma' } as const;
const upload = { ...request, onUploadProgress: jest.fn() };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The native reason is the same in each row, so only elapsed time and upload decide: 40 000 ms
// reaches the limit, 39 000 doesn't, and 90 000 doesn't count because an upload has no limit.
test.each([
  ['server that keeps silent', 'A5000', 40_000, request],
  ['connection that is lost', 'A6000', 39_000, request],
  ['connection that a long upload loses', 'A6000', 90_000, upload],
])('Android names no reason, and a %s is told as %s', async (_, code, wait, options) => {
  send.mockImplementation((...[, , id]) =>
    setTimeout(() => DeviceEventEmitter.emit('didCompleteNetworkResponse', [id, 'timeout']), wait),
  );
  // The handler is attached before the clock moves, so the rejection is already caught when it
  // comes.
  const call = sendRequest(options).catch(errorAlertOf);
  await jest.advanceTimersByTimeAsync(wait);
  expect(await call).toMatchObject({ code });
});
