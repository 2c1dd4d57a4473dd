/** Drawings that a pop-up can show, by name. */
export const PopUpIconNames = {
  comingSoon: 'comingSoon',
  noDocs: 'noDocs',
  rereIconForCanceling: 'rereIconForCanceling',
  checkConfirmationIcon: 'checkConfirmationIcon',
} as const;

export type PopUpIconName = keyof typeof PopUpIconNames;
