import { scale } from '../../../core/theme/windowDimensions';

/** Left free at both sides of the login screen. */
export const pageMargin = Math.round(scale(24));
