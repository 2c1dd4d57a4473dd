/*
 * Tests the uploads of a journey on two levels. The rules for sizes, limits and names and the
 * reducer are called directly, on states that `journey` builds by replaying actions. The last
 * group renders useUploads and drives it as a screen would: choose a slot, pick from a mocked
 * picker, then wait until the state or the recorded requests show the outcome.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { disturb, logIn, seenRequests } from '../../../tools/jest/standIn';
import { pickFiles } from '../../platform/pickers';
import type { PickedFile } from '../../platform/pickers/types';
import { convertToKo } from './convertToKo';
import type { RequestedDocument } from './records';
import type { UploadOptions } from './startUploads';
import { canSend, itemOf, limitReached, slotsOf } from './uploadRules';
import { startOf, type UploadState, uploadReducer } from './uploadState';
import { useUploads } from './useUploads';

// Jest hoists this over the imports, so startUploads gets the mocked pickFiles too.
jest.mock('../../platform/pickers');

const megabyte = 1024 * 1024;

/**
 * The uri has no file extension, so a file without a name takes its ending from the type:
 * "application/pdf" gives "pdf".
 */
const picked = (name?: string, size = megabyte): PickedFile => ({
  uri: 'data:application/pdf;base64,JVBERi0=',
  type: 'application/pdf',
  name,
  size,
});

test.each([
  [0, '0.00'],
  [1.5 * megabyte, '1.50'],
  [megabyte / 8, '0.13'],
  [10_480_517, '9.99'],
  [10_480_518, '10.00'],
])('%d bytes are %s megabytes', (bytes, text) => expect(convertToKo(bytes)).toBe(text));

/** A journey whose files have arrived, except those without an id. */
function journey(
  documents: RequestedDocument[],
  files: { slot: number; size?: number; id?: null; name?: string }[],
): UploadState {
  // Each file is named against the state that the earlier ones left, so that equal names in a slot
  // meet as they do in use. Sharing the id 1 does no harm: uploadedSize asks only whether there is
  // an id.
  return files.reduce((state, { slot, size = 1, id, name }) => {
    const file = itemOf(state, { slot, picked: picked(name, size * megabyte) }, '');
    const added = uploadReducer(state, { type: 'add', file });
    if (id === null) return added;
    return uploadReducer(added, {
      type: 'move',
      key: file.key,
      to: { state: 'uploaded', id: 1 },
    });
  }, startOf(documents));
}

/**
 * Without `obligatoire` a document counts as needed, since canSend lets only 'N' go without a
 * file.
 */
const missing = [{ motif: 'a' }, { motif: 'b' }];
const form: RequestedDocument[] = [
  { motif: 'a', obligatoire: 'O' },
  { motif: 'b', obligatoire: 'N' },
];

// The first row fails on `hasUploaded` alone, because `every` holds for an empty list.
test.each<[string, RequestedDocument[], Parameters<typeof journey>[1], boolean]>([
  ['nothing that is asked for', [], [], false],
  ['one of two missing documents', missing, [{ slot: 0 }], false],
  ['both missing documents', missing, [{ slot: 0 }, { slot: 1 }], true],
  ['a file on its way', missing, [{ slot: 0 }, { slot: 1 }, { slot: 1, id: null }], false],
  ['the mandatory document', form, [{ slot: 0 }], true],
  ['only the optional document', form, [{ slot: 1 }], false],
  ['a form without mandatory documents', [{ motif: 'a', obligatoire: 'N' }], [{ slot: 0 }], true],
])('whether it can be sent with %s', (_, documents, files, expected) => {
  expect(canSend(journey(documents, files))).toBe(expected);
});

// Counted in hundredths, 0.1, 0.2 and 9.69 make 10 + 20 + 969 = 999, just under 10 megabytes; with
// 9.7 they make 1000, and reaching the total is enough to be refused. In the fifth row both limits
// are reached, and the one for a single file wins. Without that limit even 25 + 15 of 30 passes.
test.each([
  [[29], 0.99, { total: 30, file: 10 }, null],
  [[29], 1, { total: 30, file: 10 }, 'total'],
  [[0.1, 0.2], 9.69, { total: 10, file: 10 }, null],
  [[0.1, 0.2], 9.7, { total: 10, file: 10 }, 'total'],
  [[25], 10, { total: 30, file: 10 }, 'file'],
  [[25], 15, { total: 30 }, null],
])('after %j megabytes, %d more within %j', (sizes, size, limits, expected) => {
  const state = journey(
    missing,
    sizes.map((one) => ({ slot: 0, size: one })),
  );
  expect(limitReached(state, size.toFixed(2), limits)).toBe(expected);
});

