/**
 * Calls `onBack` when the phone's back button is pressed. Whoever listens last hears it first; an
 * answer of true keeps it from the others. The returned function ends the listening.
 */
export type ListenToBackButton = (onBack: () => boolean) => () => void;
