/** Ends the app at the member's wish. Whoever opens it again meets a new start. */
export type ExitApp = () => void;
