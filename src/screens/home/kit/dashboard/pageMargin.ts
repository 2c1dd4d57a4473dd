import { scale } from '../../../../core/theme/windowDimensions';

/** Left free at both sides of a dashboard. */
export const pageMargin = scale(12);
