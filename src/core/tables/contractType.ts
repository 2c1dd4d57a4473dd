/** Contract types and member states of the member record. */
export const contractType = {
  amcCnops: 'AMC CNOPS',
  amcAmo: 'AMC AMO',
  firstDirham: '1VU RORUZO',
  amcDuve: 'VER IZUV',
  amcCnss: 'AMC CNSS',
  pdh: 'PDH',
  amc: 'AMC',
  inProgress: 'En cours',
  suspendedWarranty: 'Garantie suspendue',
} as const;

/** These members have the complementary-cover home. */
export const hasComplementaryHome = (type: string | undefined) =>
  type === contractType.amcCnops || type === contractType.amcAmo;
