import type { RefCallback } from 'react';
import type { ScrollViewInstance } from 'react-native';

/**
 * Given as `ref` to what scrolls sideways, lets a mouse pull it as a finger does: a browser scrolls
 * by touch and wheel only. Phones need none of this.
 */
export type Swipe = RefCallback<ScrollViewInstance> | undefined;
