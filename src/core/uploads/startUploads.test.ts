/*
 * Plays whole upload journeys against mocked servers and a mocked file picker, and checks what the
 * member sees, what the servers are asked and which copies leave the phone. `journey` keeps the
 * latest state and hands out the answers by file name, so each test decides when and how an upload
 * ends. Time is faked: after an answer or a pick, `settle` has to run before its effects can be
 * seen.
 */
import * as pickedCopies from '../../platform/pickedCopies';
import { pickFiles } from '../../platform/pickers';
import { ApiError } from '../server/http';
import { protocolOf } from './protocols';
import { type FileId, rowActions } from './records';
import { startUploads } from './startUploads';
import { canSend, type Limits, popUpOf } from './uploadRules';
import { startOf } from './uploadState';

jest.mock('../../platform/pickers');
jest.mock('./protocols');

/**
 * A journey whose files reach the servers at once, or as far as `sent` says; these answer when they
 * are told to. The percentage that is still to be told comes when a file is called off.
 */
function journey(limits: Limits = { total: 30 }, sent = 100, last = sent) {
  // By file name: when a file is sent again, its new answer replaces the old one, so the same key
  // then ends the second upload.
  const answers: Record<string, { give: (id: FileId) => void; refuse: () => void }> = {};
  const withdraw = { file: jest.fn(async () => undefined), all: jest.fn(async () => undefined) };
  // One entry for each upload, in the order of sending; the length tells how many were started.
  const signals: (AbortSignal | undefined)[] = [];
  jest.mocked(protocolOf).mockReturnValue({
    withdraw,
    upload({ name }, onProgress, signal) {
      signals.push(signal);
      // Told before any answer: 100 turns the file into "sent", less leaves it "sending", and
      // removing it takes another path for each.
      onProgress(0, name, sent);
      return new Promise((give, refuse) => {
        answers[name] = { give, refuse };
        // Abort listeners run at once, so the last percentage is in the state before the removal
        // looks at it.
        signal?.addEventListener('abort', () => {
          onProgress(0, name, last);
          refuse();
        });
      });
    },
  });
  let state = startOf([{ motif: 'Ordonnance' }]);
  const actions = startUploads({ protocol: 'operationCode', limits }, state, (next) => {
    state = next;
  });
  return {
    ...actions,
    answers,
    withdraw,
    signals,
    // A function, since `state` is replaced with each change; a plain property would keep the
    // empty start.
    state: () => state,
    names: () => state.files.map(({ name }) => name),
    /** Megabytes by name. */
    async pick(sizes: Record<string, number>) {
      const files = Object.entries(sizes).map(([name, size]) => ({ name, size: size * 1024 ** 2 }));
      jest.mocked(pickFiles).mockResolvedValue(
        files.map((file) => ({
          ...file,
          type: file.name.endsWith('.txt') ? 'text/plain' : 'application/pdf',
          uri: file.name,
        })),
      );
      actions.chooseSource(0);
      actions.pickFrom('gallery');
      await settle();
    },
    async remove(name: string) {
      // A hurried finger taps twice.
      actions.askToRemove(name, rowActions.cancel, 0);
      actions.askToRemove(name, rowActions.cancel, 0);
      actions.confirmPopUp();
      await settle();
    },
  };
}

type Started = ReturnType<typeof journey>;

