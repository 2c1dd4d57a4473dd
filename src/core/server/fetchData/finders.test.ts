/*
 * Exercises the public searches of `fetchData`: pharmacies, other health establishments and
 * geocoding. The tests read the parsed answers, and two of them replace an answer through
 * `disturb` to see how an incomplete record and a refusal are handled. Only the last test logs in,
 * because it needs a stored token to show that geocoding leaves it alone.
 */
import { disturb, logIn, seenRequests } from '../../../../tools/jest/standIn';
import { StorageKeys } from '../../storage/StorageKeys';
import { valueForKey } from '../../storage/storage';
import { fetchData } from '.';

const casablanca = { latitude: 33.5731, longitude: -7.5898 };

// The accent in `Fès` and the space in `El Jadida` have to come through the URLs intact.
test.each(['Casablanca', 'Fès', 'El Jadida'])('what there is in %s', async (city) => {
  expect((await fetchData.getCities()).data).toContain(city);
  const pharmacies = await fetchData.getPharmaciesInfo('searchByCity', { city });
  expect(pharmacies.data.response?.[0]?.adresse).toContain(city);

  // Establishments are searched by a city's code, so the name is first looked up here, while
  // pharmacies and geocoding take the name itself.
  const { code } = (await fetchData.getEstablishmentCities()).data.find(
    ({ name }) => name === city,
  )!;
  const providers = await fetchData.getEstablishments('searchByCity', { codeVille: code });
  expect(providers.data.laboratories?.[0]?.address).toContain(city);

  const { results } = (await fetchData.geocodingApi(city)).data;
  expect(results[0]?.geometry.location.lat).toBeGreaterThan(0);
});

test('a place where nobody is found', async () => {
  // Finding nobody is an answer and no failure: the pharmacy and establishment lists are then
  // null, whereas geocoding gives an empty array.
  const pharmacies = await fetchData.getPharmaciesInfo('searchByCity', { city: 'Ifrane' });
  expect(pharmacies.data).toEqual({ response: null });
  const atSea = { latitude: 35, longitude: -20 };
  expect((await fetchData.getEstablishments('searchByLocation', atSea)).data).toMatchObject({
    laboratories: null,
    radiologies: null,
    clinics: null,
  });
  expect((await fetchData.geocodingApi('Atlantide')).data.results).toEqual([]);
});

test('a clinic without a name hides no laboratory', async () => {
  const laboratory = { name: 'Laboratoire Agdal', address: 'Rabat' };
  // Only the nameless clinic is dropped, which leaves `clinics` as an empty array and not null.
  const body = { laboratories: [laboratory], radiologies: null, clinics: [{ name: null }] };
  disturb({ path: 'search/city', status: 200, body });
  const { data } = await fetchData.getEstablishments('searchByCity', { codeVille: 'RAB' });
  expect(data).toMatchObject({ laboratories: [laboratory], clinics: [] });
});

test('around a position the nearest comes first, by day, by night and round the clock', async () => {
  const { response } = (await fetchData.getPharmaciesInfo('searchByLocation', casablanca)).data;
  const distances = response!.map(({ distance }) => Number(distance));
  // `toSorted` works on a copy; sorting in place would compare the list with itself and pass in
  // any order.
  expect(distances).toEqual(distances.toSorted((one, other) => one - other));
  expect(new Set(response!.map(({ JOUR }) => JOUR))).toEqual(new Set(['1', '2', '3']));
  const { clinics } = (await fetchData.getEstablishments('searchByLocation', casablanca)).data;
  expect(clinics![0]!.distance).toBeLessThan(clinics!.at(-1)!.distance as number);
});

test('the geocoding service neither gets the member’s token nor has it renewed', async () => {
  await logIn('0600000003');
  const token = await valueForKey(StorageKeys.accessToken);
  disturb({ path: 'address=Rabat', status: 401 });
  await expect(fetchData.geocodingApi('Rabat')).rejects.toMatchObject({
    response: { status: 401 },
  });
  // One request means that the 401 led to no second try with a new token.
  const requests = seenRequests('address=Rabat');
  expect(requests).toHaveLength(1);
  expect(requests[0]!.headers.authorization).toBeUndefined();
  expect(await valueForKey(StorageKeys.accessToken)).toBe(token);
});
