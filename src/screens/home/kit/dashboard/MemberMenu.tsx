import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { AppManager } from '../../../../core/session/AppManager';
import { OnboardingHelp } from '../../../../shared/onboardingHelp/OnboardingHelp';
import { OnlineSideMenu } from '../menu/OnlineSideMenu';
import type { ScreenCallbacks } from '../menu/sideDrawerCallBacks';
import { LogoutAlert } from './LogoutAlert';
import type { DashboardState } from './useDashboard';

/** The menu itself, or what it leads to on the dashboard below: one at a time. */
export type MenuPart = 'menu' | 'logout' | 'help';

type Props = {
  dashboard: DashboardState;
  shown: MenuPart | null;
  show: (part: MenuPart | null) => void;
  /** Chooses the entries, whatever the member's own contract is called. */
  type: string;
  /** What those entries do that open something of this home; null: no menu yet. */
  actions: Omit<ScreenCallbacks, 'showOnboardingHelp'> | null;
};

/** The menu over a dashboard, the question before a logout and the call centre. */
export function MemberMenu({ dashboard, shown, show, type, actions }: Props) {
  const { userInfo, mainBenifit, showProfilDetails } = dashboard;
  const hide = () => show(null);
  return (
    <>
      {userInfo && mainBenifit && actions && (
        <OnlineSideMenu
          showSideDrawer={shown === 'menu'}
          closeDrawer={hide}
          componentId={dashboard.componentId}
          userInfo={userInfo}
          mainBenifit={mainBenifit}
          avatar={dashboard.avatar}
          homeData={dashboard.homeData}
          contractType={type}
          screen={{ ...actions, showOnboardingHelp: () => show('help') }}
          showProfilDetails={(showEditPhoto) => {
            hide();
            showProfilDetails(showEditPhoto);
          }}
          downloadLettreAffiliation={dashboard.downloadLettreAffiliation}
          logOut={() => {
            fireTag(AnalyticsTags.profileLogout);
            show('logout');
          }}
          reload={dashboard.start}
        />
      )}
      <LogoutAlert
        showModal={shown === 'logout'}
        firstButtonFunction={() => {
          fireTag(AnalyticsTags.confirmLogoutNo);
          hide();
        }}
        secondButtonFunction={() => {
          fireTag(AnalyticsTags.confirmLogoutYes);
          hide();
          void AppManager.logOut();
        }}
      />
      <OnboardingHelp show={shown === 'help'} callback={hide} />
    </>
  );
}
