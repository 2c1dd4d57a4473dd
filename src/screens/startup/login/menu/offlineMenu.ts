/*
 * Defines the entries of the logged-out menu in two steps: one function binds the actions to the
 * drawer and to the screen below, the other lays them out in titled sections. The actions of the
 * first are the input of the second, so a new entry needs a line in both.
 */
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { pushFrom } from '../../../../core/navigation/pushFrom';
import { ScreenNames } from '../../../../core/navigation/ScreenNames';
import { drawerActions } from '../../../../shared/menus/drawerActions';
import { entry, type SideMenuSection, section } from '../../../../shared/menus/SideMenu';

/** What the entries of the menu do while nobody is logged in. */
export function sideDrawerOfflineCallBacks(
  closeDrawer: () => void,
  componentId: string,
  showOnboardingHelp: () => void,
  showProspecting: () => void,
) {
  // Both close the drawer. atOnce runs the action straight after asking for that; onceClosed holds
  // it back until the delay for closing has passed, as for the carousel and the help, which the
  // login screen shows itself.
  const { atOnce, onceClosed } = drawerActions(closeDrawer);
  // Binds the screen to push from, so that open(name) gives a handler and does not navigate yet.
  const open = pushFrom(componentId);
  return {
    navigateToAbout: atOnce(AnalyticsTags.menuAbout, open(ScreenNames.about)),
    navigateToLegalMention: atOnce(AnalyticsTags.menuLegalNotice, open(ScreenNames.legalNotice)),
    navigateToUsefulNumbers: atOnce(
      AnalyticsTags.menuEmergency,
      open(ScreenNames.emergencyNumbers),
    ),
    navigateToProspecting: onceClosed(null, showProspecting),
    navigateToContactUs: onceClosed(AnalyticsTags.menuContactUs, showOnboardingHelp),
  };
}

/**
 * Sections and entries appear in the order written here. The parameter type follows the return
 * type above, so renaming an action there breaks the build here.
 */
export const offlineMenuListItemGenerator = (
  callbacks: ReturnType<typeof sideDrawerOfflineCallBacks>,
): SideMenuSection[] => [
  section(
    'side_drawer_app_title',
    entry('side_drawer_about', 'information-outline', callbacks.navigateToAbout),
    entry('side_drawer_legal_notice', 'scale-balance', callbacks.navigateToLegalMention),
  ),
  section(
    'side_drawer_useful_services_title',
    entry(
      'side_drawer_emergency_numbers',
      'phone-alert-outline',
      callbacks.navigateToUsefulNumbers,
    ),
    entry('side_drawer_prospecting', 'umbrella-outline', callbacks.navigateToProspecting),
  ),
  section(
    'side_drawer_contacts_title',
    entry('side_drawer_contact_us', 'headset', callbacks.navigateToContactUs),
  ),
];
