/*
 * Hands an establishment's phone number, or its position and address, to openUrl without waiting
 * for the outcome.
 */
import type { Establishment } from '../../../core/server/records/finders';
import { openUrl } from '../../../platform/links';

export const callEstablishment = ({ phone }: Establishment) => void openUrl({ phone });

export const leadTo = ({ latitude, longitude, address }: Establishment) =>
  void openUrl({ place: { latitude, longitude, address } });
