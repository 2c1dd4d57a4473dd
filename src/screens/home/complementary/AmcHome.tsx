/*
 * Switches between the dashboard and the list of claims inside a common shell. The page and the
 * status that the list starts on sit in one state, changed through gotoHomeScreen and
 * gotoRepaymentScreen, which also count the visit. The tabs, the dashboard and the list all move
 * through these two functions.
 */
import { useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { ScreenProps } from '../../../core/navigation/navigate';
import type { MobileStatusFilter } from '../../../core/server/records/folders';
import { HomeShell } from '../kit/shell/HomeShell';
import { homeTabKeys } from '../kit/shell/homeTabKeys';
import { useHome } from '../kit/shell/useHome';
import { type AmcTabKey, amcTabs } from './amcTabs';
import { AmcListRepayement } from './claims/AmcListRepayement';
import { AmcDashboard } from './dashboard/AmcDashboard';

type Page = {
  pageIndex: AmcTabKey;
  /** The status that the list starts on; all of them when there is none. */
  selectedStatus?: MobileStatusFilter;
};

/**
 * Carries no status, so going back to the dashboard also forgets the one chosen before.
 */
const dashboard: Page = { pageIndex: homeTabKeys.home };

/** Where members with a complementary contract arrive. */
export function AmcHome({ componentId }: ScreenProps) {
  const home = useHome(componentId, { alwaysRegisters: true });
  const [{ pageIndex, selectedStatus }, show] = useState(dashboard);

  function gotoHomeScreen() {
    fireTag(AnalyticsTags.amcDashbard);
    // Runs on every way back to the dashboard, whether by its tab or from the list.
    home.getNotifications();
    show(dashboard);
  }

  // The dashboard can name a status here. The tab calls it without one, which leaves
  // selectedStatus undefined and lets the list start on all claims.
  function gotoRepaymentScreen(status?: MobileStatusFilter) {
    fireTag(AnalyticsTags.amcReimbursementList);
    show({ pageIndex: homeTabKeys.repayement, selectedStatus: status });
  }

  return (
    <HomeShell
      home={home}
      tabs={amcTabs}
      current={pageIndex}
      onSelect={(key) => (key === homeTabKeys.home ? gotoHomeScreen() : gotoRepaymentScreen())}
      showsAllLabels
    >
      {pageIndex === homeTabKeys.home ? (
        <AmcDashboard
          componentId={componentId}
          home={home}
          gotoRepaymentScreen={gotoRepaymentScreen}
        />
      ) : (
        <AmcListRepayement
          componentId={componentId}
          selectedStatus={selectedStatus}
          gotoHomeScreen={gotoHomeScreen}
        />
      )}
    </HomeShell>
  );
}
