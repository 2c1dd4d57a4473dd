/*
 * Holds the map that the finders and the geocoding work from: towns, their quarters, and a
 * function that spreads places over a quarter. `placeIn` derives a place from its index alone, so
 * the same index gives the same place each time. Index 4 in Maârif is "19, rue des Orangers,
 * Maârif, Casablanca", as 3 + 4 × 4 = 19, at latitude 33.5732 (one step north) and longitude
 * -7.6377 (four steps west). The steps repeat after 15 indexes, so index 15 has the position of
 * index 0 but number 63 in the street.
 */
import type { Position } from '../../src/core/server/records/finders.ts';

/**
 * The position is the one that index 0 gets; others lie slightly north or west of it. A name is
 * unique only within its town: both Marrakech and Fès have a "Médina".
 */
export type Quarter = Position & { name: string; street: string };

/**
 * Geocoding compares the whole name, accents included, so a changed name changes the address that
 * finds the town. It works without quarters too, as for Ifrane.
 */
export type Town = Position & {
  name: string;
  code: string;
  /** Where its pharmacies, care providers and doctors are. A town without any has none of them. */
  quarters: Quarter[];
};

/**
 * Latitude comes before longitude; both are numbers, so the type checker does not notice a swap.
 */
const quarter = (name: string, street: string, latitude: number, longitude: number): Quarter => ({
  name,
  street,
  latitude,
  longitude,
});

/** The towns that the servers know. */
export const towns: Town[] = [
  {
    name: 'Casablanca',
    code: 'CAS',
    latitude: 33.5731,
    longitude: -7.5898,
    quarters: [
      quarter('Maârif', 'rue des Orangers', 33.5715, -7.6325),
      quarter('Gauthier', 'rue des Jasmins', 33.5905, -7.6302),
      quarter('Anfa', 'boulevard de la Corniche', 33.5948, -7.6571),
      quarter('Bourgogne', 'rue des Pêcheurs', 33.6012, -7.6418),
      quarter('Aïn Sebaâ', 'avenue des Ateliers', 33.6079, -7.5381),
      quarter('Sidi Maârouf', 'rue des Technopoles', 33.5206, -7.6432),
      quarter('Hay Hassani', 'avenue des Oliviers', 33.5598, -7.6794),
      quarter('Derb Sultan', 'rue des Artisans', 33.5742, -7.6049),
    ],
  },
  {
    name: 'Rabat',
    code: 'RAB',
    latitude: 34.0209,
    longitude: -6.8416,
    quarters: [
      quarter('Agdal', 'avenue des Tilleuls', 33.9971, -6.8503),
      quarter('Hassan', 'rue de la Tour', 34.0217, -6.8254),
      quarter('Hay Riad', 'avenue des Palmiers', 33.9584, -6.8682),
      quarter('Océan', 'rue des Embruns', 34.0263, -6.8497),
      quarter('Souissi', 'avenue des Chênes', 33.9768, -6.8251),
    ],
  },
  {
    name: 'Marrakech',
    code: 'MAR',
    latitude: 31.6295,
    longitude: -7.9811,
    quarters: [
      quarter('Guéliz', 'rue des Bougainvilliers', 31.6362, -8.0104),
      quarter('Médina', 'rue des Teinturiers', 31.6284, -7.9868),
      quarter('Hivernage', 'avenue des Rosiers', 31.6219, -8.0052),
      quarter('Daoudiate', 'avenue des Facultés', 31.6503, -7.9947),
      quarter('Massira', 'rue des Dattiers', 31.6321, -8.0496),
    ],
  },
  {
    name: 'Fès',
    code: 'FES',
    latitude: 34.0331,
    longitude: -5.0003,
    quarters: [
      quarter('Ville Nouvelle', 'avenue des Platanes', 34.0342, -5.0031),
      quarter('Médina', 'rue des Tanneurs', 34.0621, -4.9752),
      quarter('Saïss', 'route de la Plaine', 34.0102, -4.9898),
    ],
  },
  {
    name: 'Tanger',
    code: 'TAN',
    latitude: 35.7595,
    longitude: -5.834,
    quarters: [
      quarter('Malabata', 'avenue de la Baie', 35.7781, -5.7903),
      quarter('Iberia', 'rue des Lilas', 35.7778, -5.8221),
      quarter('Marchan', 'rue des Eucalyptus', 35.7896, -5.8217),
    ],
  },
  {
    name: 'Agadir',
    code: 'AGA',
    latitude: 30.4278,
    longitude: -9.5981,
    quarters: [
      quarter('Talborjt', 'rue des Arganiers', 30.4241, -9.5968),
      quarter('Founty', 'avenue de la Plage', 30.4003, -9.6002),
    ],
  },
  {
    name: 'El Jadida',
    code: 'JAD',
    latitude: 33.2316,
    longitude: -8.5007,
    quarters: [quarter('Centre', 'rue de la Citerne', 33.2328, -8.5019)],
  },
  { name: 'Ifrane', code: 'IFR', latitude: 33.5273, longitude: -5.1107, quarters: [] },
];

/** One of the many places in a quarter, each with a number of its own in the street. */
export const placeIn = (
  town: Town,
  { name, street, latitude, longitude }: Quarter,
  index: number,
) => ({
  address: `${3 + 4 * index}, ${street}, ${name}, ${town.name}`,
  latitude: Number((latitude + 0.0017 * (index % 3)).toFixed(4)),
  longitude: Number((longitude - 0.0013 * (index % 5)).toFixed(4)),
});
