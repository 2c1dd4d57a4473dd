/*
 * Posts the start of monitoring and the member's name to `deviceStandIn`, where there is one. A
 * name that comes before `start` is dropped, and a failed post is ignored.
 */
import { deviceStandIn } from '../deviceStandIn';
import type { Monitoring } from './types';

let isStarted = false;

const tell = (path: string, what: object) => {
  deviceStandIn?.post(`/monitoring/${path}`, what).catch(() => undefined);
};

export const monitoring: Monitoring = {
  start(options) {
    isStarted = true;
    tell('start', options);
  },

  identifyUser(name) {
    if (isStarted) tell('user', { name });
  },
};
