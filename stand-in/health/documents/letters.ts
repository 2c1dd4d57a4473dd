import type { UserInfo } from '../../../src/core/server/records/member.ts';
import { Refusal } from '../../refusal.ts';
import type { World } from '../../world.ts';

/** The letters that come with a status, of a folder or a prior approval. */
const titles: Partial<Record<string, string>> = {
  AC: 'Lettre d’accord',
  '5': 'Lettre d’accord',
  RJ_C: 'Lettre de rejet',
  '6': 'Lettre de rejet',
  CI_C: 'Complément d’information',
  CI_M: 'Complément d’information',
  CV: 'Convocation',
  '8': 'Convocation',
};

/** Title of the insurer's last letter. Only a visit at the adviser's office needs a convocation. */
export function letterOf(world: World, member: UserInfo, number: string): string {
  const { status, counterVisit } =
    world.priorApprovals.of(member).find((one) => one.number === number) ??
    world.folders.find(member, number);
  const title = titles[status];
  if (!title || (counterVisit && counterVisit !== 'CV_OFFICE')) throw new Refusal(404);
  return title;
}
