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
