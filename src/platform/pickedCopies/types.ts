/**
 * Removes the copies that a phone keeps of picked files: they hold health documents. Called once they
 * were sent or given up.
 */
export type RemoveCopies = (files: { uri: string }[]) => void;

/** The same for all that an earlier run of the app has left. */
export type RemoveAllCopies = () => void;
