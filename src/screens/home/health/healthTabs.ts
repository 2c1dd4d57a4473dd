/*
 * Describes the four tabs of the health cover as plain data: key, label, test ids, icon and place
 * in the bar. The places are worked out once, when the module loads, from the width of the window
 * and the scale of the theme.
 */
import { DevisTabIcon } from '../../../assets/tabs/DevisTabIcon';
import { HomeTabIcon } from '../../../assets/tabs/HomeTabIcon';
import { ListTabIcon } from '../../../assets/tabs/ListTabIcon';
import { RepayementTabIcon } from '../../../assets/tabs/RepayementTabIcon';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import { homeTabKeys } from '../kit/shell/homeTabKeys';
import type { HomeTab } from '../kit/shell/types';

/**
 * The share of one tab if all four were equal. It is the unit of the offsets below; a fifth tab
 * would need another divisor.
 */
const width = windowDimensions.width / 4;

/**
 * The values of homeTabKeys, not its property names. A key added there widens this type by itself,
 * but gets no tab until it has an entry below.
 */
export type HealthTabKey = (typeof homeTabKeys)[keyof typeof homeTabKeys];

/**
 * Each offset is the index times a quarter: in a window of 400 they are 0, 100, 200 and 300. The
 * order of the entries and their offsets must therefore agree. `left` and `width` adjust the
 * single tab and leave the offsets of the others alone.
 */
export const healthTabs: HomeTab<HealthTabKey>[] = [
  {
    key: homeTabKeys.home,
    label: 'homeTab',
    ids: ['home_tab_button', 'home_tab'],
    Icon: HomeTabIcon,
    iconSize: [scale(23), scale(21)],
    left: scale(19),
    width: width + scale(10),
    offset: 0,
  },
  {
    key: homeTabKeys.repayement,
    label: 'repayementTab',
    ids: ['repayement_tab_button', 'repayement_tab'],
    Icon: RepayementTabIcon,
    iconSize: [scale(25), scale(21)],
    left: scale(-10),
    width: width + scale(50),
    offset: width,
  },
  {
    key: homeTabKeys.devis,
    label: 'devisTab',
    ids: ['devis_tab_button', 'devis_tab'],
    Icon: DevisTabIcon,
    iconSize: [scale(22), scale(19)],
    left: scale(10),
    width: width - scale(10),
    offset: 2 * width,
  },
  {
    key: homeTabKeys.pec,
    label: 'pecTab',
    ids: ['pec_tab_button', 'pec_tab'],
    Icon: ListTabIcon,
    iconSize: [scale(17), scale(21)],
    left: scale(-35),
    width: width + scale(45),
    offset: 3 * width,
  },
];
