/*
 * Checks through `fetchData` that a rating ends the question it answers, for visitors and for a
 * logged-in member.
 */
import { logIn } from '../../../../tools/jest/standIn';
import { fetchData } from '.';

const rating = {
  platform: 'ANDROID',
  brand: 'Exemple',
  model: 'M1',
  rating: 4,
  message: null,
  version: '1.0.0',
} as const;

test('a journey that a visitor rated is no longer asked about on that device', async () => {
  const openOn = async (deviceId: string) => (await fetchData.getSatisfaction(deviceId)).data;
  // Shows that the journey was open at first; without this, its absence after the rating would
  // prove nothing.
  expect(await openOn('phone-a')).toContain('PHARMACY');
  await fetchData.satisfactionRate({
    ...rating,
    deviceId: 'phone-a',
    journey: 'PHARMACY',
    journeyDuration: 12,
  });
  expect(await openOn('phone-a')).not.toContain('PHARMACY');
  // Another journey and another device stay open: the rating closes one pair of the two, not the
  // whole list.
  expect(await openOn('phone-a')).toContain('FAQ');
  expect(await openOn('phone-b')).toContain('PHARMACY');
});

test('a member is asked about the app until answering', async () => {
  await logIn('0600000003');
  expect((await fetchData.getNps('IOS')).data).toEqual({ npsEligible: true });
  await fetchData.npsRate({ ...rating, deviceId: 'phone-c', rating: 9 });
  expect((await fetchData.getNps('IOS')).data).toEqual({ npsEligible: false });
});
