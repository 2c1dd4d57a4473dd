import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import type { ApiResponse } from '../server/http';
import type { FolderPage } from '../server/records/folders';
import { useChanges } from './changes';
import { useRequests } from './useRequests';

const noPages: never[] = [];

/**
 * A list that the servers give page by page, the first at once and again for every other filter.
 * `loadPage` is a server operation and stays the same; pages count from 0.
 */
export function usePagedList<Item, Filter>(
  loadPage: (filter: Filter, page: number) => Promise<ApiResponse<FolderPage<Item>>>,
  initialFilter: Filter,
) {
  const { isLoading: isAsking, errorApiResponse, hideError, load, send } = useRequests();
  const [filter, setFilter] = useState(initialFilter);
  const [pages, setPages] = useState<FolderPage<Item>[]>(noPages);
  const [reloads, setReloads] = useState(0);
  const operation = useRef(loadPage);

  // Before anything is painted: no list looks empty, or like another one, for a moment.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs again for each reload
  useLayoutEffect(() => {
    setPages(noPages);
    load(
      'page',
      () => operation.current(filter, 0),
      ({ data }) => setPages([data]),
    );
  }, [filter, reloads, load]);

  /**
   * Takes the place of whatever page is still on its way. Stays the same: other screens call it, also
   * when the list shows another filter by then, or has gone.
   */
  const reload = useCallback(() => setReloads((before) => before + 1), []);
  useChanges(reload);

  /** The next page, or the one that failed before. Nothing while the first one is missing. */
  const loadNext = () => {
    if (pages.length === 0 || pages.at(-1)?.last) return;
    send(
      'page',
      () => operation.current(filter, pages.length),
      ({ data }) => setPages([...pages, data]),
    );
  };

  const items = useMemo(() => pages.flatMap(({ content }) => content), [pages]);

  return {
    /** The same until they change. */
    items,
    filter,
    setFilter,
    isLoading: isAsking && pages.length === 0,
    /** The first page has failed: nobody knows whether there is anything. */
    isMissing: !isAsking && pages.length === 0,
    isLoadingNext: isAsking && pages.length > 0,
    loadNext,
    reload,
    errorApiResponse,
    hideError,
  };
}
