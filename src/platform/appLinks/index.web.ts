/*
 * Reports the page's current address once, during the call itself.
 */
import type { OnAppLink } from './types';

export const onAppLink: OnAppLink = (onLink) => onLink(location.href);
