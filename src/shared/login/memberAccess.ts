import { ScreenNames } from '../../core/navigation/ScreenNames';
import { contractType, hasComplementaryHome } from '../../core/tables/contractType';

/** Members in any other state are not let in. */
export const mayEnter = (adherentState: string | null | undefined) =>
  adherentState === contractType.inProgress || adherentState === contractType.suspendedWarranty;

/** The home that goes with a member's contract. */
export const homeOf = (type: string | undefined) =>
  hasComplementaryHome(type) ? ScreenNames.amcHome : ScreenNames.home;
