import { readable, record, text, usableList } from '../shapes';

/** "V": validated, "W": waiting for validation, "R": rejected. */
export type RibStatusCode = 'V' | 'W' | 'R';

/** The bank account on file and the last request to change it. */
export type RibSummary = {
  /** Identifier of the last change request. */
  id?: string | number | null;
  /** Number and bank of the account in use. */
  ribValid?: string | null;
  lastBank?: string | null;
  statusCode?: RibStatusCode | null;
  /** Account number of a request that waits, or that was rejected. */
  ribInstance?: string | null;
  ribRejected?: string | null;
  /** Bank and date of that request, and why it was rejected. */
  bank?: string | null;
  entryDate?: string | null;
  reason?: string | null;
};

export const ribSummary = record<RibSummary>(
  readable(
    'ribValid',
    'lastBank',
    'statusCode',
    'ribInstance',
    'ribRejected',
    'bank',
    'entryDate',
    'reason',
  ),
);

/** A past or waiting request to change the bank account. */
export type RibDemande = {
  id?: string | number | null;
  codeStatus?: RibStatusCode | null;
  rib: string;
  ribBank?: string | null;
  /** "DD/MM/YYYY". */
  transactionDate?: string | null;
  /** Why it was rejected. */
  motif?: string | null;
};

export const ribHistory = usableList(
  record<RibDemande>({
    rib: text,
    ...readable('codeStatus', 'ribBank', 'transactionDate', 'motif'),
  }),
);

/** The document of a rejected request. */
export type RibDocumentInfo = {
  nomDocument: string;
  dateEnregistrement?: string | null;
};

export const ribDocument = record<RibDocumentInfo>({
  nomDocument: text,
  ...readable('dateEnregistrement'),
});

export type RibUpdateRequest = {
  typeDemande: 'MODIFICATION_RIB';
  numeroAdherent: string | number;
  numeroContrat: string | number;
  categorie: string | number;
  rib: string;
  operationCode: string;
};
