/**
 * What lies over the screens hears the button before any screen. A `page` is told only by a browser,
 * whose own Back would leave the app: a phone closes screens by itself.
 */
export type Place = 'page' | 'screen' | 'layer';

/**
 * Calls `onBack` when the phone's back button is pressed. Only one hears it: what lies highest, and
 * there the last who came. Without `onBack` the press is kept from the others. The returned function
 * ends the listening.
 */
export type ListenToBackButton = (onBack: (() => void) | undefined, place: Place) => () => void;
