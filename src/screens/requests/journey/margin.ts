import { windowDimensions } from '../../../core/theme/windowDimensions';

/** Beside what the steps of a request hold: in line with the wide buttons. */
export const margin = windowDimensions.width * 0.05;
