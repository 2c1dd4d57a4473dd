import * as pickedCopies from '../../platform/pickedCopies';
import { pickFiles } from '../../platform/pickers';
import { protocolOf } from './protocols';
import { type FileId, rowActions } from './records';
import { startUploads } from './startUploads';
import { canSend, type Limits, popUpOf } from './uploadRules';
import { startOf } from './uploadState';

jest.mock('../../platform/pickers');
jest.mock('./protocols');

/** A journey whose files reach the servers at once; these answer when they are told to. */
function journey(limits: Limits = { total: 30 }) {
  const answers: Record<string, { give: (id: FileId) => void; refuse: () => void }> = {};
  const withdraw = { file: jest.fn(async () => undefined), all: jest.fn(async () => undefined) };
  const signals: AbortSignal[] = [];
  jest.mocked(protocolOf).mockReturnValue({
    withdraw,
    upload({ name }, onProgress, signal) {
      signals.push(signal);
      onProgress(0, name, 100);
      return new Promise((give, refuse) => {
        answers[name] = { give, refuse };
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
    state: () => state,
    names: () => state.files.map(({ name }) => name),
    /** Megabytes by name. */
    async pick(sizes: Record<string, number>) {
      const files = Object.entries(sizes).map(([name, size]) => ({ name, size: size * 1024 ** 2 }));
      jest
        .mocked(pickFiles)
        .mockResolvedValue(files.map((file) => ({ ...file, type: '', uri: file.name })));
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

const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a file that the servers may have goes at once, and is deleted when its id comes', async () => {
  const { pick, remove, names, answers, withdraw, state, operationId } = journey();
  await pick({ 'a.pdf': 1, 'b.pdf': 1 });
  await remove('a.pdf');
  expect(names()).toEqual(['b.pdf']);
  answers['b.pdf']?.give(2);
  await settle();
  // Sent now, the request could take it along.
  expect(canSend(state())).toBe(false);
  answers['a.pdf']?.give(1);
  await settle();
  expect(withdraw.file.mock.calls).toEqual([[operationId, 1]]);
  expect(canSend(state())).toBe(true);
});

test('a stalled line holds the request back for a while only', async () => {
  const { pick, remove, answers, withdraw, state, end } = journey();
  await pick({ 'a.pdf': 1, 'b.pdf': 1 });
  await remove('a.pdf');
  answers['b.pdf']?.give(2);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(canSend(state())).toBe(true);
  end();
  answers['a.pdf']?.give(1);
  await settle();
  expect(withdraw.file).toHaveBeenCalledTimes(1);
});

test('a removed file that stays at the servers is seen again', async () => {
  const { pick, remove, names, answers, withdraw, state } = journey();
  withdraw.file.mockRejectedValue(new Error('500'));
  await pick({ 'a.pdf': 1 });
  await remove('a.pdf');
  expect(names()).toEqual([]);
  answers['a.pdf']?.give(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect(names()).toEqual(['a.pdf']);
  expect(popUpOf(state())).toMatchObject({ operation: 'fileDeleteError' });
});

test('a form that begins anew has nothing to do with the files of the one before', async () => {
  const { pick, remove, names, answers, withdraw, signals, state, start } = journey();
  withdraw.file.mockRejectedValue(new Error('500'));
  await pick({ 'a.pdf': 1, 'b.pdf': 1 });
  await remove('a.pdf');
  start([{ motif: 'Devis' }]);
  expect(signals.map(({ aborted }) => aborted)).toEqual([false, true]);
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
  const late = pick({ 'late.pdf': 1 });
  closeSources();
  await late;
  expect(names()).toEqual(['late.pdf']);
  end();
  expect(names()).toEqual(['late.pdf', 'a.pdf', 'b.pdf']);
});

test('refusals share a pop-up, and the next one waits until it has gone', async () => {
  const { pick, closePopUp, answers, state } = journey({ total: 10, file: 10 });
  await pick({ 'a.pdf': 9, 'large.pdf': 10, 'b.pdf': 1 });
  answers['a.pdf']?.give(1);
  await settle();
  expect(popUpOf(state())).toEqual({ operation: 'sizeError', limits: ['file', 'total'] });
  await pick({ 'c.pdf': 0.5 });
  answers['c.pdf']?.refuse();
  await settle();
  closePopUp();
  closePopUp();
  expect(popUpOf(state())).toBeUndefined();
  await jest.advanceTimersByTimeAsync(300);
  expect(popUpOf(state())).toMatchObject({ operation: 'fileUploadError' });
});
