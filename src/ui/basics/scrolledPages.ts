import { Platform } from 'react-native';
import { isRTL } from '../../core/i18n/i18n';
import { platforms } from '../../core/settings/platforms';

type Scrolled = {
  contentOffset: { x: number };
  contentSize: { width: number };
  layoutMeasurement: { width: number };
};

/**
 * How far a pager has been scrolled, in pages. In Arabic the first page is at the right, and each
 * system counts in its own way there: browsers from 0 down, iPhones from the first page, Android
 * from the left edge.
 */
export function scrolledPages(
  { contentOffset: { x }, contentSize, layoutMeasurement: { width } }: Scrolled,
  countsFromLastPage = Platform.OS === platforms.android && isRTL(),
): number {
  return (countsFromLastPage ? contentSize.width - width - x : Math.abs(x)) / width;
}
