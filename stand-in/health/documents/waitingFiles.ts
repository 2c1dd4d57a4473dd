import type { UserInfo } from '../../../src/core/server/records/member.ts';
import { Refusal } from '../../refusal.ts';
import type { SentDocument, World } from '../../world.ts';

/** The code of a journey ends with the number of the member who makes it. */
export function requireOwnJourney({ adherent }: UserInfo, operationCode: string): void {
  if (!operationCode.endsWith(`_${adherent.adherentNumber}`)) throw new Refusal(403);
}

/** The files that wait under a code for the request of their journey. */
export function waitingFiles(world: World, member: UserInfo, operationCode: string) {
  requireOwnJourney(member, operationCode);
  return [...world.documents.values()].filter((file) => file.operationCode === operationCode);
}

/** The request arrives and takes its files: from now on they cannot be withdrawn. */
export function takeFiles(world: World, member: UserInfo, operationCode: string): SentDocument[] {
  const files = waitingFiles(world, member, operationCode);
  for (const file of files) file.operationCode = undefined;
  return files;
}
