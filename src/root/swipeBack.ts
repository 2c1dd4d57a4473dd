import type { EventArg, NavigationAction } from '@react-navigation/native';
import { backStep } from '../platform/backButton';

type Removal = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/** Lets an iPhone's swipe do what the back button of others does, a step back within a screen too. */
export const swipeListeners = {
  beforeRemove({ data, preventDefault }: Removal) {
    // Of all that closes screens, only a finger names the one that it has moved away.
    const takeStep = data.action.source ? backStep() : undefined;
    if (!takeStep) return;
    preventDefault();
    takeStep();
  },
};
