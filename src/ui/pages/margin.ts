import { windowDimensions } from '../../core/theme/windowDimensions';

/** Beside what a page holds: in line with the wide buttons. */
export const margin = windowDimensions.width * 0.05;
