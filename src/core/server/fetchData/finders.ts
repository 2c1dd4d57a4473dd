/*
 * Finds pharmacies, other health establishments and the coordinates of a city. Each operation
 * builds its URL, sends the request through `asVisitor` and gives the pending answer to
 * `expecting` together with the shape it should have. The two searches take a mode followed by a
 * place, and the mode decides both the address and the fields that are sent.
 */
import { AppConfig } from '../../settings/AppConfig';
import { pharmacy } from '../../tables/finders';
import {
  cityNames,
  establishmentCities,
  foundEstablishments,
  geocoded,
  type Position,
  pharmacies,
} from '../records/finders';
import { healthUrl, query } from '../url';
import { asVisitor, expecting } from './calls';

/**
 * Mode and place form one tuple, so comparing the mode also tells the compiler which fields the
 * place has.
 */
type AroundPosition = [mode: typeof pharmacy.searchByLocation, place: Position];
type PharmacySearch =
  AroundPosition | [mode: typeof pharmacy.searchByCity, place: { city: string }];
type EstablishmentSearch =
  AroundPosition | [mode: typeof pharmacy.searchByCity, place: { codeVille: string }];

/** Open to everyone: none of these calls carries a token. */
export const finderOperations = {
  // The coordinates are copied one by one, so that other fields of the position stay out of the
  // query.
  getPharmaciesInfo: (...[mode, place]: PharmacySearch) =>
    expecting(
      pharmacies,
      asVisitor.get(
        mode === pharmacy.searchByCity
          ? healthUrl`zazidoriv/pharmacies/city/${place.city}`
          : healthUrl`zazidoriv/pharmacies/position` +
              query({ latitude: place.latitude, longitude: place.longitude }),
      ),
    ),

  /** Names of the cities that `getPharmaciesInfo` knows. */
  getCities: () => expecting(cityNames, asVisitor.get(healthUrl`zazidoriv/pharmacies/ref-cities`)),

  // Both modes post their criteria, and the city's `codeVille` travels as `cityCode`.
  getEstablishments: (...[mode, place]: EstablishmentSearch) =>
    expecting(
      foundEstablishments,
      mode === pharmacy.searchByLocation
        ? asVisitor.post(healthUrl`zazidoriv/prestataire/search/location`, {
            latitude: place.latitude,
            longitude: place.longitude,
          })
        : asVisitor.post(healthUrl`zazidoriv/prestataire/search/city`, {
            cityCode: place.codeVille,
          }),
    ),

  // The `code` of a city in this list is what `getEstablishments` takes as `codeVille`.
  getEstablishmentCities: () =>
    expecting(establishmentCities, asVisitor.get(healthUrl`zazidoriv/prestataire/cities`)),

  /** Where a city of Morocco lies. */
  geocodingApi: (address: string) =>
    expecting(
      geocoded,
      asVisitor.get(
        `${AppConfig.geocodingUrl}maps/api/geocode/json${query({
          address: `${address}-morocco`,
          key: AppConfig.geocodingApiKey ?? '',
        })}`,
      ),
    ),
};