test('files of a slot have names of their own, and their sizes add up exactly', () => {
  const twins = ['a.pdf', 'a.pdf', 'a.pdf', 'sans point', 'sans point'];
  const state = journey(missing, [
    ...twins.map((name) => ({ slot: 0, size: 0.1, name })),
    { slot: 1, name: 'a.pdf' },
    { slot: 1, id: null },
  ]);
  const [first, second] = slotsOf(state);
  expect(first?.files.map(({ name }) => name)).toEqual([
    'a.pdf',
    'a (2).pdf',
    'a (3).pdf',
    'sans point',
    'sans point (2)',
  ]);
  // The file on its way in slot 1 has no id yet, so the slot counts 1 megabyte, not 2.
  expect([first?.size, second?.size]).toEqual([0.5, 1]);
  // The time in the name has one or two digits for the hour, hence seven or eight in all.
  expect(second?.files.map(({ name }) => name)).toEqual([
    'a.pdf',
    expect.stringMatching(/^file\d{7,8}\.pdf$/),
  ]);
});

describe('a journey', () => {
  const start = (protocol: UploadOptions['protocol'], rename?: UploadOptions['rename']) =>
    renderHook(() => useUploads({ protocol, limits: { total: 30 }, rename }, missing));

  beforeAll(() => logIn('0600000004'));

  const add = async ({ current }: ReturnType<typeof start>['result'], ...names: string[]) => {
    jest.mocked(pickFiles).mockResolvedValue(names.map((name) => picked(name)));
    act(() => current.chooseSource(0));
    // Not awaited, so that a test can go on while the files are still being sent. The actions keep
    // the state themselves, so `current` needs no new render between choosing and picking.
    await act(async () => void current.pickFrom('gallery'));
  };

  test('sends nothing more once its screen has gone', async () => {
    const { result, unmount } = start('documentIds');
    await add(result, 'parti.pdf', 'jamais.pdf');
    await act(async () => undefined);
    expect(result.current.hasFiles).toBe(true);
    // Unmounting runs `end`, the cleanup of the hook's effect. The second file is sent only after
    // the first, so it must never appear in a request.
    unmount();
    await new Promise((resolve) => setTimeout(resolve, 500));
    const sent = JSON.stringify(seenRequests('zazidoriv/documents'));
    expect(sent).not.toContain('jamais.pdf');
  });

  test('gets back the files that were removed in an edit that is given up', async () => {
    const { result } = start('documentIds');
    await add(result, 'a.pdf');
    await waitFor(() => expect(result.current.fileIds).toHaveLength(1));
    // Kept from before the edit, as a screen has to do: `restore` takes its files from these
    // slots.
    const { slots, fileIds } = result.current;
    act(() => result.current.askToRemove('a.pdf', 1, 0));
    await act(() => result.current.confirmPopUp());
    await add(result, 'b.pdf');
    // Only "b.pdf" counts now; with "a.pdf" still there it would be 2.
    await waitFor(() => expect(result.current.totalSize).toBe(1));
    expect(result.current.fileIds).not.toEqual(fileIds);
    act(() => result.current.restore(slots));
    expect(result.current).toMatchObject({ fileIds, slots });
  });

  test('tells the member when the servers do not take a file', async () => {
    disturb({ path: 'zazidoriv/documents', status: 500 });
    const { result } = start('documentIds');
    await add(result, 'a.pdf');
    await waitFor(() => expect(result.current.popUp?.operation).toBe('fileUploadError'));
  });

  test('may have names of its own for the files', async () => {
    // For "c.pdf" this returns undefined, so the file is named by the time, like a photo without a
    // name.
    const { result } = start('documentIds', (name) => (name === 'a.pdf' ? 'b.pdf' : undefined));
    await add(result, 'a.pdf', 'c.pdf');
    await waitFor(() => expect(result.current.fileIds).toHaveLength(2));
    expect(result.current.slots[0]?.files.map(({ name }) => name)).toEqual([
      'b.pdf',
      expect.stringMatching(/^file\d+\.pdf$/),
    ]);
  });

  test('leaves nothing at the servers when it is given up', async () => {
    const { result } = start('operationCode');
    await add(result, 'a.pdf');
    await waitFor(() => expect(result.current.fileIds).toHaveLength(1));
    act(() => result.current.abandon());
    // The operation id is made from the time inside startUploads, so the test has to ask for it.
    const path = `files/delete/${await result.current.settledOperation()}_.*/all`;
    await waitFor(() => expect(seenRequests(path)).toHaveLength(1));
  });

  test('stays open for a pick that was given up, and can be full', async () => {
    const { result } = start('documentIds');
    // No names means an empty pick. From the gallery that leaves the slot chosen, so the next
    // pickFrom works without another chooseSource.
    await add(result);
    await waitFor(() => expect(pickFiles).toHaveBeenCalled());
    expect(result.current.slotToFill).toEqual({ slot: 0 });
    // With no limit for one file, a single file may fill the total. After it 30 < 30 is false, and
    // chooseSource tells of the limit instead of opening.
    jest.mocked(pickFiles).mockResolvedValue([picked('a.pdf', 30 * megabyte)]);
    await act(() => result.current.pickFrom('gallery'));
    expect(result.current).toMatchObject({ slotToFill: null, totalSize: 30 });
    act(() => result.current.chooseSource(1));
    expect(result.current).toMatchObject({
      slotToFill: null,
      popUp: { operation: 'sizeError', limits: ['total'] },
    });
  });
});
