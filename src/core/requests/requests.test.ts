/*
 * Checks how a screen's requests compete, fail and end, and how `usePagedList` builds a list on
 * top of them. Requests compete under a name such as "list" or "page": `send` gives way to one
 * that is under way, while `load` and `update` replace it. Most tests use `heldCall` to decide
 * when, and in which order, the answers arrive.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { fetchData } from '../server/fetchData';
import type { ApiResponse } from '../server/http';
import { ApiError } from '../server/http';
import type { FolderPage } from '../server/records/folders';
import { endSession } from '../session/session';
import { usePagedList } from './usePagedList';
import { useRequests } from './useRequests';

/** A call that answers when the test says so. */
function heldCall<Answer>() {
  // Both are set when `call` runs, so a test must have started the call before it settles it.
  // Running `call` again overwrites them: from then on only the latest promise can be settled.
  let answer!: (value: Answer) => void;
  let fail!: (error: unknown) => void;
  const call = jest.fn(
    () =>
      new Promise<Answer>((resolve, reject) => {
        answer = resolve;
        fail = reject;
      }),
  );
  return {
    call,
    // The async `act` lets the promise's handlers and the state updates they cause finish before
    // the test goes on.
    answer: (value: Answer) => act(async () => answer(value)),
    fail: (error: unknown) => act(async () => fail(error)),
  };
}

describe('the requests of a screen', () => {
  test('a second tap sends nothing', async () => {
    const { result } = renderHook(useRequests);
    const first = heldCall<string>();
    const second = heldCall<string>();
    const onAnswer = jest.fn();
    act(() => result.current.send('submit', first.call, onAnswer));
    act(() => result.current.send('submit', second.call, onAnswer));
    expect(result.current.isLoading).toBe(true);
    await first.answer('a');
    // The second call is not even started, unlike in `load`, where both run and the older answer
    // is dropped.
    expect(second.call).not.toHaveBeenCalled();
    expect(onAnswer.mock.calls).toEqual([['a']]);
    expect(result.current.isLoading).toBe(false);
  });

  test('a newer question takes the place of the one before', async () => {
    const { result } = renderHook(useRequests);
    const [older, newer] = [heldCall<string>(), heldCall<string>()];
    const onAnswer = jest.fn();
    act(() => result.current.load('list', older.call, onAnswer));
    act(() => result.current.load('list', newer.call, onAnswer));
    await newer.answer('new');
    // The older answer comes last on purpose: if the latest arrival won, the list would end up
    // with "old".
    await older.answer('old');
    expect(onAnswer.mock.calls).toEqual([['new']]);
  });

  test('nobody waits for an update of what shows already, but for what he waited for before', async () => {
    const { result } = renderHook(useRequests);
    const [quiet, first, newer] = [heldCall<string>(), heldCall<string>(), heldCall<string>()];
    const onAnswer = jest.fn();
    act(() => result.current.update('folder', quiet.call, onAnswer));
    expect(result.current.isLoading).toBe(false);
    act(() => result.current.load('folder', first.call, onAnswer));
    // This update replaces a load that someone is waiting for, so the waiting passes on to it:
    // `isLoading` stays true until the newest call has answered, though an update alone never sets
    // it.
    act(() => result.current.update('folder', newer.call, onAnswer));
    expect(result.current.isLoading).toBe(true);
    // Neither of the two replaced calls may deliver its answer or end the waiting.
    await quiet.answer('old');
    await first.answer('old');
    expect(result.current.isLoading).toBe(true);
    await newer.answer('new');
    expect(onAnswer.mock.calls).toEqual([['new']]);
    expect(result.current.isLoading).toBe(false);
  });

  test('what comes back after the screen or the session has gone changes nothing', async () => {
    const onAnswer = jest.fn();
    const gone = renderHook(useRequests);
    const call = heldCall<string>();
    act(() => gone.result.current.load('list', call.call, onAnswer));
    gone.unmount();
    await call.answer('late');

    const { result } = renderHook(useRequests);
    // The same held call is started a second time, so `fail` below settles this new promise and
    // not the one answered above.
    act(() => result.current.load('list', call.call, onAnswer));
    // The hook is still mounted here: it is the end of the session alone that keeps the failure
    // from being shown.
    endSession();
    await call.fail(new ApiError('Network Error'));
    expect(onAnswer).not.toHaveBeenCalled();
    expect(result.current).toMatchObject({
      isLoading: false,
      errorApiResponse: { showAlert: false },
    });
  });

  test('a failure is shown until it is closed, unless the screen has its own way', async () => {
    const { result } = renderHook(useRequests);
    const call = heldCall();
    act(() => result.current.send('submit', call.call, jest.fn()));
    await call.fail(new ApiError('Network Error'));
    expect(result.current.errorApiResponse).toMatchObject({ showAlert: true, code: 'A6000' });
    // Closing only turns `showAlert` off; the rest of the error stays as it was.
    act(() => result.current.hideError());
    expect(result.current.errorApiResponse).toMatchObject({ showAlert: false, code: 'A6000' });

    const onFailure = jest.fn();
    act(() => result.current.send('check', call.call, jest.fn(), onFailure));
    const refusal = new ApiError('wrong code');
    await call.fail(refusal);
    // A screen with its own handler gets the error and a function. No alert shows until the
    // handler calls that function, which shows it in the usual way.
    expect(onFailure).toHaveBeenCalledWith(refusal, expect.any(Function));
    expect(result.current.errorApiResponse.showAlert).toBe(false);
    act(() => onFailure.mock.lastCall![1]());
    expect(result.current.errorApiResponse.showAlert).toBe(true);

    const warn = jest.spyOn(console, 'warn').mockReturnValue();
    const unsendable = () => fetchData.downloadFile(1, '..');
    // Whatever goes wrong in the call itself must also end the loading and show the alert, or the
    // screen would wait for good.
    await act(async () => result.current.send('download', unsendable, jest.fn()));
    expect(result.current).toMatchObject({
      isLoading: false,
      errorApiResponse: { showAlert: true },
    });
    expect(warn).toHaveBeenCalledTimes(1);
    warn.mockRestore();
  });

  test('an answer that the screen can’t use is a failure', async () => {
    const warn = jest.spyOn(console, 'warn').mockReturnValue();
    const { result } = renderHook(useRequests);
    const call = heldCall<{ name: string } | null>();
    // Given null, this throws a TypeError inside the answer handler, after the call itself has
    // succeeded. That must end the loading and raise the alert just as a failed call does.
    const greet = (answer: { name: string } | null) => answer!.name.toUpperCase();
    act(() => result.current.load('member', call.call, greet));
    await call.answer(null);
    expect(result.current).toMatchObject({
      isLoading: false,
      errorApiResponse: { showAlert: true, title: 'Une erreur est survenue' },
    });
    expect(warn).toHaveBeenCalledWith(expect.any(TypeError));
    warn.mockRestore();
  });
});

