import { useEffect, useEffectEvent, useState } from 'react';
import { type Requests, useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import {
  type MedicalAppointmentReferentials,
  referentials,
} from '../../../core/server/records/appointments';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { saveItem, valueForKey } from '../../../core/storage/storage';

type Referentials = MedicalAppointmentReferentials;

const none: Referentials = { cities: [], specialities: [] };

/**
 * What doctors can be searched by: the lists that the phone keeps, then those of the servers. Only
 * without the former is it worth waiting for the latter, and an alert when they fail.
 */
export function useReferentials({ load }: Requests): Referentials {
  const quiet = useRequests();
  const [lists, setLists] = useState(none);

  function keep(known: Referentials) {
    setLists(known);
    void saveItem(StorageKeys.medicalAppointmentReferentials, JSON.stringify(known));
  }

  const open = useEffectEvent(() =>
    load(
      'referentials',
      () => valueForKey(StorageKeys.medicalAppointmentReferentials, referentials),
      (stored) => {
        const cities = stored?.cities ?? [];
        // Only a list that has come takes the place of those that the phone keeps.
        const ask = async () => {
          const { data } = await fetchData.getAppointmentReferentials();
          return { ...data, cities: data.cities ?? cities };
        };
        if (!stored) return load('referentials', ask, keep);
        setLists({ ...stored, cities });
        quiet.load('referentials', ask, keep, () => undefined);
      },
    ),
  );
  useEffect(() => open(), []);
  return lists;
}
