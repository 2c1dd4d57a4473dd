import {
  filled,
  knownBy,
  list,
  nullable,
  number,
  readable,
  record,
  type Shape,
  spare,
  text,
  usableList,
} from '../shapes';

/** Decimal degrees. */
export type Position = { latitude: number; longitude: number };

/** The same as the servers write them; missing for a place that they can't find. */
type Coordinates = { latitude?: number | string | null; longitude?: number | string | null };

export type OnDutyPharmacy = Coordinates & {
  nom: string;
  adresse?: string | null;
  tel?: string | null;
  /** "1": on duty by day, "2": by night; everything else: round the clock. */
  JOUR?: string | null;
  /** Kilometres, in searches around a position. */
  distance?: number | string | null;
};

export type PharmaciesAnswer = { response: OnDutyPharmacy[] | null };

/** Servers may leave out what is null: then this is all that comes where nothing was found. */
const isEmptyRecord = (came: unknown) => JSON.stringify(came) === '{}';

const pharmacy = record<OnDutyPharmacy>({ nom: text, ...readable('adresse', 'tel', 'JOUR') });
const foundPharmacies = record<PharmaciesAnswer>({ response: nullable(usableList(pharmacy)) });
export const pharmacies: Shape<PharmaciesAnswer> = (came) =>
  isEmptyRecord(came) ? { response: null } : foundPharmacies(came);
export const cityNames = filled(list(text));

/** A care provider that has an agreement with the insurer. */
export type Establishment = Coordinates & {
  name: string;
  address?: string | null;
  phone?: string | null;
  /** Label of its kind, such as "Laboratoire d'analyse". */
  type?: string | null;
  /** Kilometres, in searches around a position. */
  distance?: number | string | null;
};

/** Nobody was found when the first three are all missing. */
export type EstablishmentsSearchResult = {
  laboratories?: Establishment[] | null;
  radiologies?: Establishment[] | null;
  clinics?: Establishment[] | null;
  opticiens?: Establishment[] | null;
  kinesitherapeutes?: Establishment[] | null;
};

const establishments = spare(
  list(record<Establishment>({ name: text, ...readable('address', 'phone', 'type') })),
);
const found = knownBy(
  ['laboratories', 'radiologies', 'clinics', 'opticiens', 'kinesitherapeutes'],
  record<EstablishmentsSearchResult>({
    laboratories: establishments,
    radiologies: establishments,
    clinics: establishments,
    opticiens: establishments,
    kinesitherapeutes: establishments,
  }),
);
/** Where nobody was found the answer may be empty. */
export const foundEstablishments: Shape<EstablishmentsSearchResult> = (came) =>
  came === null || came === '' || isEmptyRecord(came) ? {} : found(came);

export type EstablishmentCity = { name: string; code: string };

export const establishmentCities = filled(
  list(record<EstablishmentCity>({ name: text, code: text })),
);

/** The first result is the best one; there may be none. */
export type GeocodingAnswer = {
  results: { geometry: { location: { lat: number; lng: number } } }[];
};

const location = record<{ lat: number; lng: number }>({ lat: number, lng: number });
export const geocoded = record<GeocodingAnswer>({
  results: list(record({ geometry: record({ location }) })),
});
