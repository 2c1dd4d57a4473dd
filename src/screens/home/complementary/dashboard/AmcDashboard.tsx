/*
 * Shows the dashboard of complementary contracts inside a provider for the guided tour. The inner
 * component loads its data through useDashboard, asks useFirstTour whether the tiles must wait,
 * and hands guarded actions to AmcDocsRaccourcies. The provider has to be the outer component,
 * because the hook and the tour zones are used below it.
 */
import { useState } from 'react';
import { navigate, navigationType } from '../../../../core/navigation/navigate';
import { ScreenNames } from '../../../../core/navigation/ScreenNames';
import { contractType } from '../../../../core/tables/contractType';
import { LHTourGuideProvider } from '../../../../ui/tour/LHTourGuideProvider';
import { useFirstTour } from '../../../../ui/tour/useFirstTour';
import { DashboardFrame } from '../../kit/dashboard/DashboardFrame';
import { useDashboard } from '../../kit/dashboard/useDashboard';
import type { AmcDashboardProps } from '../../kit/shell/types';
import { AmcDocsRaccourcies } from './AmcDocsRaccourcies';

/** The first tab of the home of complementary contracts. */
export const AmcDashboard = (props: AmcDashboardProps) => (
  <LHTourGuideProvider>
    <Dashboard {...props} />
  </LHTourGuideProvider>
);

/** Most of it stays still until the member has seen the tour of its tiles. */
function Dashboard({ componentId, home, gotoRepaymentScreen }: AmcDashboardProps) {
  const dashboard = useDashboard(componentId, {
    part: 'amcDashboard',
    sosCardKey: 'updateInfoSosAmc',
  });
  // Starts hidden and is switched on by the callback given to useFirstTour; hiding the bubble
  // switches it off again.
  const [showsInfoHint, setInfoHint] = useState(false);
  // Only an exact false locks the dashboard; any other value of the hook leaves the tiles usable.
  const isLocked = useFirstTour('amcDashboard', () => setInfoHint(true)) === false;

  // Hands getUserInfo to the claim screen as a function, not its result, so that screen decides
  // when it runs.
  const gotoAmcDeposit = () =>
    navigate(
      navigationType.push,
      ScreenNames.createAmc,
      componentId,
      undefined,
      undefined,
      dashboard.getUserInfo,
    );

  // For the tiles, isLocked || action stops at true and the action is not called. The menu entry
  // calls gotoRepaymentScreen without arguments, so nothing the menu might pass is mistaken for a
  // status.
  return (
    <DashboardFrame
      home={home}
      dashboard={dashboard}
      menuType={contractType.amcAmo}
      menu={{ goToNewPecScreen: gotoAmcDeposit, gotoRepaymentScreen: () => gotoRepaymentScreen() }}
      onSeeProfile={() => undefined}
      isLocked={isLocked}
    >
      <AmcDocsRaccourcies
        benifit={dashboard.mainBenifit}
        homeData={dashboard.homeData}
        avatar={dashboard.avatar}
        gotoRepaymentScreen={(status) => isLocked || gotoRepaymentScreen(status)}
        gotoAmcDeposit={() => isLocked || gotoAmcDeposit()}
        showProfilDetails={() => dashboard.showProfilDetails()}
        hint={{ isShown: showsInfoHint, hide: () => setInfoHint(false) }}
      />
    </DashboardFrame>
  );
}
