import type { RefCallback } from 'react';
import type { ScrollViewInstance } from 'react-native';

/**
 * Given as `ref` to a horizontal pager, lets a mouse turn its pages as a finger does: a browser
 * scrolls by touch and wheel only.
 */
export type SwipeWithMouse = RefCallback<ScrollViewInstance> | undefined;
