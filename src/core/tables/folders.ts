/** Status codes of claims, quotes and complementary claims, and the groups that lists filter by. */
export const folderStatus = {
  reimbursed: 'RE',
  beingReimbursed: 'CH',
  beingProcessed: 'ET',
  deposited: 'EA',
  doctorAdditionalInformationRequested: 'CI_M',
  granted: 'AC',
  rejected: 'RJ',
  rejectedByCompagnie: 'RJ_C',
  rejectedByEmployer: 'RJ_E',
  receivedRapport: 'R_CV',
  clientAdditionalInformationRequested: 'CI_C',
  againstVisit: 'CV',
  validationPending: 'EV',
  documentReceived: 'DR',
  complementReceived: 'CR',
  allMobile: '0',
  inProgressMobile: '1',
  grantedMobile: '2',
  rejectedMobile: '4',
  reimbursedMobile: '5',
  depositMobile: '6',
} as const;

export const folderType = {
  agreement: 'DEVIS',
  refund: 'FACTURE',
  pec: 'PEC',
} as const;

export type FolderType = (typeof folderType)[keyof typeof folderType];

/**
 * Status codes of prior approvals, some of them texts, and the groups that their list filters by.
 * "1" to "4" are codes as well as groups: which of them is meant follows from the field.
 */
export const pecStatus = {
  intermediaryOrEmployerApproval: '1',
  underApprovalByCie: '2',
  rejected: '3',
  exceeded: '4',
  granted: '5',
  rejectedByBO: '6',
  missingDocs: '7',
  againstVisit: '8',
  beingCanceled: '9',
  documentReceived: '10',
  rapportReceived: 'Complément d’information reçus',
  affiliationUpdate: 'soumis pour MAJ affiliation 4/838',
  receivedReport: 'Rapport mc_recu',
  canceled: 'a',
  allMobile: '0',
  inProgressMobile: '1',
  grantedMobile: '2',
  canceledMobile: '3',
  rejectedMobile: '4',
} as const;

/** How a folder was paid, and to whom. */
export const reimbursedMode = {
  payment: 'VI',
  check: 'CH',
  insured: 'AS',
  client: 'CL',
} as const;

/** What `reimbursedMode` holds of a server's text such as "Virement": its first two letters. */
export const reimbursedModeOf = (text: string | null | undefined) =>
  text?.slice(0, 2).toUpperCase() ?? '';

/** What the care is, as forms name it, as requests send it and as the records carry it. */
export const amcNature = {
  optique: 'Optique',
  dentaire: 'Dentaire',
  medicalInfrench: 'Médical',
  optical: 'OPTICAL',
  dental: 'DENTAL',
  medical: 'MEDICAL',
  medicale: 'MEDICALE',
  apiOptical: 'OPTIQUE',
  apiDental: 'DENTAIRE',
  apiMedical: 'MEDICALE',
} as const;
