import type { EstablishmentCity } from '../../../core/server/records/finders';
import { list, record, text } from '../../../core/server/shapes';

/** A city to choose. */
export type CityOption = {
  /** Its name, as shown. */
  label: string;
  /** What a search sends. */
  value: string;
};

/** As the phone keeps them. */
export const cityOptions = list(record<CityOption>({ label: text, value: text }));

export const citiesListGenerator = (names: readonly string[]): CityOption[] =>
  names.map((name) => ({ label: name, value: name }));

export const establishmentCitiesListGenerator = (
  cities: readonly EstablishmentCity[],
): CityOption[] => cities.map(({ name, code }) => ({ label: name, value: code }));
