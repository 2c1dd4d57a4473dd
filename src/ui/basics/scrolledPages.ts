import { Platform } from 'react-native';
import { isRTL } from '../../core/i18n/i18n';

type Scrolled = {
  contentOffset: { x: number };
  contentSize: { width: number };
  layoutMeasurement: { width: number };
};

/**
 * How far a pager has been scrolled, in pages. In Arabic the first page is at the right: browsers
 * count from 0 down there, phones from the left edge.
 */
export function scrolledPages({
  contentOffset: { x },
  contentSize,
  layoutMeasurement: { width },
}: Scrolled): number {
  const countsFromLastPage = Platform.OS !== 'web' && isRTL();
  return (countsFromLastPage ? contentSize.width - width - x : Math.abs(x)) / width;
}
