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
