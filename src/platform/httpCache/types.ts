import type { AxiosRequestConfig } from 'axios';

/**
 * What a request needs, besides its headers, so that no copy of its answer stays on this device: it
 * may hold a member's health data.
 */
export type Unstored = Pick<AxiosRequestConfig, 'adapter' | 'fetchOptions'>;
