import type { EstablishmentCity } from '../../../core/server/records/finders';

/** A city to choose. */
export type CityOption = {
  /** Its name, as shown. */
  label: string;
  /** What a search sends. */
  value: string;
};

export const citiesListGenerator = (names: readonly string[]): CityOption[] =>
  names.map((name) => ({ label: name, value: name }));

export const establishmentCitiesListGenerator = (
  cities: readonly EstablishmentCity[],
): CityOption[] => cities.map(({ name, code }) => ({ label: name, value: code }));
