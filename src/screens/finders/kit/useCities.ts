import { useState } from 'react';
import { useRequests } from '../../../core/requests/useRequests';
import { saveItem, valueForKey } from '../../../core/storage/storage';
import { type CityOption, cityOptions } from './cityOptions';

export type Cities = {
  cities: readonly CityOption[];
  isLoading: boolean;
  load: () => void;
};

/**
 * The cities of a finder: those that the phone keeps under `key`, then those of the servers. A
 * failure is not worth a word.
 */
export function useCities(key: string, ask: () => Promise<CityOption[]>): Cities {
  const { load, isLoading } = useRequests();
  const [cities, setCities] = useState<readonly CityOption[]>([]);

  function keep(found: CityOption[]) {
    setCities(found);
    void saveItem(key, JSON.stringify(found));
  }
  const ignore = () => undefined;

  return {
    cities,
    isLoading,
    load: () =>
      load(
        'cities',
        () => valueForKey(key, cityOptions),
        (stored) => {
          if (stored) setCities(stored);
          load('cities', ask, keep, ignore);
        },
      ),
  };
}
