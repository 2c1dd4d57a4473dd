import type { CounterVisitType, FolderStatusCode } from '../../../../core/server/records/folders';
import type { PecStatusCode } from '../../../../core/server/records/pec';
import { folderStatus, pecStatus } from '../../../../core/tables/folders';
import { counterVisitType } from './counterVisit';
import type { Letter } from './letters';

// What all folders have in common, whatever their answers call it.

export type ByStatus<Value> = Partial<Record<FolderStatusCode, Value>>;

type Code = FolderStatusCode | PecStatusCode;
type Visit = CounterVisitType | null | undefined;

const isCounterVisit = (code: Code): boolean =>
  code === folderStatus.againstVisit || code === pecStatus.againstVisit;

/** The insurer waits for documents. */
export const asksForDocuments = (code: FolderStatusCode): boolean =>
  code === folderStatus.clientAdditionalInformationRequested ||
  code === folderStatus.doctorAdditionalInformationRequested;

/** The member has to go and see the insurer's medical adviser. */
export const isOfficeVisit = (code: Code, visit: Visit): boolean =>
  isCounterVisit(code) && visit === counterVisitType.office;

/** What the member can download. A counter-visit brings a letter only when he has to go there. */
export const letterFor = (
  letters: Partial<Record<Code, Letter>>,
  code: Code,
  visit: Visit,
): Letter | undefined =>
  isCounterVisit(code) && !isOfficeVisit(code, visit) ? undefined : letters[code];
