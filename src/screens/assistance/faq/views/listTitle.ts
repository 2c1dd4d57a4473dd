import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';

/** Stands over a list of themes or questions. */
export const listTitle = { ...font.semiBold, fontSize: scale(16), color: color.mineShaft };
