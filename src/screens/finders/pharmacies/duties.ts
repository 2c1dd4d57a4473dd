import type { TextKey } from '../../../core/i18n/translate';
import type { OnDutyPharmacy } from '../../../core/server/records/finders';
import { pharmacy } from '../../../core/tables/finders';
import type { IconName } from '../../../ui/icon/glyphs';

/** When a pharmacy is on duty. */
export type Duty = {
  /** As the servers write it. */
  code: string;
  icons: readonly IconName[];
  title: TextKey;
  hours: TextKey;
  tourText: TextKey;
  /** When there is no such pharmacy around the member, or in a city. */
  missing: { around: TextKey; city: TextKey };
};

const roundTheClock: Duty = {
  code: pharmacy.dayAndNight,
  icons: ['weather-sunny', 'weather-night'],
  title: 'pharmacies_redisign_day_and_night_opened_pharmacies',
  hours: 'pharmacy_card_open_day_and_night_info',
  tourText: 'pharmacies_tourguide_step_4',
  missing: {
    around: 'pharmacies_redisign_rbsheet_pharmacies_empty_24_list_label',
    city: 'pharmacies_redisign_rbsheet_pharmacies_empty_24_list_city',
  },
};

/** In the order of their cards. */
export const duties: readonly Duty[] = [
  {
    code: pharmacy.day,
    icons: ['weather-sunny'],
    title: 'pharmacy_card_open_day',
    hours: 'pharmacy_card_open_day_info',
    tourText: 'pharmacies_tourguide_step_2',
    missing: {
      around: 'pharmacies_redisign_rbsheet_pharmacies_empty_day_list_label',
      city: 'pharmacies_redisign_rbsheet_pharmacies_empty_day_list_city',
    },
  },
  {
    code: pharmacy.night,
    icons: ['weather-night'],
    title: 'pharmacy_card_open_day_night',
    hours: 'pharmacy_card_open_day_night_info',
    tourText: 'pharmacies_tourguide_step_3',
    missing: {
      around: 'pharmacies_redisign_rbsheet_pharmacies_empty_night_list_label',
      city: 'pharmacies_redisign_rbsheet_pharmacies_empty_night_list_city',
    },
  },
  roundTheClock,
];

/** Whatever is neither by day nor by night is round the clock. */
export const dutyOf = ({ JOUR }: OnDutyPharmacy) =>
  duties.find(({ code }) => code === JOUR) ?? roundTheClock;

export const pharmaciesOn = (duty: Duty, found: readonly OnDutyPharmacy[]) =>
  found.filter((one) => dutyOf(one) === duty);
