// @ts-expect-error The package has no types.
import InteractionManager from 'react-native-web/dist/exports/InteractionManager';

/** Browsers can't. */
export const useNativeDriver: boolean = false;

// Lists draw their next items after all animations. Without a deadline they also wait until the
// browser is idle: for seconds, when the member scrolls.
InteractionManager.setDeadline(16);
