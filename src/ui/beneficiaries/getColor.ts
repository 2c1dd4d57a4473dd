/*
 * Picks a disc colour from sex and type.
 */
import { color } from '../../core/theme/color';
import { benifitsInfo } from './benifitsInfo';
import type { BenifitRecord } from './reorderBenifits';

/** The disc behind a beneficiary's drawing. */
export function getColor({ sex, type }: Pick<BenifitRecord, 'sex' | 'type'>) {
  // Sex goes first: wives and daughters share this colour, while for everybody else the type
  // decides.
  if (sex === benifitsInfo.femaleSexe) return color.cornflowerLilac;
  const isAdult = type === benifitsInfo.principalBenifit || type === benifitsInfo.spouseBenifit;
  return isAdult ? color.silver : color.danube;
}
