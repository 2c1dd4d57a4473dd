/*
 * Describes a claim file and how the server's answer is read into it. `claimDetail` takes the
 * number that was asked for and returns a shape, which `getDetail` hands to `expecting`. The types
 * say what screens may rely on: fields that can be null are read leniently, the few others are
 * required or get a fallback.
 */
import { countable, flag, list, orElse, readable, record, spare, text } from '../shapes';
import {
  adviserFields,
  type CorrespondenceMotif,
  type CounterVisitDoctor,
  type CounterVisitType,
  documents,
  type FolderDocument,
  type FolderStatusCode,
  type MobileStatus,
  motifs,
} from './folders';

/** A claim file (`fetchData.getDetail`). */
export type DossierMaladieDetail = {
  /**
   * The one part that has to be there; the other parts of the detail are optional.
   */
  dossierMaladie: DossierMaladie;
  lastCorrespondence?: DossierCorrespondence | null;
  counterVisitType?: CounterVisitType | null;
  detailDossiers?: DossierService[] | null;
  /** The member may ask for help with this file. */
  claimable?: boolean;
  /** The documents asked for. */
  correspondanceDossiers?: CorrespondenceMotif[] | null;
};

export type DossierMaladie = {
  /**
   * Falls back to the number that was asked for, as text: `claimDetail(123)` gives "123" when the
   * answer has none.
   */
  numeroDeclaration: string;
  /**
   * Has no fallback, unlike `numeroDeclaration` and `malade`: no status is made up for a file that
   * comes without a readable one.
   */
  statutCode: FolderStatusCode;
  statutMobile?: MobileStatus | null;
  /** How it was paid ("Virement", "Chèque") and to whom. */
  typePaiement?: string | null;
  beneficiaire?: string | null;
  rib?: string | null;
  malade: string;
  numeroBeneficiaire?: string | number | null;
  medecin?: string | null;
  /**
   * This and the two dates below are kept as text; nothing here parses them.
   */
  dateReception?: string | null;
  dateConsultation?: string | null;
  dateTraitement?: string | null;
  pathologie?: string | null;
  frais?: number | null;
  decompte?: number | null;
  /** Who asked for documents; without one, none can be sent from the app. */
  emetteur?: string | null;
  documents?: FolderDocument[] | null;
  /** Documents that were added later. */
  cirDocuments?: FolderDocument[] | null;
};

/**
 * The fields of `CounterVisitDoctor` lie on the same level as the letter's own, so `claimDetail`
 * spreads `adviserFields` into this record.
 */
export type DossierCorrespondence = CounterVisitDoctor & {
  correspondenceDate?: string | null;
  /**
   * Read with the same `motifs` shape as `correspondanceDossiers` of the whole file, so a change
   * to that shape affects both lists.
   */
  correspondanceDetail?: CorrespondenceMotif[] | null;
  /** Speciality of the doctor. */
  pattern?: string | null;
};

/**
 * One line of the file's breakdown. Each field may be null, so check an amount before adding it
 * up.
 */
export type DossierService = {
  nomPrestation?: string | null;
  fraisEngage?: number | null;
  montantNonRembourse?: number | null;
  baseRembourssement?: number | null;
  /** Percent. */
  tauxRemboursement?: number | null;
  decompte?: number | null;
};

/** Of the claim that was asked for by its number. */
export const claimDetail = (number: string | number) =>
  record<DossierMaladieDetail>({
    dossierMaladie: record<DossierMaladie>({
      numeroDeclaration: orElse(text, String(number)),
      statutCode: text,
      malade: orElse(text, ''),
      ...readable(
        'statutMobile',
        'typePaiement',
        'beneficiaire',
        'rib',
        'medecin',
        'dateReception',
        'dateConsultation',
        'dateTraitement',
        'pathologie',
        'emetteur',
      ),
      ...countable('frais', 'decompte'),
      documents,
      cirDocuments: documents,
    }),
    lastCorrespondence: spare(
      record<DossierCorrespondence>({
        ...adviserFields,
        ...readable('correspondenceDate', 'pattern'),
        correspondanceDetail: motifs,
      }),
    ),
    ...readable('counterVisitType'),
    detailDossiers: spare(
      list(
        record<DossierService>({
          ...readable('nomPrestation'),
          ...countable(
            'fraisEngage',
            'montantNonRembourse',
            'baseRembourssement',
            'tauxRemboursement',
            'decompte',
          ),
        }),
      ),
    ),
    claimable: flag,
    correspondanceDossiers: motifs,
  });
