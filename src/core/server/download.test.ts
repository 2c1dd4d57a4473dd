/*
 * Checks how a download ends: by silence, by the caller's abort, or with a file saved under a name
 * that phones accept. The mocked `downloadFile` plays the server, and fake timers let minutes pass
 * at once.
 */
import { downloadFile } from '../../platform/files';
import { download, downloadOrStatus } from './download';

jest.mock('../../platform/files');

/** A server that says something now and then, and is silent from then on. */
function answerFor(milliseconds: number) {
  jest.mocked(downloadFile).mockImplementation((_address, _headers, signal, onSign) => {
    const answer = setInterval(onSign, 10_000);
    setTimeout(clearInterval, milliseconds, answer);
    // Never resolves: only an abort ends it, so the code under test has to end the silence itself.
    return new Promise((_, refuse) => signal.addEventListener('abort', refuse));
  });
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a download may take long, but not be silent for long', async () => {
  // The extra millisecond lets the sign at 300 s through. Failure must then come between 39 s and
  // 41 s after it.
  answerFor(300_001);
  const failure = jest.fn();
  download('address', 'a.pdf').catch(failure);
  await jest.advanceTimersByTimeAsync(339_000);
  expect(failure).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(failure).toHaveBeenCalledWith(expect.objectContaining({ code: 'ECONNABORTED' }));
});

test('a download stops when the member lets it go', async () => {
  answerFor(300_000);
  const request = new AbortController();
  const failure = jest.fn();
  downloadOrStatus('address', 'a.pdf', request.signal).catch(failure);
  await jest.advanceTimersByTimeAsync(1000);
  request.abort();
  await jest.advanceTimersByTimeAsync(0);
  expect(failure).toHaveBeenCalled();
});

// The last name has 365 bytes, more than 255, so its last 60 characters stay: 11 times 5, and the
// 5 of "1.pdf".
test.each([
  ['scans\\2026/facture[1].pdf', '%PDF-1.4', 'facture[1].pdf'],
  ['a\u0000b\t.pdf', '%PDF-1.4', 'ab.pdf'],
  ['attestation', '%PDF-1.4', 'attestation.pdf'],
  ['radio.png', '\x89PNG', 'radio.png'],
  [`${'وصفة '.repeat(40)}1.pdf`, '%PDF-1.4', `${'وصفة '.repeat(11)}1.pdf`],
])('a phone can keep and show what the servers call %j', async (name, beginning, local) => {
  const save = jest.fn(async () => 'place');
  jest.mocked(downloadFile).mockResolvedValue({ isFile: true, beginning, save });
  expect(await download('address', name)).toBe('place');
  expect(save).toHaveBeenCalledWith(local);
});
