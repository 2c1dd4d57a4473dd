/*
 * Tests a journey together with real uploads, as the two share the work of undoing: the journey
 * restores fields and files alike. `atRecap` walks through the steps once and hands over a journey
 * at its recap, from which each test goes back, edits or undoes. Only the file picker is mocked.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { logIn } from '../../../../tools/jest/standIn';
import { rowActions } from '../../../core/uploads/records';
import { useUploads } from '../../../core/uploads/useUploads';
import { pickFiles } from '../../../platform/pickers';
import { useJourney } from './useJourney';

jest.mock('../../../platform/pickers');

/**
 * "known" is missing from the list of steps passed to the hook, so `next` does not lead there; a
 * test reaches it with `goTo`.
 */
type Step = 'benifit' | 'form' | 'documents' | 'recap' | 'known';

const documents = [{ motif: 'Devis', code: '1' }];

/** A journey that has reached its recap with a doctor and a file. */
async function atRecap() {
  await logIn('0600000004');
  // Both hooks run in one render, so the journey gets the current uploads each time these change.
  const { result } = renderHook(() => {
    const uploads = useUploads({ protocol: 'documentIds', limits: { total: 30 } }, documents);
    const journey = useJourney<Step, { doctor: string | null; fees: string | null }>(
      ['benifit', 'form', 'documents', 'recap'],
      { doctor: null, fees: null },
      uploads,
    );
    return { uploads, journey };
  });
  // A function, because a stored result would be out of date after the next `act`.
  const journey = () => result.current.journey;
  const uploads = () => result.current.uploads;

  async function add(name: string) {
    const uri = 'data:application/pdf;base64,JVBERi0=';
    // Answers one pick only, so each call of `add` sets its own file.
    jest
      .mocked(pickFiles)
      .mockResolvedValueOnce([{ uri, type: 'application/pdf', name, size: 1024 }]);
    act(() => uploads().chooseSource(0));
    await act(async () => uploads().pickFrom('documents'));
    // The upload goes on after the pick; the next step has to wait for it.
    await waitFor(() => expect(uploads().canSend).toBe(true));
  }

  act(() => journey().next());
  act(() => journey().onChange('doctor', 'A'));
  act(() => journey().next());
  await add('a.pdf');
  act(() => journey().next());
  expect(journey()).toMatchObject({ step: 'recap', isUpdating: false });
  return { journey, uploads, add };
}

test('steps follow one another, both ways', async () => {
  const { journey } = await atRecap();
  act(() => journey().back());
  expect(journey().step).toBe('documents');
  // Going back from the first step stays there, and the form keeps its doctor.
  act(() => journey().goTo('benifit'));
  act(() => journey().back());
  expect(journey()).toMatchObject({ step: 'benifit', form: { doctor: 'A' } });
});

test('a field that is changed from the recap is kept, or not', async () => {
  const { journey } = await atRecap();
  act(() => journey().edit('form'));
  expect(journey()).toMatchObject({ step: 'form', isUpdating: true, hasChanged: false });
  act(() => journey().onChange('doctor', 'B'));
  expect(journey().hasChanged).toBe(true);
  // Back at the value from before the edit, it no longer counts as changed: values are compared,
  // not touches.
  act(() => journey().onChange('doctor', 'A'));
  expect(journey().hasChanged).toBe(false);

  // Leaves the form in the worst state, with an emptied field, an error and a step outside the
  // list. `leaveEdit` must still return to the recap with "A" and without the error.
  act(() => journey().onChange('doctor', ''));
  act(() => void journey().passes({ doctor: (doctor) => (doctor ? null : 'missing') }));
  act(() => journey().goTo('known'));
  act(() => journey().leaveEdit());
  expect(journey()).toMatchObject({ step: 'recap', isUpdating: false, form: { doctor: 'A' } });
  expect(journey().inputError).toEqual({});

  act(() => journey().edit('form'));
  act(() => journey().onChange('doctor', 'C'));
  // During an edit `next` returns to the recap, not to "documents", and keeps the new value.
  act(() => journey().next());
  expect(journey()).toMatchObject({ step: 'recap', isUpdating: false, form: { doctor: 'C' } });
});

test('files that are changed from the recap come back', async () => {
  const { journey, uploads, add } = await atRecap();
  // Taken before the edit, to compare with what `undo` brings back.
  const { fileIds } = uploads();
  act(() => journey().edit('documents'));
  act(() => uploads().askToRemove('a.pdf', rowActions.delete, 0));
  await act(() => uploads().confirmPopUp());
  await add('b.pdf');
  expect(journey().hasChanged).toBe(true);
  // Unlike `leaveEdit`, this stays in the step and in the edit; only the changes go.
  act(() => journey().undo());
  expect(journey()).toMatchObject({ step: 'documents', isUpdating: true, hasChanged: false });
  expect(uploads().fileIds).toEqual(fileIds);
});
