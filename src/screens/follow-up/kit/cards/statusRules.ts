import type { CounterVisitType, FolderStatusCode } from '../../../../core/server/records/folders';
import { folderStatus } from '../../../../core/tables/folders';
import { counterVisitType } from './counterVisit';
import type { Letter } from './letters';

// What claims, complementary claims and quotes have in common, whatever their answers call it.

export type ByStatus<Value> = Partial<Record<FolderStatusCode, Value>>;

type Visit = CounterVisitType | null | undefined;

/** The insurer waits for documents. */
export const asksForDocuments = (code: FolderStatusCode): boolean =>
  code === folderStatus.clientAdditionalInformationRequested ||
  code === folderStatus.doctorAdditionalInformationRequested;

/** The member has to go and see the insurer's medical adviser. */
export const isOfficeVisit = (code: FolderStatusCode, visit: Visit): boolean =>
  code === folderStatus.againstVisit && visit === counterVisitType.office;

/** What the member can download. A counter-visit brings a letter only when he has to go there. */
export const letterFor = (
  letters: ByStatus<Letter>,
  code: FolderStatusCode,
  visit: Visit,
): Letter | undefined =>
  code === folderStatus.againstVisit && !isOfficeVisit(code, visit) ? undefined : letters[code];
