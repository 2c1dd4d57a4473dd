let logouts = 0;

/**
 * Names the session that runs now. What was asked for in an earlier one comes back to a member
 * who has left, and is dropped.
 */
export const currentSession = () => logouts;

export function endSession(): void {
  logouts += 1;
}
