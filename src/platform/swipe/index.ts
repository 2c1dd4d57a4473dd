import type { SwipeWithMouse } from './types';

export const swipeWithMouse: SwipeWithMouse = undefined;
