import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StatusBar, StyleSheet, View } from 'react-native';
import type { AnalyticsTag } from '../../../../core/analytics/AnalyticsTags';
import { scale } from '../../../../core/theme/windowDimensions';
import { SosContact } from '../../../../shared/sosContact/SosContact';
import { LoadingIndicator } from '../../../../ui/basics/LoadingIndicator';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { RequestError } from '../../../../ui/errors/RequestError';
import type { ScreenCallbacks } from '../menu/sideDrawerCallBacks';
import type { HomeNotices } from '../shell/types';
import { CertificateAlert } from './CertificateAlert';
import { Header } from './Header';
import { MemberMenu, type MenuPart } from './MemberMenu';
import { NpsView } from './NpsView';
import { PopUpCardSos } from './PopUpCardSos';
import { pageMargin } from './pageMargin';
import { Raccourcies } from './Raccourcies';
import { shortcutActions } from './shortcutActions';
import type { DashboardState } from './useDashboard';

type Props = {
  home: HomeNotices;
  dashboard: DashboardState;
  /** The contract whose menu this is: "1VU RORUZO" here, "AMC AMO" on the complementary one. */
  menuType: string;
  /** What the entries of the menu do that open something of this home; null: no menu yet. */
  menu: Omit<ScreenCallbacks, 'showOnboardingHelp'> | null;
  /** Counts the presses of the SOS shortcut. The complementary dashboard has none. */
  sosEvent?: AnalyticsTag;
  /**
   * What the link in the thanks for an emergency contact does after hiding them: the health
   * dashboard opens the profile, the complementary one does nothing.
   */
  onSeeProfile: () => void;
  /**
   * Keeps the page at its end and most buttons still: the complementary dashboard does so while its
   * first tour has not been seen (`useFirstTour(…) === false`).
   */
  isLocked?: boolean;
  /** The cards of this home. */
  children: ReactNode;
};

/** What both dashboards show around their own cards, and over them. */
export function DashboardFrame({ home, dashboard, isLocked = false, ...props }: Props) {
  const [shownMenu, showMenu] = useState<MenuPart | null>(null);
  const sosSheet = useSosSheet(home.sosNotices);
  const openSosSheet = () => sosSheet.current?.open();
  const page = useLockedPage(isLocked);
  const unlessLocked = (act: () => void) => () => {
    if (!isLocked) act();
  };

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Header
        benifit={dashboard.mainBenifit}
        badge={home.notViewed}
        openMenu={unlessLocked(() => props.menu && showMenu('menu'))}
        showNotif={unlessLocked(home.showNotif)}
        logout={unlessLocked(() => showMenu('logout'))}
      />
      <ScrollView
        {...page}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        {dashboard.isRead && (
          <>
            <Raccourcies
              showBloodCenters={dashboard.showBloodCenters}
              {...shortcutActions(dashboard, unlessLocked, props.sosEvent)}
            />
            {dashboard.asksForSosContact && (
              <PopUpCardSos
                openUpdateSheet={openSosSheet}
                cancelUpdate={dashboard.putSosContactOff}
              />
            )}
            {props.children}
          </>
        )}
      </ScrollView>

      <MemberMenu
        dashboard={dashboard}
        shown={shownMenu}
        show={showMenu}
        type={props.menuType}
        actions={props.menu}
      />
      <SosContact ref={sosSheet} onSeeProfile={props.onSeeProfile} />
      <NpsView {...dashboard.nps} />
      <CertificateAlert {...dashboard.certificate} />
      <LoadingIndicator isLoading={dashboard.isLoading} onCancel={dashboard.certificate.letGo} />
      <RequestError requests={dashboard} />
    </View>
  );
}

/** For a page that stands still at its end while it is locked, even if it had its size before. */
function useLockedPage(isLocked: boolean) {
  const page = useRef<ScrollViewInstance>(null);
  const scrollToEnd = useCallback(() => {
    if (isLocked) page.current?.scrollToEnd({ animated: false });
  }, [isLocked]);
  useEffect(scrollToEnd, [scrollToEnd]);
  return { ref: page, scrollEnabled: !isLocked, onContentSizeChange: scrollToEnd };
}

/** The sheet for the emergency contact opens at each notice that comes while the dashboard shows. */
function useSosSheet(notices: number) {
  const sheet = useRef<BottomSheetHandle>(null);
  const seen = useRef(notices);
  useEffect(() => {
    if (notices > seen.current) sheet.current?.open();
    seen.current = notices;
  }, [notices]);
  return sheet;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: scale(16), paddingVertical: scale(16), paddingHorizontal: pageMargin },
});
