import type { CsatJourney } from '../../core/server/records/surveys';

/** The journeys that a member may be asked about. */
export const satisfaction = {
  createPec: 'CREATE_PEC',
  cancelPec: 'CANCEL_PEC',
  createAmc: 'CREATE_AMC',
  createDevis: 'CREATE_DEVIS',
  updateRib: 'UPDATE_RIB',
  uploadMissingDocsPec: 'UPLOAD_MISSING_DOCS_PEC',
  uploadMissingDocsAmc: 'UPLOAD_MISSING_DOCS_AMC',
  uploadMissingDocsDevis: 'UPLOAD_MISSING_DOCS_DEVIS',
  uploadMissingDocsDossier: 'UPLOAD_MISSING_DOCS_DOSSIER',
  detailAmc: 'DETAIL_AMC',
  detailRepayment: 'DETAIL_REPAYMENT',
  detailPec: 'DETAIL_PEC',
  detailDevis: 'DETAIL_DEVIS',
  pharmacy: 'PHARMACY',
  approvedEstablishment: 'APPROVED_ESTABLISHMENT',
  medicalAppointment: 'MEDICAL_APPOINTMENT',
  needHelp: 'NEED_HELP',
  faq: 'FAQ',
} satisfies Record<string, CsatJourney>;
