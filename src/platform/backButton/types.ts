/**
 * Calls `onBack` when the phone's back button is pressed. Only one hears it: what lies over the
 * screens before any screen, then who listens last. The returned function ends the listening.
 */
export type ListenToBackButton = (onBack: () => void, place: 'screen' | 'layer') => () => void;
