/*
 * Checks how the stored search lists and the servers' answer are merged, both in what the hook
 * returns and in what is saved again. The stored speciality differs from the one that comes, so
 * waiting for the latter proves that the answer has arrived.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { useRequests } from '../../../core/requests/useRequests';
import { requestAPI } from '../../../core/server/requestAPI';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { saveItem, valueForKey } from '../../../core/storage/storage';
import { useReferentials } from './useReferentials';

jest.mock('../../../core/server/requestAPI');

const key = StorageKeys.medicalAppointmentReferentials;
const [casablanca, cardiology, dentistry] = ['Casablanca', 'Cardiologie', 'Dentisterie'].map(
  (name) => ({ name }),
);

// An absent or unusable list of cities keeps the stored Casablanca, whereas an empty one is a real
// answer and replaces it.
test.each([
  ['no list of cities', undefined, [casablanca]],
  ['a list of something else', [{ id: 1 }], [casablanca]],
  ['an empty list of cities', [], []],
])('the lists after an answer with %s', async (_, came, cities) => {
  await saveItem(key, JSON.stringify({ cities: [casablanca], specialities: [cardiology] }));
  const data = { cities: came, specialities: [dentistry] };
  jest.mocked(requestAPI).mockResolvedValueOnce({ status: 200, data, headers: {} });
  const { result } = renderHook(() => useReferentials(useRequests()));
  const known = { cities, specialities: [dentistry] };
  await waitFor(() => expect(result.current).toEqual(known));
  expect(await valueForKey(key)).toEqual(known);
});
