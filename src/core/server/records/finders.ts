import {
  filled,
  list,
  nullable,
  number,
  optional,
  orElse,
  record,
  type Shape,
  spare,
  text,
} from '../shapes';

/** Decimal degrees. */
export type Position = { latitude: number; longitude: number };

export type OnDutyPharmacy = {
  nom: string;
  adresse: string;
  tel: string;
  /** Decimal degrees as text. */
  latitude: string;
  longitude: string;
  /** "1": on duty by day, "2": by night; everything else: round the clock. */
  JOUR?: string | null;
  /** Kilometres, in searches around a position. */
  distance?: number | string | null;
};

export type PharmaciesAnswer = { response: OnDutyPharmacy[] | null };

export const pharmacies = record<PharmaciesAnswer>({
  response: nullable(list(record<OnDutyPharmacy>({ nom: text }))),
});
export const cityNames = filled(list(text));

/** A care provider that has an agreement with the insurer. */
export type Establishment = {
  name: string;
  address: string;
  phone: string;
  /** Decimal degrees. */
  latitude: number | string;
  longitude: number | string;
  /** Label of its kind, such as "Laboratoire d'analyse". */
  type: string;
  /** Kilometres, in searches around a position. */
  distance?: number | string | null;
};

/** Nobody was found when the first three are all null. */
export type EstablishmentsSearchResult = {
  laboratories: Establishment[] | null;
  radiologies: Establishment[] | null;
  clinics: Establishment[] | null;
  opticiens?: Establishment[] | null;
  kinesitherapeutes?: Establishment[] | null;
};

const establishment = record<Establishment>({ name: text });
/** When nothing of one kind can be used, the others are found all the same. */
const establishments: Shape<Establishment[]> = (came) =>
  Array.isArray(came) ? (spare(list(establishment))(came) ?? []) : list(establishment)(came);
/** Where nobody was found the answer may be empty. */
export const foundEstablishments = orElse(
  record<EstablishmentsSearchResult>({
    laboratories: nullable(establishments),
    radiologies: nullable(establishments),
    clinics: nullable(establishments),
    opticiens: optional(establishments),
    kinesitherapeutes: optional(establishments),
  }),
  { laboratories: null, radiologies: null, clinics: null },
);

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
