import { ScreenNames } from '../navigation/ScreenNames';
import type { Adherent } from '../server/records/member';
import { contractType, hasComplementaryHome } from '../tables/contractType';

/** Members in any other state are not let in. */
export const mayEnter = (adherentState: string | null | undefined) =>
  adherentState === contractType.inProgress || adherentState === contractType.suspendedWarranty;

/** The home that goes with a member's contract. */
export const homeOf = (type: string | undefined) =>
  hasComplementaryHome(type) ? ScreenNames.amcHome : ScreenNames.home;

/** The home of a member whose record is stored; null when he may not enter. */
export function storedHomeOf({ adherentState, contractType }: Adherent) {
  // Records of earlier versions say nothing of the state.
  return adherentState == null || mayEnter(adherentState) ? homeOf(contractType) : null;
}
