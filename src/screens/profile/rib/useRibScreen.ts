import { useCallback, useEffect, useRef, useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { navigate, navigationType, type ScreenProps } from '../../../core/navigation/navigate';
import { ScreenNames } from '../../../core/navigation/ScreenNames';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import type { RibDemande } from '../../../core/server/records/rib';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { useRejectedDocument } from '../kit/rib/useRejectedDocument';

export type RibProps = ScreenProps<'ribScreen'>;

const ignore = () => undefined;

/** The member's bank account, and what he has asked for. */
export function useRibScreen({ componentId, data, otherData }: RibProps, requests: Requests) {
  const { load, pending } = requests;
  const [ribs, setRibs] = useState(data ?? null);
  const [ribHistoriques, setRibHistoriques] = useState<RibDemande[] | null>(null);
  const [hasAsked, setAsked] = useState(false);
  const historySheet = useRef<BottomSheetHandle>(null);

  const getRibHistory = useCallback(
    () =>
      load('history', fetchData.getRibHistory, (answer) => setRibHistoriques(answer.data), ignore),
    [load],
  );

  /** `onFailure` takes the place of the alert. */
  const update = useCallback(
    (onFailure?: () => void) => {
      load(
        'account',
        fetchData.getUserInfo,
        ({ data: { pdhDashboard, amcDashboard } }) =>
          setRibs(pdhDashboard?.rib ?? amcDashboard?.rib ?? null),
        onFailure,
      );
      getRibHistory();
    },
    [load, getRibHistory],
  );

  // Dashboards load seldom: the insurer, or the member himself, may have moved on since.
  const hasAccount = Boolean(data);
  useEffect(() => {
    if (hasAccount) update(ignore);
  }, [hasAccount, update]);

  /** The member has asked for another account. */
  function refresh() {
    setAsked(true);
    update();
  }

  const openHistorySheet = () => historySheet.current?.open();

  return {
    ribs,
    /** What shows can be used while the servers are only asked whether it still holds. */
    isLoading: [...pending].some((purpose) => hasAsked || purpose !== 'account'),
    history: {
      ribDemandes: ribHistoriques,
      isLoading: pending.has('history'),
      load: getRibHistory,
    },
    historySheet,
    rejectedDocument: useRejectedDocument((ribs?.statusCode === 'R' && ribs.id) || null, requests),
    refresh,

    showHistory() {
      fireTag(AnalyticsTags.historyUpdateRib);
      openHistorySheet();
    },

    navigateToRibDetails(demande: RibDemande) {
      historySheet.current?.close();
      navigate(
        navigationType.push,
        ScreenNames.historiqueRibDetails,
        componentId,
        demande,
        otherData,
        refresh,
        openHistorySheet,
      );
    },
  };
}
