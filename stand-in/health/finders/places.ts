/*
 * Makes up the pharmacies and care providers of a town from its quarters. Names, phone numbers and
 * places follow from the index of the quarter and a position within it, so the same town gives the
 * same list each time.
 */
import type { Establishment } from '../../../src/core/server/records/finders.ts';
import { placeIn, type Town } from '../../geocoding/towns.ts';

/**
 * Two for each quarter, picked by 2 * index + position: the quarter at index 3 gets the names at 6
 * and 7. These 16 serve eight quarters; a ninth needs two more.
 */
const pharmacyNames = [
  ...['Al Amal', 'Atlas', 'Annour', 'Essalam', 'La Fontaine', 'El Wahda', 'Assafa', 'Les Palmiers'],
  ...['Ibn Sina', 'Al Andalous', 'Centrale', 'El Fath'],
  ...['Du Parc', 'Ar-Razi', 'La Perle', 'Errahma'],
];

/** Every quarter has a pharmacy on duty by day ("1"), and one by night ("2") or all day ("3"). */
export const pharmaciesOf = (town: Town) =>
  town.quarters.flatMap((quarter, index) =>
    ['1', index % 2 ? '3' : '2'].map((JOUR, position) => {
      const { address, latitude, longitude } = placeIn(town, quarter, position);
      return {
        nom: `Pharmacie ${pharmacyNames[2 * index + position]}`,
        adresse: address,
        tel: `0${500_100_000 + 2 * index + position}`,
        latitude,
        longitude,
        JOUR,
      };
    }),
  );

type Kind = { type: string; name: string; isIn: (quarterIndex: number) => boolean };

const everywhere = () => true;

/** The approved care providers, by their field in the answers. */
export const providerKinds = {
  laboratories: { type: "Laboratoire d'analyse", name: 'Laboratoire', isIn: everywhere },
  radiologies: {
    type: 'Cabinet de radiologie',
    name: 'Radiologie',
    isIn: (index) => index % 2 === 1,
  },
  clinics: { type: 'Clinique', name: 'Clinique', isIn: (index) => index % 2 === 0 },
  opticiens: { type: 'Optique', name: 'Optique', isIn: everywhere },
  kinesitherapeutes: { type: 'Kinesitherapeute', name: 'Kinésithérapie', isIn: everywhere },
} satisfies Record<string, Kind>;

/**
 * Places start at position 2 because the two pharmacies of the quarter take 0 and 1. Four kinds
 * pass the filter in each quarter, so a step of 5 keeps phone numbers apart within a town.
 */
export const providersOf = (town: Town) =>
  town.quarters.flatMap((quarter, index) =>
    Object.values<Kind>(providerKinds)
      .filter(({ isIn }) => isIn(index))
      .map(({ type, name }, position) => ({
        name: `${name} ${quarter.name}`,
        phone: `0${500_200_000 + 5 * index + position}`,
        type,
        ...placeIn(town, quarter, position + 2),
      })),
  ) satisfies Establishment[];
