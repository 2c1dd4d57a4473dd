import type { Beneficiary } from '../../core/server/records/member';
import { type AvatarReference, benifitsInfo } from './benifitsInfo';

/** The drawing of somebody of whom only the sex and the type are known. */
export function getBeneficiaryIconName(
  sex?: Beneficiary['sex'],
  type?: Beneficiary['type'],
): AvatarReference {
  const isFemale = sex === benifitsInfo.femaleSexe;
  if (type === benifitsInfo.principalBenifit || type === benifitsInfo.spouseBenifit) {
    return isFemale
      ? benifitsInfo.femalePrincipaleIconRefrence
      : benifitsInfo.malePrincipaleIconRefrence;
  }
  return isFemale ? benifitsInfo.femaleChildIconRefrence1 : benifitsInfo.maleChildIconRefrence1;
}