/**
 * Moves the clock by nothing, but lets waiting promises and due timers run.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The row of a.pdf goes and b.pdf follows, while the upload of a.pdf runs on: only its answer
// brings the id to delete it by. The request has to wait for that, here 30 of the 40 seconds that
// it has patience for.
test('a file that the servers may have goes at once, and from them before the request', async () => {
  const { pick, remove, names, answers, withdraw, state, settledOperation } = journey();
  await pick({ 'a.pdf': 1, 'b.pdf': 1 });
  await remove('a.pdf');
  expect(names()).toEqual(['b.pdf']);
  answers['b.pdf']?.give(2);
  await settle();
  expect(canSend(state())).toBe(true);
  const request = jest.fn();
  const operation = settledOperation().then(request);
  // Sent now, it would take the file along.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(request).not.toHaveBeenCalled();
  answers['a.pdf']?.give(1);
  await operation;
  // The deletion names the same operation as the request does, and the id from the late answer.
  expect(withdraw.file.mock.calls).toEqual([[request.mock.calls[0]?.[0], 1]]);
});

test('a request that would take a removed file along fails in the end, the next one does not', async () => {
  const { pick, remove, answers, withdraw, signals, settledOperation } = journey();
  await pick({ 'a.pdf': 1, 'b.pdf': 1 });
  await remove('a.pdf');
  answers['b.pdf']?.give(2);
  // Expected before the clock moves: the rejection comes during the jump and needs a handler by
  // then.
  const failure = expect(settledOperation()).rejects.toMatchObject({ code: 'ECONNABORTED' });
  await jest.advanceTimersByTimeAsync(40_000);
  await failure;
  expect(signals[0]?.aborted).toBe(true);
  // Nothing may be left from an earlier try.
  withdraw.all.mockRejectedValue(
    new ApiError('', { response: { status: 404, data: '', headers: {} } }),
  );
  // The time-out left the journey in doubt, so all files are deleted first. A 404 counts as
  // nothing left to delete, and b.pdf is sent once more.
  const operation = settledOperation();
  await settle();
  answers['b.pdf']?.give(3);
  expect(await operation).toBeTruthy();
});

// From 50 % on, a file that is called off may have arrived, and everything starts over; at 40 %
// the abort is enough. The middle row has the limit itself, reached only by the percentage that
// comes with the abort.
test.each([
  { sent: 0, last: 40, startsOver: 0 },
  { sent: 30, last: 50, startsOver: 1 },
  { sent: 30, last: 100, startsOver: 1 },
])(
  'of a file that is called off at $last % the servers keep nothing',
  async ({ sent, last, startsOver }) => {
    const started = journey(undefined, sent, last);
    const { pick, remove, answers, withdraw, signals, settledOperation } = started;
    await pick({ 'b.pdf': 1 });
    // Arrives before a.pdf is picked, so that starting over has a file to send again.
    answers['b.pdf']?.give(1);
    await pick({ 'a.pdf': 1 });
    await remove('a.pdf');
    expect(signals[1]?.aborted).toBe(true);
    const operation = settledOperation();
    await settle();
    expect(withdraw.all).toHaveBeenCalledTimes(startsOver);
    // Without a new start this is the answer that was given long ago, and giving it again does
    // nothing.
    answers['b.pdf']?.give(2);
    await operation;
  },
);

test.each<[string, (journey: Started) => void]>([
  ['the connection broke', ({ answers }) => answers['a.pdf']?.refuse()],
  [
    'they did not delete it',
    ({ answers, withdraw }) => {
      withdraw.file.mockRejectedValue(new Error('500'));
      answers['a.pdf']?.give(1);
    },
  ],
])('when %s, a removed file goes with all others, which are sent again', async (_, end) => {
  const started = journey();
  const { pick, remove, names, answers, withdraw, state, signals, settledOperation } = started;
  await pick({ 'a.pdf': 1, 'b.pdf': 1 });
  await remove('a.pdf');
  answers['b.pdf']?.give(2);
  end(started);
  await settle();
  // Nobody is told of the failure: the member took the file back and has no row for it.
  expect([names(), popUpOf(state())]).toEqual([['b.pdf'], undefined]);
  withdraw.all.mockRejectedValueOnce(new Error('500'));
  // A failed clearing, other than a 404, fails the request and leaves the doubt in place, so the
  // next try clears again.
  await expect(settledOperation()).rejects.toThrow('500');
  const operation = settledOperation();
  await settle();
  // The first try stopped before sending anything. Three uploads are thus a.pdf, b.pdf and b.pdf
  // again.
  expect([withdraw.all.mock.calls.length, signals.length]).toEqual([2, 3]);
  answers['b.pdf']?.give(3);
  await operation;
  expect(state().files).toMatchObject([{ name: 'b.pdf', id: 3 }]);
});

test.each<[string, (journey: Started) => Promise<void>]>([
  [
    'an upload',
    async ({ pick, answers }) => {
      await pick({ 'a.pdf': 1 });
      answers['a.pdf']?.refuse();
    },
  ],
  [
    'a deletion',
    async ({ remove, withdraw }) => {
      withdraw.file.mockRejectedValue(new Error('Network Error'));
      // Here the file is uploaded already, so the deletion is tried at once. Without an answer its
      // row comes back, and b.pdf counts as a file to send.
      await remove('b.pdf');
    },
  ],
])('after %s without an answer the servers get what the member sees', async (_, lose) => {
  const started = journey();
  const { pick, answers, withdraw, state, settledOperation } = started;
  await pick({ 'b.pdf': 1 });
  answers['b.pdf']?.give(2);
  await settle();
  await lose(started);
  await settle();
  const operation = settledOperation();
  await settle();
  expect(withdraw.all).toHaveBeenCalledTimes(1);
  answers['b.pdf']?.give(3);
  await operation;
  expect(state().files).toMatchObject([{ name: 'b.pdf', id: 3 }]);
});

test('a form that begins anew has nothing to do with the files of the one before', async () => {
  const { pick, remove, names, answers, withdraw, signals, state, start } = journey();
  withdraw.file.mockRejectedValue(new Error('500'));
  await pick({ 'a.pdf': 1, 'b.pdf': 1 });
  await remove('a.pdf');
  start([{ motif: 'Devis' }]);
  // The removed a.pdf is not aborted, as its answer is still needed to delete it; b.pdf, which was
  // still shown, is.
  expect(signals.map((signal) => signal?.aborted)).toEqual([false, true]);
  answers['a.pdf']?.give(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect([names(), popUpOf(state())]).toEqual([[], undefined]);
});

test('the phone keeps no copy once a journey is over, or for a pick that was called off', async () => {
  const { pick, remove, closeSources, end } = journey();
  const removed = jest.spyOn(pickedCopies, 'removeCopies');
  const names = () => removed.mock.calls.flatMap(([files]) => files.map(({ uri }) => uri));
  await pick({ 'a.pdf': 1, 'b.pdf': 1 });
  await remove('a.pdf');
  // Not awaited, so that the sources close while the picker is still at work.
  const late = pick({ 'late.pdf': 1 });
  closeSources();
  await late;
  expect(names()).toEqual(['late.pdf']);
  end();
  await settle();
  // The copy of a.pdf outlives its row and goes only with the journey.
  expect(names()).toEqual(['late.pdf', 'a.pdf', 'b.pdf']);
});

test('a request goes out with its files although the member has left its screen', async () => {
  const { pick, answers, settledOperation, end } = journey();
  const removed = jest.spyOn(pickedCopies, 'removeCopies');
  await pick({ 'a.pdf': 1 });
  answers['a.pdf']?.give(1);
  await pick({ 'b.pdf': 1 });
  // Nobody knows whether it has arrived: all go once more.
  answers['b.pdf']?.refuse();
  await settle();
  const operation = settledOperation();
  end();
  await settle();
  // Starting over reads the files from the phone again, so their copies have to outlast the screen
  // until the request is settled.
  expect(removed).not.toHaveBeenCalled();
  answers['a.pdf']?.give(2);
  expect(await operation).toBeTruthy();
  expect(removed).toHaveBeenCalled();
});

test('a file that the insurer does not take is told, and the others go', async () => {
  const { pick, names, state } = journey();
  await pick({ 'notes.txt': 1, 'a.pdf': 1 });
  expect([names(), popUpOf(state())]).toEqual([['a.pdf'], { operation: 'typeError' }]);
});

test('files that the phone can’t read are told, and the others go', async () => {
  const { chooseSource, pickFrom, names, state } = journey();
  jest.mocked(pickFiles).mockImplementation(async (_source, _allowsSeveral, _signal, onUnread) => {
    onUnread();
    return [{ name: 'a.jpg', type: 'image/jpeg', uri: 'a.jpg', size: 1 }];
  });
  chooseSource(0);
  pickFrom('gallery');
  await settle();
  expect([names(), popUpOf(state())]).toEqual([['a.jpg'], { operation: 'readError' }]);
});

test('refusals share a pop-up, and the next one waits until it has gone', async () => {
  const { pick, closePopUp, answers, state } = journey({ total: 10, file: 10 });
  // large.pdf reaches the limit for one file. b.pdf would bring 9 to 10, which reaches the total.
  // Reaching a limit is enough to be refused.
  await pick({ 'a.pdf': 9, 'large.pdf': 10, 'b.pdf': 1 });
  answers['a.pdf']?.give(1);
  await settle();
  expect(popUpOf(state())).toEqual({ operation: 'sizeError', limits: ['file', 'total'] });
  // 9 and 0.5 stay below 10, so this one is sent. Its failure has to queue behind the pop-up that
  // is still open.
  await pick({ 'c.pdf': 0.5 });
  answers['c.pdf']?.refuse();
  await settle();
  closePopUp();
  // A second tap finds no pop-up and must not use up the one that waits.
  closePopUp();
  expect(popUpOf(state())).toBeUndefined();
  await jest.advanceTimersByTimeAsync(300);
  expect(popUpOf(state())).toMatchObject({ operation: 'fileUploadError' });
});
