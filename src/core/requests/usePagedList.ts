import { useCallback, useEffect, useRef, useState } from 'react';
import type { ApiResponse } from '../server/http';
import type { FolderPage } from '../server/records/folders';
import { useRequests } from './useRequests';

/**
 * A list that the servers give page by page, the first at once and again for every other filter.
 * `loadPage` is a server operation and stays the same; pages count from 0.
 */
export function usePagedList<Item, Filter>(
  loadPage: (filter: Filter, page: number) => Promise<ApiResponse<FolderPage<Item>>>,
  initialFilter: Filter,
) {
  const { pending, errorApiResponse, hideError, load, send } = useRequests();
  const [filter, setFilter] = useState(initialFilter);
  const [pages, setPages] = useState<FolderPage<Item>[]>([]);
  const operation = useRef(loadPage);
  const isLoading = pending.has('first page');
  const isLoadingNext = pending.has('next page');

  const reload = useCallback(() => {
    setPages([]);
    load(
      'first page',
      () => operation.current(filter, 0),
      ({ data }) => setPages([data]),
    );
  }, [filter, load]);

  useEffect(reload, [reload]);

  /** A page that failed is asked for again. */
  const loadNext = () => {
    if (isLoading || pages.length === 0 || pages.at(-1)?.last) return;
    send(
      'next page',
      () => operation.current(filter, pages.length),
      // Pages that were reloaded meanwhile have another one in this place, or none before it.
      ({ data }) => setPages((now) => (now === pages ? [...pages, data] : now)),
    );
  };

  return {
    items: pages.flatMap(({ content }) => content),
    filter,
    setFilter,
    isLoading,
    isLoadingNext,
    loadNext,
    reload,
    errorApiResponse,
    hideError,
  };
}
