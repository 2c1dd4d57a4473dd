import { useCallback, useEffect, useState } from 'react';
import { usePagedList } from '../../../../core/requests/usePagedList';
import { useRequests } from '../../../../core/requests/useRequests';
import type { ApiResponse } from '../../../../core/server/http';
import type { FolderPage } from '../../../../core/server/records/folders';
import { storedMember } from '../../../../core/session/memberRecord';
import { dates, type PeriodKey } from '../../../../core/tables/dates';
import { folderStatus } from '../../../../core/tables/folders';
import { reorderBenifits } from '../../../../ui/beneficiaries/reorderBenifits';

export type ListFilter<Status extends string> = {
  status: Status;
  period: PeriodKey;
  /** The number of a beneficiary, or 0 for all. */
  beneficiary: string | 0;
};

/** Whom the list can be narrowed to: everybody on the contract, whatever their state. */
async function readFamily() {
  const member = await storedMember();
  return { ...reorderBenifits(member?.beneficiaries, true), avatar: member?.avatar };
}

/**
 * One of the member's lists of folders, with its filters. It starts on `status`. `loadPage` is a
 * server operation and stays the same.
 */
export function useFolderList<Item, Status extends string>(
  loadPage: (filter: ListFilter<Status>, page: number) => Promise<ApiResponse<FolderPage<Item>>>,
  status: Status,
) {
  const { setFilter, ...list } = usePagedList<Item, ListFilter<Status>>(loadPage, {
    status,
    period: dates.all,
    beneficiary: 0,
  });
  const [family, setFamily] = useState<Partial<Awaited<ReturnType<typeof readFamily>>>>({});
  const [beneficiaryName, setBeneficiaryName] = useState<string | null>(null);
  const { load } = useRequests();

  const retrieveData = useCallback(() => load('family', readFamily, setFamily), [load]);
  useEffect(retrieveData, [retrieveData]);

  /** Also loads anew when nothing has changed: a member who chooses again wants to see something. */
  const narrow = useCallback(
    (change: Partial<ListFilter<Status>>) => setFilter((before) => ({ ...before, ...change })),
    [setFilter],
  );

  /** Loads anew without filters, with the member as he is stored by now. */
  const reset = useCallback(() => {
    retrieveData();
    setBeneficiaryName(null);
    // Every list has this status, whichever others it has.
    narrow({ status: folderStatus.allMobile as Status, period: dates.all, beneficiary: 0 });
  }, [retrieveData, narrow]);

  return { ...list, narrow, reset, family, beneficiaryName, setBeneficiaryName };
}

export type FolderListState<Item, Status extends string> = ReturnType<
  typeof useFolderList<Item, Status>
>;
