import Phone from 'jest-expo/src/preset/nativeEnvironment.js';
import { withServers } from './withServers.mjs';

export default withServers(Phone);
