let logouts = 0;
let logins = 0;
let isOver = false;

/**
 * Names the session that runs now. What was asked for in an earlier one comes back to a member
 * who has left, and is dropped.
 */
export const currentSession = () => logouts;

/**
 * Names the login whose tokens this phone holds. Members also log in over a session that nobody has
 * ended: what belongs to its tokens is not theirs.
 */
export const currentLogin = () => logouts + logins;

/** True from a logout to the next login. */
export const isSessionOver = () => isOver;

export function beginLogin(): void {
  logins += 1;
  isOver = false;
}

export function endSession(): void {
  logouts += 1;
  isOver = true;
}
