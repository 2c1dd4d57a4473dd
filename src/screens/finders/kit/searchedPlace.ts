import { translate } from '../../../core/i18n/translate';
import type { CityOption } from './cityOptions';

/** Where the servers were asked: around the member, or in a city. */
export type SearchedPlace = 'around' | CityOption;

/** What a finder shows of it. */
export function shownOf(place: SearchedPlace | null) {
  const isAround = place === 'around';
  const city = isAround ? null : place;
  const label = isAround ? translate('pharmacy_search_arround_me_button') : (city?.label ?? '');
  return { isAround, city, label };
}
