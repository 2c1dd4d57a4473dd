/*
 * Describes the two tabs of the complementary home, with their labels, icons and measures, for
 * AmcHome to hand to its shell.
 */
import { HomeTabIcon } from '../../../assets/tabs/HomeTabIcon';
import { ListTabIcon } from '../../../assets/tabs/ListTabIcon';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import { homeTabKeys } from '../kit/shell/homeTabKeys';
import type { HomeTab } from '../kit/shell/types';

/**
 * Worked out once, when the module loads. On a window 400 wide it is 180, which is also the offset
 * of the second tab.
 */
const width = 0.45 * windowDimensions.width;

/**
 * With just two keys, whatever is not home is the list.
 */
export type AmcTabKey = typeof homeTabKeys.home | typeof homeTabKeys.repayement;

export const amcTabs: HomeTab<AmcTabKey>[] = [
  {
    key: homeTabKeys.home,
    label: 'homeTab',
    ids: ['amc_home_dashboard_button', 'amc_home_dashboard_text'],
    Icon: HomeTabIcon,
    iconSize: [scale(24), scale(22)],
    left: scale(-10),
    width: width + scale(10),
    offset: 0,
  },
  {
    key: homeTabKeys.repayement,
    label: 'amcRepayementTab',
    ids: ['amc_home_repayement_button', 'amc_home_repayement_text'],
    Icon: ListTabIcon,
    iconSize: [scale(22), scale(20)],
    left: scale(30),
    width: width + scale(50),
    offset: width,
  },
];
