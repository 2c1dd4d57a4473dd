/*
 * Builds the fixed list of demo doctors from the towns, their quarters and the specialities,
 * without any randomness. Each doctor's position in the list decides id, name, phone, agenda and
 * the form of the coordinates. AppointmentBook picks its demo appointments and first favourites by
 * position, so reordering towns, quarters or specialities changes who they are with.
 */
import type { DoctorProfile } from '../../../src/core/server/records/appointments.ts';
import { placeIn, towns } from '../../geocoding/towns.ts';

/** What one can see each kind of doctor for. */
const reasons = {
  'Médecine générale': ['Consultation', 'Renouvellement d’ordonnance', 'Certificat médical'],
  Cardiologie: ['Première consultation', 'Consultation de suivi', 'Électrocardiogramme'],
  Dermatologie: ['Consultation', 'Contrôle des grains de beauté'],
  Gynécologie: ['Consultation', 'Suivi de grossesse', 'Échographie'],
  'Médecine dentaire': ['Contrôle annuel', 'Détartrage', 'Urgence dentaire'],
  Ophtalmologie: ['Examen de la vue', 'Consultation de suivi'],
  'Oto-rhino-laryngologie': ['Consultation', 'Test auditif'],
  Pédiatrie: ['Consultation', 'Vaccination', 'Visite de croissance'],
} satisfies Record<string, string[]>;

/**
 * In the order of the keys above. General medicine must stay first, because the practices below
 * double whatever stands at index 0.
 */
export const specialities = Object.keys(reasons) as (keyof typeof reasons)[];

const firstNames = [
  ...['Amina', 'Youssef', 'Leïla', 'Mehdi', 'Sanaa', 'Omar'],
  ...['Houda', 'Karim', 'Nadia', 'Anas', 'Ghita', 'Reda'],
];
/**
 * Twelve first names and seventeen family names; the remainders used for the doctors' names must
 * match these lengths. As 12 and 17 share no factor, a full name comes back only after 204
 * doctors. Index 4 gives Sanaa and, from 20 % 17 = 3, Tahiri.
 */
const familyNames = [
  ...['Benjelloun', 'El Amrani', 'Chraibi', 'Tahiri', 'Lahlou', 'Bennis', 'Squalli', 'Kettani'],
  ...['Ouazzani', 'Mansouri', 'Belhaj', 'Naciri', 'Sefrioui'],
  ...['El Fassi', 'Zniber', 'Hajji', 'Slaoui'],
];

/**
 * The favourite mark depends on who asks, so the route adds it. The id is narrowed to a number
 * because AppointmentBook calculates with it.
 */
export type DemoDoctor = Omit<DoctorProfile, 'doctorId' | 'favorite'> & {
  doctorId: number;
  city: string;
};

/** Two general practitioners in every quarter, every other kind of doctor in every second one. */
const practices = towns.flatMap((town) =>
  town.quarters.flatMap((quarter, quarterIndex) =>
    specialities
      .flatMap((speciality, index) => {
        // The first quarter of a town gets two general practitioners and the specialities at 1, 3,
        // 5 and 7, so six practices; the second gets those at 2, 4 and 6, so five.
        if (index === 0) return [speciality, speciality];
        return (quarterIndex + index) % 2 ? [speciality] : [];
      })
      .map((speciality, index) => ({
        speciality,
        city: town.name,
        ...placeIn(town, quarter, index + 7),
      })),
  ),
);

/** Decimal degrees as the servers have them: numbers, texts, or none. */
function positionOf({ latitude, longitude }: (typeof practices)[number], index: number) {
  // Of five doctors in a row, the third has its coordinates as text and the fifth has none; the
  // others keep numbers.
  if (index % 5 === 4) return { latitude: null, longitude: null };
  return index % 5 === 2
    ? { latitude: String(latitude), longitude: String(longitude) }
    : { latitude, longitude };
}

/** Some take no appointments online, some have no phone number, some no known position. */
export const doctors: DemoDoctor[] = practices.map((practice, index) => ({
  ...practice,
  ...positionOf(practice, index),
  doctorId: 301 + index,
  name: `Dr ${firstNames[index % 12]} ${familyNames[(index * 5) % 17]}`,
  phone: index % 4 === 3 ? '' : `0${500_300_000 + index}`,
  hasAgenda: index % 3 !== 2,
  reasons: reasons[practice.speciality].map((name, position) => ({ id: position + 1, name })),
}));
