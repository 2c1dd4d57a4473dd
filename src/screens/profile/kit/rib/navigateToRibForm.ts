/*
 * Reports the wish for another account to analytics, then pushes the form with the present account
 * number as its data and the caller's `otherData` passed on.
 */
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { navigate, navigationType, type ScreenProps } from '../../../../core/navigation/navigate';
import { ScreenNames } from '../../../../core/navigation/ScreenNames';

/** Asks for another account in place of `rib`. */
export function navigateToRibForm(
  { componentId, otherData }: Omit<ScreenProps<'updateRibPage'>, 'data'>,
  rib?: string | null,
): void {
  fireTag(AnalyticsTags.updateRib);
  navigate(navigationType.push, ScreenNames.updateRibPage, componentId, rib, otherData);
}
