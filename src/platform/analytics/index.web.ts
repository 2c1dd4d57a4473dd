import { deviceStandIn } from '../deviceStandIn';
import type { LogEvent } from './types';

export const logEvent: LogEvent = (name) => {
  deviceStandIn?.post('/events', { name }).catch(() => undefined);
};
