/** The kinds of notifications, of the folders that they are about, and whether they were opened. */
export const notificationTypes = {
  pec: 'P.C',
  repayment: 'FACTURE_REMBOURSEMENT',
  amc: 'FACTURE_AMC',
  devis: 'DEVIS',
  sos: 'LUMO_SOS',
  seen: 'SEEN',
  unseen: 'SENT',
  appointmentType: 'DIM_APPT',
  declarationType: 'DIM_DEC',
  pecType: 'DIM_PEC',
  assistanceType: 'DIM_ASST',
} as const;
