import type { Sum } from '../../i18n/money';
import { flag, list, orElse, readable, record, spare, text } from '../shapes';
import {
  adviserFields,
  type CareNature,
  type CareNatureRequest,
  type CorrespondenceMotif,
  type CounterVisitDoctor,
  type CounterVisitType,
  documentFields,
  type FolderDocument,
  type FolderStatusCode,
  type MobileStatus,
  motifs,
  type SentDocumentIds,
} from './folders';
import type { Beneficiary } from './member';

/** A complementary claim (`fetchData.getAmcDetails`). */
export type AmcFileDetail = {
  sicknessFile: AmcSicknessFile;
  /** The member may still correct it. */
  amcEdit: boolean;
  /** The member may send the documents asked for. */
  amcUpload: boolean;
  lastCorrespondence?: AmcCorrespondence | null;
  /** The last correspondence names the doctor of the counter-visit. */
  fileCorrespondence?: boolean;
  fileDetails?: AmcConsumption[] | null;
  counterVisitType?: CounterVisitType | null;
  claimable?: boolean;
};

export type AmcSicknessFile = {
  declarationNumber: string;
  beneficiaryNumber?: string | number | null;
  rank?: Beneficiary['type'];
  sick?: string | null;
  nature?: CareNature | null;
  pathology?: string | null;
  doctor?: string | null;
  consultationDate?: string | null;
  costs?: Sum;
  codeStatus: FolderStatusCode;
  mobileStatut?: MobileStatus | null;
  status?: string | null;
  treatmentDate?: string | null;
  receptionDate?: string | null;
  /** How it was paid: as a code text, then as shown. */
  paimentType?: string | null;
  paymentMethod?: string | null;
  /** Who was paid. */
  beneficiary?: string | null;
  /** Reimbursed amount. */
  countdown?: Sum;
  rib?: string | null;
  issuer?: string | null;
  documents?: AmcDocument[] | null;
};

export type AmcDocument = FolderDocument & {
  /** Null when it was sent after the deposit. */
  numeroDM?: string | number | null;
};

export type AmcCorrespondence = CounterVisitDoctor & {
  correspondanceDetail?: CorrespondenceMotif[] | null;
};

export type AmcConsumption = {
  serviceName?: string | null;
  costsIncurred?: Sum;
  amountNotRefunded?: Sum;
  refundBasis?: Sum;
  /** Paid by the compulsory scheme. */
  amountAlereadyRefunded?: Sum;
  /** Paid by the complementary cover. */
  countdown?: Sum;
};

/** Of the claim that was asked for by its number. */
export const complementaryClaimDetail = (number: string | number) =>
  record<AmcFileDetail>({
    sicknessFile: record<AmcSicknessFile>({
      declarationNumber: orElse(text, String(number)),
      codeStatus: text,
      ...readable(
        'rank',
        'sick',
        'nature',
        'pathology',
        'doctor',
        'consultationDate',
        'mobileStatut',
        'status',
        'treatmentDate',
        'receptionDate',
        'paimentType',
        'paymentMethod',
        'beneficiary',
        'rib',
        'issuer',
      ),
      documents: spare(list(record<AmcDocument>(documentFields))),
    }),
    amcEdit: flag,
    amcUpload: flag,
    lastCorrespondence: spare(
      record<AmcCorrespondence>({ ...adviserFields, correspondanceDetail: motifs }),
    ),
    fileCorrespondence: flag,
    fileDetails: spare(list(record<AmcConsumption>(readable('serviceName')))),
    ...readable('counterVisitType'),
    claimable: flag,
  });

export type AmcDepositRequest = {
  beneficiaryNumber: string | number;
  doctor: string;
  type: CareNatureRequest;
  consultationDate: string;
  /** As typed. */
  engagedFees: string;
  documents: SentDocumentIds;
};

/** Corrects a complementary claim. What the member leaves alone goes back as it came. */
export type EditPayload = Pick<
  AmcSicknessFile,
  'declarationNumber' | 'beneficiaryNumber' | 'doctor' | 'consultationDate'
> & {
  type?: string | null;
  engagedFees?: string | number | null;
  idDocumentsToDelete: SentDocumentIds;
  documents: SentDocumentIds;
};
