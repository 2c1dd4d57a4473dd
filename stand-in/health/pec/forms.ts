/*
 * Holds the fixed choices of the prior approval forms, for members and for people not logged in,
 * and names a document's kind from its code. The checks on new requests read the same tables that
 * the client is shown.
 */
import type { FormPEC, OfflinePecForm } from '../../../src/core/server/records/pec.ts';

/**
 * A document marked 'O' must be attached before a request can be created; 'N' is optional.
 * Provider codes are text here, but create compares them as numbers.
 */
export const form: FormPEC = {
  prestataires: [
    { typePrestataire: 'Clinique', codeTypePrestataire: '1' },
    { typePrestataire: 'Opticien', codeTypePrestataire: '2' },
    { typePrestataire: 'Dentiste', codeTypePrestataire: '3' },
    { typePrestataire: 'Laboratoire d’analyses', codeTypePrestataire: '7' },
    { typePrestataire: 'Centre de radiologie', codeTypePrestataire: '12' },
  ],
  documents: [
    { libelle: 'Prescription Médicale', code: 'ORD_ADH', obligatoire: 'O' },
    { libelle: 'Devis', code: 'DEV_ADH', obligatoire: 'O' },
    { libelle: 'CIN Assuré', code: 'CIN_ADH', obligatoire: 'O' },
    { libelle: 'Autres', code: 'AUTRE_ADH', obligatoire: 'N' },
  ],
};

/**
 * The documents are derived from the form above under other field names, so a change there shows
 * up in both.
 */
export const offlineForm: OfflinePecForm = {
  services: [
    { serviceType: 'Hospitalisation', serviceTypeCode: 'HOSP' },
    { serviceType: 'Optique', serviceTypeCode: 'OPT' },
    { serviceType: 'Soins dentaires', serviceTypeCode: 'DENT' },
    { serviceType: 'Analyses et radiologie', serviceTypeCode: 'EXAM' },
  ],
  documents: form.documents.map(({ libelle, code, obligatoire }) => ({
    name: libelle,
    code,
    mandatory: obligatoire,
  })),
};

/** Kind of a document, as the member's request shows it. */
export const kindOf = (code?: string) =>
  form.documents.find((category) => category.code === code)?.libelle ?? 'Autres';
