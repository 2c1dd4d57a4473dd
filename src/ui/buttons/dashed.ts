import { color } from '../../core/theme/color';
import { bordersTypes } from '../basics/bordersTypes';

/** The look of the buttons that add or download something: green in a dashed frame. */
export const dashed = {
  titleColor: color.forestGreen,
  backgroundColor: color.feta,
  borderColor: color.forestGreen,
  borderType: bordersTypes.dashed,
};
