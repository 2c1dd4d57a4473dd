/*
 * Keeps the account summary and the history for the bank account page, and controls the history
 * sheet. The summary starts from the navigation data; if there is some, both are fetched on
 * opening, and both are fetched again after a change reported through `useChanges`. The two
 * fetchers take `load` or `update` as an argument, so the caller decides how openly they run.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { navigate, navigationType, type ScreenProps } from '../../../core/navigation/navigate';
import { ScreenNames } from '../../../core/navigation/ScreenNames';
import { useChanges } from '../../../core/requests/changes';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import type { RibDemande } from '../../../core/server/records/rib';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { useIsOnTop } from '../../../ui/layer/useIsOnTop';
import { useRejectedDocument } from '../kit/rib/useRejectedDocument';

export type RibProps = ScreenProps<'ribScreen'>;

const ignore = () => undefined;

/** The member's bank account, and what he has asked for. */
export function useRibScreen({ componentId, data, otherData }: RibProps, requests: Requests) {
  const { load, update, pending } = requests;
  const isOnTop = useIsOnTop();
  // Null means no account; if it starts so, only a reported change fetches one.
  const [ribs, setRibs] = useState(data ?? null);
  const [ribHistoriques, setRibHistoriques] = useState<RibDemande[] | null>(null);
  const historySheet = useRef<BottomSheetHandle>(null);

  // A failure is ignored and leaves the list as it was.
  const getRibHistory = (run = load) =>
    run('history', fetchData.getRibHistory, (answer) => setRibHistoriques(answer.data), ignore);

  /** `onFailure` takes the place of the alert. */
  const getAccount = (run = load, onFailure?: () => void) =>
    run(
      'account',
      fetchData.getUserInfo,
      ({ data: { pdhDashboard, amcDashboard } }) =>
        setRibs(pdhDashboard?.rib ?? amcDashboard?.rib ?? null),
      onFailure,
    );

  const open = useEffectEvent(() => {
    if (!data) return;
    // Dashboards load seldom: the insurer may have moved on since.
    getAccount(update, ignore);
    getRibHistory();
  });
  // The effect event is no dependency, so later `data` does not fetch again.
  useEffect(() => open(), []);

  useChanges(() => {
    // Openly beneath another screen: who comes back must not take the old state for the outcome.
    const run = isOnTop ? update : load;
    // Without `onFailure`, unlike on opening, a failure here raises the alert.
    getAccount(run);
    getRibHistory(run);
  });

  const openHistorySheet = () => historySheet.current?.open();

  // For the document, any status but 'R' ends as null, which `useRejectedDocument` takes as
  // nothing to fetch.
  return {
    ribs,
    history: {
      ribDemandes: ribHistoriques,
      isLoading: pending.has('history'),
      // Wrapped so that an argument from the caller, such as a press event, cannot land in `run`.
      load: () => getRibHistory(),
    },
    historySheet,
    rejectedDocument: useRejectedDocument((ribs?.statusCode === 'R' && ribs.id) || null, requests),

    showHistory() {
      fireTag(AnalyticsTags.historyUpdateRib);
      openHistorySheet();
    },

    navigateToRibDetails(demande: RibDemande) {
      // Closed before the push; the last argument below opens it again on the way back.
      historySheet.current?.close();
      navigate(
        navigationType.push,
        ScreenNames.historiqueRibDetails,
        componentId,
        demande,
        otherData,
        undefined,
        openHistorySheet,
      );
    },
  };
}
