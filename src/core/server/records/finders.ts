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
  opticiens: Establishment[] | null;
  kinesitherapeutes: Establishment[] | null;
};

export type EstablishmentCity = { name: string; code: string };

/** The first result is the best one; there may be none. */
export type GeocodingAnswer = {
  results: { geometry: { location: { lat: number; lng: number } } }[];
};
