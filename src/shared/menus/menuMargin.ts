import { windowDimensions } from '../../core/theme/windowDimensions';

/** The room at both sides of what a side menu shows. */
export const menuMargin = windowDimensions.width * 0.045;
