import type { EventArg, NavigationAction } from '@react-navigation/native';
import { backStep } from '../platform/backButton';

type Removal = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/** A card that a finger has moved far enough may ask twice to be closed: on its way out, and there. */
let hasStepped = false;

/**
 * Lets an iPhone's swipe do what the back button of others does, a step back within a screen too. A
 * screen that no swipe may close at all says so with `useSwipeBack`.
 */
export const swipeListeners = {
  gestureStart() {
    hasStepped = false;
  },
  beforeRemove({ data, preventDefault }: Removal) {
    // Of all that closes screens, only a finger names the stack that it has moved one away from.
    if (!data.action.target) return;
    const takeStep = hasStepped ? () => undefined : backStep();
    if (!takeStep) return;
    preventDefault();
    hasStepped = true;
    takeStep();
  },
};