describe('a list that comes page by page', () => {
  const answered = (data: FolderPage<string>): ApiResponse<FolderPage<string>> => ({
    status: 200,
    data,
    headers: {},
  });
  // Three pages in all, 0 to 2, each with one item named after filter and number, so "a1" is page
  // 1 of filter "a".
  const pageOf = async (filter: string, page: number) =>
    answered({ content: [`${filter}${page}`], last: page === 2 });

  test('pages follow one another until the last', async () => {
    const loadPage = jest.fn(pageOf);
    const { result } = renderHook(() => usePagedList<string, string>(loadPage, 'a'));
    await waitFor(() => expect(result.current.items).toEqual(['a0']));
    // Each round reads `result.current` anew, because `loadNext` works from the pages of its own
    // render. The first two rounds fetch pages 1 and 2; the other two stop at `last`, which makes
    // three calls with the first page.
    for (let scrolls = 0; scrolls < 4; scrolls += 1)
      await act(async () => result.current.loadNext());
    expect(result.current.items).toEqual(['a0', 'a1', 'a2']);
    expect(loadPage).toHaveBeenCalledTimes(3);
  });

  test('a page that failed is asked for again', async () => {
    const loadPage = jest.fn(pageOf);
    const { result } = renderHook(() => usePagedList<string, string>(loadPage, 'a'));
    await waitFor(() => expect(result.current.items).toHaveLength(1));
    // Only the next call fails; later ones go to `pageOf` again. The failed page was not added, so
    // the number of pages is still 1 and the next `loadNext` asks for page 1 once more.
    loadPage.mockRejectedValueOnce(new ApiError('Network Error'));
    await act(async () => result.current.loadNext());
    expect(result.current).toMatchObject({ items: ['a0'], errorApiResponse: { showAlert: true } });
    await act(async () => result.current.loadNext());
    expect(result.current.items).toEqual(['a0', 'a1']);
  });

  test('while the first page is missing no other is asked for', async () => {
    const loadPage = jest.fn(pageOf);
    const { result } = renderHook(() => usePagedList<string, string>(loadPage, 'a'));
    await waitFor(() => expect(result.current.items).toHaveLength(1));
    const first = heldCall<ApiResponse<FolderPage<string>>>();
    // `mockClear` forgets the calls made so far but keeps `pageOf` as the implementation, so the
    // list checked at the end starts with the reload.
    loadPage.mockClear().mockImplementationOnce(first.call);
    act(() => result.current.reload());
    // The reload has emptied the pages, so `loadNext` does nothing, both while page 0 is on its
    // way and after it has failed. Otherwise it could start the list without its beginning.
    act(() => result.current.loadNext());
    await first.fail(new ApiError('Network Error'));
    act(() => result.current.loadNext());
    expect(loadPage.mock.calls).toEqual([['a', 0]]);
  });

  test('its items are the same until they change', async () => {
    const { result, rerender } = renderHook(() => usePagedList<string, string>(pageOf, 'a'));
    await waitFor(() => expect(result.current.items).toHaveLength(1));
    const { items } = result.current;
    rerender();
    // `toBe` compares identity: a render without new pages must not make a new array, or whatever
    // depends on `items` would run again.
    expect(result.current.items).toBe(items);
  });

  test('another filter starts anew, and a page of the old one is dropped', async () => {
    const late = heldCall<ApiResponse<FolderPage<string>>>();
    const loadPage = jest.fn(pageOf);
    const { result } = renderHook(() => usePagedList<string, string>(loadPage, 'a'));
    await waitFor(() => expect(result.current.items).toHaveLength(1));
    // Holds page 1 of filter "a", which `loadNext` asks for, until the list has moved on to "b".
    loadPage.mockImplementationOnce(late.call);
    act(() => result.current.loadNext());
    const { reload } = result.current;
    await act(async () => result.current.setFilter('b'));
    await act(async () => result.current.loadNext());
    // If this page were not dropped, its handler would set the pages to those of its own render
    // plus this one, and "a0", "a1" would replace the items of "b".
    await late.answer(answered({ content: ['a1'], last: true }));
    expect(result.current.items).toEqual(['b0', 'b1']);
    // A screen that was opened before still has the old function.
    await act(async () => reload());
    // The old `reload` only raises a counter, and the effect then loads with the current filter.
    // The list therefore restarts at page 0 of "b", without "b1".
    expect(result.current.items).toEqual(['b0']);
  });
});
