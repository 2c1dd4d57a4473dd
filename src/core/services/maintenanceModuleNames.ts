/** The features that can be under maintenance, as the content server calls them. */
export const maintenanceModuleNames = {
  pharmacie: 'Pharmacie de garde',
  approvedEstablishment: 'Centre de soins',
  lumoSos: 'Lumo SOS',
  faq: 'FAQ',
  appointment: 'Prise de RDV médical',
  devis: 'Demande d’accord sur devis',
  pecDeposit: 'Demandes de PEC',
  editRib: 'Modifier mon RIB',
  needHelp: 'Besoin d’aide',
  editUsername: 'Changement d’identifiant',
  reimbursement: 'Mes remboursements',
  devisRequests: 'Mes demandes d’accord',
  pecRequests: 'Mes prises en charge',
  editMdp: 'Changement de MDP',
  createAccount: 'Créer un nouveau compte',
  forgetMdp: 'Mot de passe oublié',
  amcDeposit: 'Déposer un dossier AMC',
} as const;

/**
 * The union holds the French texts, not the keys: 'FAQ' belongs to it and 'faq' does not. It rests
 * on the `as const` above, without which it would widen to string. A new entry joins it by itself.
 */
export type MaintenanceModuleName =
  (typeof maintenanceModuleNames)[keyof typeof maintenanceModuleNames];
