/*
 * Binds each entry of the member's menu to what it does: push a screen, call the dashboard under
 * the drawer, or hand over a reload. Each action is wrapped by `drawerActions`, which counts the
 * tap and closes the drawer before the action runs. The result is made for one set of data and has
 * to be built again when that changes, as the menu does on each render.
 */
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { pushFrom } from '../../../../core/navigation/pushFrom';
import { ScreenNames } from '../../../../core/navigation/ScreenNames';
import type { Adherent, PdhDashboard } from '../../../../core/server/records/member';
import { faqMode } from '../../../../core/tables/faq';
import { drawerActions } from '../../../../shared/menus/drawerActions';

/** What the menu reads of a member's dashboard, whichever contract that belongs to. */
export type HomeData = Pick<PdhDashboard, 'modifyRib' | 'rib'>;

/** What the dashboard under the drawer does. The last three are for health contracts only. */
export type ScreenCallbacks = {
  goToNewPecScreen: () => void;
  gotoRepaymentScreen: () => void;
  showOnboardingHelp: () => void;
  gotoPecScreen?: () => void;
  gotoDevisScreen?: () => void;
  gotoDevisDeposit?: () => void;
};

/**
 * A missing `homeData` and a null one count alike: both lead to a null `rib`.
 */
type MemberData = {
  homeData?: HomeData | null;
  userInfo: Adherent;
  /** Loads the member's record again. */
  reload: () => void;
};

/**
 * Derived from the function, so an entry added there is known to the menu generator without a
 * second declaration.
 */
export type SideDrawerCallBacks = ReturnType<typeof sideDrawerCallBacks>;

/** What the entries of the member's menu do. */
export function sideDrawerCallBacks(
  closeDrawer: () => void,
  componentId: string,
  screen: ScreenCallbacks,
  { homeData, userInfo, reload }: MemberData,
) {
  // `atOnce` acts within the tap, `onceClosed` 400 ms after it. A null tag, as for the quote
  // deposit, means that nothing is counted.
  const { atOnce, onceClosed } = drawerActions(closeDrawer);
  // `open` returns a function and pushes only when that is called, but its inputs are fixed now:
  // the bank account screen gets the `rib` and `userInfo` of this build. The dashboard's own
  // functions sit in arrows instead and are looked up at the tap; an absent optional one is
  // skipped.
  const open = pushFrom(componentId);
  const tags = AnalyticsTags;
  return {
    navigateToResetPassword: atOnce(tags.menuChangePassword, open(ScreenNames.resetPassword)),
    navigateToChangeId: atOnce(tags.menuChangeId, open(ScreenNames.changeUserIds)),
    navigateToBiometrics: atOnce(tags.menuBiometry, open(ScreenNames.biometricScreen)),

    navigateToCreatePec: onceClosed(tags.menuAddPec, () => screen.goToNewPecScreen()),
    navigateToChangeRib: atOnce(
      tags.menuRib,
      open(ScreenNames.ribScreen, homeData?.rib ?? null, userInfo),
    ),
    navigateToDevisDeposit: atOnce(null, () => screen.gotoDevisDeposit?.()),

    gotoRepaymentScreen: atOnce(tags.menuRepaymentList, () => screen.gotoRepaymentScreen()),
    gotoDevisScreen: atOnce(tags.menuDevisList, () => screen.gotoDevisScreen?.()),
    gotoPecScreen: atOnce(tags.menuPecList, () => screen.gotoPecScreen?.()),

    navigateToApprovedEstablishments: onceClosed(
      tags.menuApprouvedEstablishment,
      open(ScreenNames.approvedEstablishment),
    ),
    navigateToPharmacy: onceClosed(tags.menuPharmacy, open(ScreenNames.pharmaciesScreen)),
    navigateToLumoSos: atOnce(tags.menuLumoSos, open(ScreenNames.lumoSos)),
    navigateToMedicalAppointments: atOnce(
      tags.menuMedicalAppointment,
      open(ScreenNames.medicalAppointment),
    ),

    navigateToContactUs: onceClosed(tags.menuUserContactUs, () => screen.showOnboardingHelp()),
    navigateToHelpSection: atOnce(
      tags.helpSectionAccess,
      open(ScreenNames.helpSection, () => reload()),
    ),
    navigateToLegalMention: atOnce(tags.menuUserLegalNotice, open(ScreenNames.legalNotice)),
    navigateToFaq: atOnce(tags.menuFaq, open(ScreenNames.faqScreen, faqMode.connected)),
  };
}
