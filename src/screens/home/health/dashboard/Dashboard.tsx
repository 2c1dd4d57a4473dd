/*
 * Builds the first tab of the health home from the data of useDashboard and the navigation
 * functions of its parent. Deposit actions are made here once and shared by the menu and the
 * shortcut card, so both lead to the same screens. Below the shortcuts come the latest folders and
 * those not yet qualified, both fed from homeData, which may be missing.
 */
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { navigateToCreatePec } from '../../../../core/navigation/folderScreens';
import { pushFrom } from '../../../../core/navigation/pushFrom';
import { ScreenNames } from '../../../../core/navigation/ScreenNames';
import { contractType } from '../../../../core/tables/contractType';
import { DashboardFrame } from '../../kit/dashboard/DashboardFrame';
import { useDashboard } from '../../kit/dashboard/useDashboard';
import type { DashboardProps } from '../../kit/shell/types';
import { DocsRaccourcies } from './DocsRaccourcies';
import { LastDocs } from './LastDocs';
import { NotQualifiedFolders } from './NotQualifiedFolders';

/** The first tab of the home of health contracts. */
export function Dashboard({ componentId, home, ...props }: DashboardProps) {
  // The part and the card key tell the shared hook which dashboard it serves; the rest of this
  // component reads only from its result.
  const dashboard = useDashboard(componentId, {
    part: 'pdhDashboard',
    sosCardKey: 'updateInfoSos',
  });
  const { homeData, userInfo, getUserInfo, reload, showProfilDetails } = dashboard;

  // pushFrom first takes the screen it starts from and then the target, and what comes back is
  // used as a press handler. getUserInfo is handed over uncalled for the deposit screen to use.
  const gotoDevisDeposit = pushFrom(componentId)(
    ScreenNames.devisDepositScreen,
    undefined,
    undefined,
    getUserInfo,
  );

  // Passes reload along, so that the creation screen can have this dashboard fetched again. The
  // tag is fired here, which counts openings from the menu and from the card alike.
  function gotoNewPecScreen() {
    fireTag(AnalyticsTags.dashboardCreationPec);
    navigateToCreatePec(componentId, reload);
  }

  // The menu stays empty until homeData is there, while the shortcut card is shown regardless. A
  // missing record also gives NotQualifiedFolders an empty array in place of undefined.
  return (
    <DashboardFrame
      home={home}
      dashboard={dashboard}
      menuType={contractType.firstDirham}
      menu={
        homeData && {
          goToNewPecScreen: gotoNewPecScreen,
          gotoDevisDeposit,
          gotoRepaymentScreen: props.gotoRepaymentScreen,
          gotoDevisScreen: props.gotoDevisScreen,
          gotoPecScreen: props.gotoPecScreen,
        }
      }
      sosEvent={AnalyticsTags.lumoSosConnected}
      onSeeProfile={showProfilDetails}
    >
      <DocsRaccourcies
        benifit={dashboard.mainBenifit}
        avatar={dashboard.avatar}
        userContractType={userInfo?.contractType}
        showProfilDetails={showProfilDetails}
        downloadLettreAffiliation={dashboard.downloadLettreAffiliation}
        gotoNewPecScreen={gotoNewPecScreen}
        gotoDevisDeposit={gotoDevisDeposit}
      />
      <LastDocs
        docsInfo={homeData}
        pecInProgressDocs={props.pecInProgressDocs}
        repayementInProgressDocs={props.repayementInProgressDocs}
        devisInProgressDocs={props.devisInProgressDocs}
      />
      <NotQualifiedFolders folders={homeData?.notQualifiedFiles ?? []} />
    </DashboardFrame>
  );
}
