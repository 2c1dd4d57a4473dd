/*
 * Builds the handlers of the welcome view for one navigation component. Most of them are wrapped
 * in `counted`, which sends an analytics tag before it acts; the three that show places of care
 * open their screen without one.
 */
import { type AnalyticsTag, AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { pushFrom } from '../../../core/navigation/pushFrom';
import { ScreenNames } from '../../../core/navigation/ScreenNames';
import { faqMode } from '../../../core/tables/faq';

type Act = () => void;

/**
 * Returns a handler and runs nothing yet. The handler takes no arguments, so a press event given
 * to it does not reach `act`.
 */
const counted = (event: AnalyticsTag, act: Act) => () => {
  fireTag(event);
  act();
};

/** What the buttons and the shortcuts of the welcome view do. */
export function welcomeActions(
  componentId: string,
  showKeycloakView: Act,
  showOnboardingHelp: Act,
) {
  // `open(screen)` gives back an `Act`, so it can be passed to `counted` or used as a handler
  // directly.
  const open = pushFrom(componentId);
  return {
    signIn: counted(AnalyticsTags.accederEspace, showKeycloakView),
    signUp: counted(AnalyticsTags.newAccont, open(ScreenNames.registration)),
    onHelpButtonPress: counted(AnalyticsTags.needhelp, showOnboardingHelp),

    goToOfflinePecScreen: counted(
      AnalyticsTags.pecExternRequest,
      open(ScreenNames.pecOfflineScreen),
    ),
    showBloodCentersScreen: open(ScreenNames.bloodCenters),
    goToPharmacies: open(ScreenNames.pharmaciesScreen),
    gotoApprovedEstablishment: open(ScreenNames.approvedEstablishment),
    goToLumoSos: counted(AnalyticsTags.lumoSosNotConnected, open(ScreenNames.lumoSos)),
    goToFaq: counted(AnalyticsTags.faqNotConnected, open(ScreenNames.faqScreen, faqMode.anonymous)),
  };
}
