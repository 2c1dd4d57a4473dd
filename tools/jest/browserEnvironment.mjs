/*
 * Passes Jest's jsdom environment through withServers and exports the result as an environment.
 */
import Browser from 'jest-environment-jsdom';
import { withServers } from './withServers.mjs';

export default withServers(Browser);
