/** The codes of the beneficiaries of a contract, and the names of their drawings. */
export const benifitsInfo = {
  principalBenifit: 'Adhérent principal',
  spouseBenifit: 'Conjoint',
  childsType: 'Enfant',

  femaleSexe: 'F',
  maleSexe: 'M',
  /** Not given: the initial of the name stands for the drawing. */
  otherSexe: 'A',

  malePrincipaleIconRefrence: 'adherantPrincipalMale',
  femalePrincipaleIconRefrence: 'adherantPrincipalFemale',
  femalePrincipaleIconRefrence1: 'adherantPrincipalFemale1',
  femalePrincipaleIconRefrence2: 'adherantPrincipalFemale2',
  femalePrincipaleIconRefrence3: 'adherantPrincipalFemale3',
  femaleChildIconRefrence1: 'enfantFemale1',
  femaleChildIconRefrence2: 'enfantFemale2',
  maleChildIconRefrence1: 'enfantMale1',
  maleChildIconRefrence2: 'enfantMale2',
  maleChildIconRefrence3: 'enfantMale3',
  /** A number follows these two. */
  femaleChild: 'enfantFemale',
  maleChild: 'enfantMale',
  doctor: 'doctor',

  activeBenefit: 'EC',
} as const;

/** Names an avatar drawing. A number without a drawing of its own shows the family. */
export type AvatarReference =
  | 'adherantPrincipalMale'
  | 'adherantPrincipalFemale'
  | `${'adherantPrincipalFemale' | 'enfantFemale' | 'enfantMale'}${number}`
  | 'doctor';
