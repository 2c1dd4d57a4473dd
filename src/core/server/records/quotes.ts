/*
 * Describes a quote as the servers answer it and the request that deposits a new one, and builds
 * the shape that the answer goes through. `quoteDetail` is a function, not a constant, because the
 * number asked for serves as the fallback declaration number. The status code gets no such
 * fallback, while the letter and the service lines are wrapped in `spare`. Document and adviser
 * shapes come from `./folders`, shared with the other kinds of folder.
 */
import type { Sum } from '../../i18n/money';
import { flag, list, orElse, readable, record, spare, text } from '../shapes';
import {
  adviserFields,
  type CareNature,
  type CareNatureRequest,
  type CounterVisitDoctor,
  type CounterVisitType,
  documents,
  type FolderDocument,
  type FolderStatusCode,
  type MobileStatus,
  type SentDocumentIds,
} from './folders';
import type { Adherent } from './member';

/** A quote (`fetchData.getDevisDetails`). */
export type DevisDetails = {
  sicknessFile: DevisSicknessFile;
  lastCorrespondence?: DevisCorrespondence | null;
  sicknessFilesDetails?: DevisConsumption[] | null;
  counterVisitType?: CounterVisitType | null;
  claimable?: boolean;
};

export type DevisSicknessFile = {
  /**
   * Falls back to the number that was asked for, turned into a text: a call with 1207 gives
   * "1207".
   */
  declarationNumber: string;
  beneficiaryNumber?: string | number | null;
  codeStatus: FolderStatusCode;
  mobileStatus?: MobileStatus | null;
  status?: string | null;
  issuer?: string | null;
  sick?: string | null;
  doctor?: string | null;
  consultationDate?: string | null;
  receptionDate?: string | null;
  requestDate?: string | null;
  pathology?: string | null;
  nature?: CareNature | null;
  /** Estimated and granted amounts. */
  costs?: Sum;
  grantedPecAmount?: Sum;
  paiementType?: string | null;
  beneficiairy?: string | null;
  documents?: FolderDocument[] | null;
  cirDocuments?: FolderDocument[] | null;
};

/**
 * The adviser's fields stand twice, in `CounterVisitDoctor` and in `adviserFields`; a new one has
 * to be added to both.
 */
export type DevisCorrespondence = CounterVisitDoctor & {
  correspondenceDate?: string | null;
  /** The care that was granted. */
  pattern?: string | null;
  /** Documents asked for, or why the quote was rejected. */
  correspondanceDetail?: { pattern: string }[] | null;
};

/**
 * `quoteDetail` names only `serviceName` in its shape, so code that shows these lines must cope
 * with absent amounts.
 */
export type DevisConsumption = {
  serviceName?: string | null;
  costs?: Sum;
  nonRefundedAmount?: Sum;
  refundBase?: Sum;
  /** Percent. */
  refundRate?: string | number | null;
  refundStatement?: Sum;
};

/** Of the quote that was asked for by its number. */
export const quoteDetail = (number: string | number) =>
  record<DevisDetails>({
    sicknessFile: record<DevisSicknessFile>({
      declarationNumber: orElse(text, String(number)),
      codeStatus: text,
      ...readable(
        'mobileStatus',
        'status',
        'issuer',
        'sick',
        'doctor',
        'consultationDate',
        'receptionDate',
        'requestDate',
        'pathology',
        'nature',
        'paiementType',
        'beneficiairy',
      ),
      documents,
      cirDocuments: documents,
    }),
    lastCorrespondence: spare(
      record<DevisCorrespondence>({
        ...adviserFields,
        ...readable('correspondenceDate', 'pattern'),
        correspondanceDetail: spare(list(record<{ pattern: string }>({ pattern: text }))),
      }),
    ),
    sicknessFilesDetails: spare(list(record<DevisConsumption>(readable('serviceName')))),
    ...readable('counterVisitType'),
    claimable: flag,
  });

export type DevisDepositRequest = {
  adherentNumber: Adherent['adherentNumber'];
  category: Adherent['category'];
  contractNumber: Adherent['contractNumber'];
  beneficiaryNumber: string | number;
  doctor: string;
  /**
   * Not the words that come back: "DENTAL" is sent here, while a quote's detail says "DENTAIRE".
   */
  nature: CareNatureRequest;
  consultationDate: string;
  /** As typed. */
  fees: string;
  /**
   * Holds ids that the uploads returned, so the uploads must be finished before this request is
   * made.
   */
  documents: SentDocumentIds;
};
