import { AppConfig } from '../../settings/AppConfig';
import { pharmacy } from '../../tables/finders';
import type {
  EstablishmentCity,
  EstablishmentsSearchResult,
  GeocodingAnswer,
  PharmaciesAnswer,
  Position,
} from '../records/finders';
import { healthUrl, query } from '../url';
import { asVisitor } from './calls';

type AroundPosition = [mode: typeof pharmacy.searchByLocation, place: Position];
type PharmacySearch =
  AroundPosition | [mode: typeof pharmacy.searchByCity, place: { city: string }];
type EstablishmentSearch =
  AroundPosition | [mode: typeof pharmacy.searchByCity, place: { codeVille: string }];

/** Open to everyone: none of these calls carries a token. */
export const finderOperations = {
  getPharmaciesInfo: (...[mode, place]: PharmacySearch) =>
    asVisitor.get<PharmaciesAnswer>(
      mode === pharmacy.searchByCity
        ? healthUrl`zazidoriv/pharmacies/city/${place.city}`
        : healthUrl`zazidoriv/pharmacies/position` +
            query({ latitude: place.latitude, longitude: place.longitude }),
    ),

  /** Names of the cities that `getPharmaciesInfo` knows. */
  getCities: () => asVisitor.get<string[]>(healthUrl`zazidoriv/pharmacies/ref-cities`),

  getEstablishments: (...[mode, place]: EstablishmentSearch) =>
    mode === pharmacy.searchByLocation
      ? asVisitor.post<EstablishmentsSearchResult>(
          healthUrl`zazidoriv/prestataire/search/location`,
          { latitude: place.latitude, longitude: place.longitude },
        )
      : asVisitor.post<EstablishmentsSearchResult>(healthUrl`zazidoriv/prestataire/search/city`, {
          cityCode: place.codeVille,
        }),

  getEstablishmentCities: () =>
    asVisitor.get<EstablishmentCity[]>(healthUrl`zazidoriv/prestataire/cities`),

  /** Where a city of Morocco lies. */
  geocodingApi: (address: string) =>
    asVisitor.get<GeocodingAnswer>(
      `${AppConfig.geocodingUrl}maps/api/geocode/json${query({
        address: `${address}-morocco`,
        key: AppConfig.geocodingApiKey ?? '',
      })}`,
    ),
};
