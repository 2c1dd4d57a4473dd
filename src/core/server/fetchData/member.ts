/*
 * Loads the logged-in member's home record, which also holds the dashboard counters.
 */
import { memberShape } from '../records/member';
import { healthUrl } from '../url';
import { asMember, expecting } from './calls';

export const memberOperations = {
  getUserInfo: () => expecting(memberShape, asMember.get(healthUrl`zazidoriv/home`)),
};
