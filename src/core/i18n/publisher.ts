/**
 * Who publishes the app. SAMPLE VALUES: the publisher replaces them before a release.
 * Texts of both languages name them as placeholders, such as {{publisherName}}.
 */
const servicePhone = '05 00 00 00 00';

export const publisher = {
  publisherName: '[Raison sociale de l’éditeur]',
  publisherLegalForm: '[forme juridique]',
  publisherAddress: '[Adresse du siège social]',
  publisherCapital: '[Montant du capital social]',
  publisherTradeRegister: '[Numéro du registre du commerce]',
  publisherDataProtectionNumber: '[Numéro d’autorisation]',
  publisherDataProtectionDate: '[date de l’autorisation]',
  publisherComplianceEmail: 'conformite@exemple.test',
  publisherServicePhone: servicePhone,
  publisherServiceDialer: servicePhone.replaceAll(' ', ''),
} as const;

/** The publisher's pages on social networks, by the names of their icons. */
export const appFollowLink = {
  linkedin: 'https://exemple.test/linkedin',
  facebook: 'https://exemple.test/facebook',
  youtube: 'https://exemple.test/youtube',
  instagram: 'https://exemple.test/instagram',
} as const;

/** Ten digits each, as they are dialled. */
export const helpAgentNumbers = {
  /** The call centre. */
  phone1: '0500000001',
  /** Assistance in an emergency. */
  sos: '0500000002',
} as const;
