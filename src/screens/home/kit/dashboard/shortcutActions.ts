/*
 * Builds the callbacks behind a dashboard's shortcuts, all of which push a screen from the same
 * component. Some are wrapped before they are returned: `unlessLocked` lets the caller hold back
 * two of them, and `counted` fires an analytics tag first.
 */
import { type AnalyticsTag, AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { pushFrom } from '../../../../core/navigation/pushFrom';
import { ScreenNames } from '../../../../core/navigation/ScreenNames';
import { faqMode } from '../../../../core/tables/faq';

type Act = () => void;

/** What the shortcuts of a dashboard open. */
export function shortcutActions(
  { componentId, getUserInfo }: { componentId: string; getUserInfo: Act },
  unlessLocked: (act: Act) => Act,
  sosEvent?: AnalyticsTag,
) {
  const open = pushFrom(componentId);
  // Returns a new function, so nothing is fired or opened before the press. Without an event, as
  // when `sosEvent` is left out, the screen opens uncounted.
  const counted = (event: AnalyticsTag | undefined, act: Act) => () => {
    if (event) fireTag(event);
    act();
  };
  return {
    showBloodCentersScreen: open(ScreenNames.bloodCenters),
    gotoPharmaciesScreen: unlessLocked(open(ScreenNames.pharmaciesScreen)),
    gotoApprovedEstablishment: unlessLocked(open(ScreenNames.approvedEstablishment)),
    // The member may leave his emergency contact there.
    goToLumoSos: counted(sosEvent, open(ScreenNames.lumoSos, undefined, undefined, getUserInfo)),
    goToMedicalAppointment: open(ScreenNames.medicalAppointment),
    goToFaq: counted(AnalyticsTags.faqConnected, open(ScreenNames.faqScreen, faqMode.connected)),
  };
}
