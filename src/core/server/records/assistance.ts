import type { Adherent } from './member';

/** Tells the SOS assistance who is about to call, and from where. */
export type SosCallRequest = {
  adhesion: {
    numeroAdherent: Adherent['adherentNumber'];
    categorie: Adherent['category'];
    numeroContrat: Adherent['contractNumber'];
    typeContrat: Adherent['contractType'];
    nomAdherent: Adherent['name'];
    numeroMatricule: Adherent['matricule'];
    etatAdherent: Adherent['adherentState'];
    email: Adherent['email'];
    telephone: Adherent['phone'];
    situationFamiliale: Adherent['familySituation'];
    cin: Adherent['cin'];
    nomClient: Adherent['client'];
    nomIntermediaire: Adherent['intermediate'];
    dateAdhesion: Adherent['adhesionDate'];
    dateNaissance: Adherent['birthDate'];
    secondaryAddress: Adherent['secondaryAddress'];
    secondaryPhone: Adherent['secondaryPhone'];
  };
  beneficiaries?: { nomBeneficiaire: string }[];
  /** Decimal degrees as text, "" when the phone found no position. */
  location: { longitude: string; latitude: string };
};

/** A question ("INF") or a complaint ("REC") of a member. */
export type HelpRequest = Pick<
  Adherent,
  'adherentNumber' | 'category' | 'contractNumber' | 'name'
> & {
  type: 'INF' | 'REC';
  folderNumber: string | null;
  content: string;
  phone: string | null;
  email: string | null;
  employer: Adherent['client'];
  /** Version of the app. */
  version: string;
  /** The member had no e-mail address and added one for this request. */
  newEmail: boolean;
  contactBy: 'PHONE' | 'EMAIL' | 'BOTH';
};

/** Asks to be called back about a product: health, motor, savings, home or leisure. */
export type ProspectRequest = {
  product: 'SNT' | 'OTO' | 'EPA' | 'MRH' | 'LOI';
  name: string;
  phone: string;
  /** Null when nothing was ever typed. */
  email: string | null;
  message: string | null;
};
