import { lazy } from 'react';
import type { Video as Type } from './types';

/** The phone's player is loaded when a first video opens. */
export const Video: Type = lazy(async () => ({
  default: (await import('./PhoneVideo')).PhoneVideo,
}));
