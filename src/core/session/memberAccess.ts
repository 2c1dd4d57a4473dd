import { ScreenNames } from '../navigation/ScreenNames';
import { contractType, hasComplementaryHome } from '../tables/contractType';

/** In any other state a login is refused, and leaves no record: whoever has one may come back. */
export const mayEnter = (adherentState: string | null | undefined) =>
  adherentState === contractType.inProgress || adherentState === contractType.suspendedWarranty;

/** The home that goes with a member's contract. */
export const homeOf = (type: string | undefined) =>
  hasComplementaryHome(type) ? ScreenNames.amcHome : ScreenNames.home;
