/** The tabs of the two homes. */
export const homeTabKeys = {
  home: 'home',
  repayement: 'repayement',
  devis: 'devis',
  pec: 'pec',
} as const;
