import type { UserInfo } from '../../../src/core/server/records/member.ts';
import { Refusal } from '../../refusal.ts';
import type { World } from '../../world.ts';
import { isBetween } from '../folders/list.ts';
import { demoApprovals } from './demo.ts';
import { groupOf, type PriorApproval } from './PriorApproval.ts';

/** The prior approvals of all members. */
export class PriorApprovals {
  private readonly world: World;
  private readonly byMember = new Map<UserInfo, PriorApproval[]>();

  constructor(world: World) {
    this.world = world;
  }

  /** Newest first. The demo ones come to be when first asked for: dated from that day. */
  of(member: UserInfo): PriorApproval[] {
    const approvals = this.byMember.get(member) ?? demoApprovals(this.world, member);
    this.byMember.set(member, approvals);
    return approvals;
  }

  find(member: UserInfo, number: string | number): PriorApproval {
    const approval = this.of(member).find((one) => one.number === String(number));
    if (!approval) throw new Refusal(404);
    return approval;
  }

  /** Those in progress that something happened to in the last three months. */
  countInProgress(member: UserInfo): number {
    const start = this.world.clock.day(-90);
    return this.of(member).filter(
      (approval) => groupOf(approval) === '1' && isBetween(approval.treated, start, null),
    ).length;
  }
}
