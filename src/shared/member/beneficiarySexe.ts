/*
 * Looks up the sex and type of a beneficiary in the stored member record. One function does the
 * search, and the others narrow its answer or take the number out of a detail first. Each call
 * asks for the stored record again, so nothing is kept here between calls.
 */
import type { DossierMaladie } from '../../core/server/records/claims';
import type { Beneficiary } from '../../core/server/records/member';
import type { PecDetail } from '../../core/server/records/pec';
import { storedMember } from '../../core/session/memberRecord';

/** Both absent when the member record doesn't know the beneficiary. */
export type BeneficiarySexe = { sexe?: Beneficiary['sex']; type?: Beneficiary['type'] };

type BeneficiaryNumber = DossierMaladie['numeroBeneficiaire'];

/** Details name their beneficiary by number only: the stored member record says who that is. */
export async function getBeneficiarySexeAndType(
  beneficiaryNumber: BeneficiaryNumber,
): Promise<BeneficiarySexe> {
  const userInfo = await storedMember();
  // Compared as text, so 12 and '12' find the same entry. Of several with one number the last
  // counts.
  const beneficiary = userInfo?.beneficiaries?.findLast(
    (one) => one.beneficiaryNumber === String(beneficiaryNumber),
  );
  return { sexe: beneficiary?.sex, type: beneficiary?.type };
}

export const getBeneficiarySexeGenerally = async (beneficiaryNumber: BeneficiaryNumber) =>
  (await getBeneficiarySexeAndType(beneficiaryNumber)).sexe;

export const getBeneficiarySexe = (detail: Pick<PecDetail, 'numeroBeneficiaire'>) =>
  getBeneficiarySexeGenerally(detail.numeroBeneficiaire);

/**
 * Gives sex and type together, unlike `getBeneficiarySexe`, which gives the sex alone.
 */
export const getBeneficiarySexeForFolder = (detail: {
  dossierMaladie: Pick<DossierMaladie, 'numeroBeneficiaire'>;
}) => getBeneficiarySexeAndType(detail.dossierMaladie.numeroBeneficiaire);
