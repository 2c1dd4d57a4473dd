/*
 * Turns the beneficiaries of a member record into display records, grouped as principal, spouses
 * and children. One pass over the list filters by state, builds each record and files it in its
 * group. The groups filled so far also feed `avatarOf`, which counts them to vary the drawings, so
 * the order of the input decides who gets which.
 */
import type { Beneficiary } from '../../core/server/records/member';
import { sliceName } from '../basics/shortNames';
import { type AvatarReference, benifitsInfo } from './benifitsInfo';
import { getBeneficiaryIconName } from './getBeneficiaryIconName';

/** A beneficiary as cards, filters and forms show it. */
export type BenifitRecord = {
  /** Cut to what a card holds. */
  name: string;
  /**
   * The uncut name, for places with more room than a card.
   */
  completName: string;
  type: Beneficiary['type'];
  sex: Beneficiary['sex'];
  birth: Beneficiary['birthDate'];
  image: AvatarReference;
  /**
   * Holds the same value as `adhesionDate`.
   */
  addedIn: Beneficiary['adhesionDate'];
  /** Set by the forms on the record that the member picks. */
  selected: boolean;
  adherentNumber: Beneficiary['adherentNumber'];
  beneficiaryNumber: Beneficiary['beneficiaryNumber'];
  adhesionDate: Beneficiary['adhesionDate'];
  email: Beneficiary['email'];
  /**
   * The code for active in each record built here, since others are skipped or, with
   * `forceActive`, overwritten.
   */
  stateCode: string;
};

export type ReorderedBenifits = {
  /**
   * Null if no principal is among the records kept.
   */
  mainBenifit: BenifitRecord | null;
  conjoints: BenifitRecord[];
  childs: BenifitRecord[];
};

const longestName = 30;

/** The active beneficiaries of a member record by their place in the family; all if `forceActive`. */
export function reorderBenifits(
  beneficiaries: readonly Beneficiary[] = [],
  forceActive = false,
): ReorderedBenifits {
  const family: ReorderedBenifits = { mainBenifit: null, conjoints: [], childs: [] };
  for (const beneficiary of beneficiaries) {
    // An empty or missing code falls through to the active one, and `forceActive` skips the
    // record's own code altogether.
    const stateCode = (!forceActive && beneficiary.stateCode) || benifitsInfo.activeBenefit;
    if (stateCode !== benifitsInfo.activeBenefit) continue;
    // `avatarOf` runs before the record is filed, so it counts those before this one and not the
    // record itself.
    const record: BenifitRecord = {
      name: sliceName(beneficiary.beneficiaryName, longestName),
      completName: beneficiary.beneficiaryName,
      type: beneficiary.type,
      sex: beneficiary.sex,
      birth: beneficiary.birthDate,
      image: avatarOf(beneficiary, family),
      addedIn: beneficiary.adhesionDate,
      selected: false,
      adherentNumber: beneficiary.adherentNumber,
      beneficiaryNumber: beneficiary.beneficiaryNumber,
      adhesionDate: beneficiary.adhesionDate,
      email: beneficiary.email,
      stateCode,
    };
    // A second principal replaces the first. Any type other than principal or spouse lands among
    // the children.
    if (record.type === benifitsInfo.principalBenifit) family.mainBenifit = record;
    else if (record.type === benifitsInfo.spouseBenifit) family.conjoints.push(record);
    else family.childs.push(record);
  }
  return family;
}

/** Members of one family look different, as far as there are drawings: those before count. */
function avatarOf({ type, sex }: Beneficiary, { conjoints, childs }: ReorderedBenifits) {
  if (type === benifitsInfo.principalBenifit) return getBeneficiaryIconName(sex, type);
  if (type === benifitsInfo.spouseBenifit) {
    // Husbands are left out of the count. With one wife before her, a woman gets
    // `adherantPrincipalFemale1`; the first gets the name without a number.
    const wives = conjoints.filter((spouse) => spouse.sex === benifitsInfo.femaleSexe).length;
    return sex === benifitsInfo.femaleSexe && wives > 0
      ? (`${benifitsInfo.femalePrincipaleIconRefrence}${wives}` as const)
      : getBeneficiaryIconName(sex, type);
  }
  // With four boys before him, a boy gets 4 % 3 + 1, so `enfantMale2`. Children of any other sex
  // count together and alternate between 1 and 2.
  const boys = childs.filter((child) => child.sex === benifitsInfo.maleSexe).length;
  return sex === benifitsInfo.maleSexe
    ? (`${benifitsInfo.maleChild}${(boys % 3) + 1}` as const)
    : (`${benifitsInfo.femaleChild}${((childs.length - boys) % 2) + 1}` as const);
}
