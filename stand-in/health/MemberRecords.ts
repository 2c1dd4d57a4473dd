import type { UserInfo } from '../../src/core/server/records/member.ts';
import { Refusal } from '../refusal.ts';

/** What the insurer keeps of one kind for every member, newest first. */
export class MemberRecords<One extends { number: string }> {
  private readonly byMember = new Map<UserInfo, One[]>();
  private readonly demo: (member: UserInfo) => One[];

  /** A member's demo records come to be when first asked for: they are dated from that day. */
  constructor(demo: (member: UserInfo) => One[]) {
    this.demo = demo;
  }

  of(member: UserInfo): One[] {
    const records = this.byMember.get(member) ?? this.demo(member);
    this.byMember.set(member, records);
    return records;
  }

  find(member: UserInfo, number: string | number): One {
    const record = this.of(member).find((one) => one.number === String(number));
    if (!record) throw new Refusal(404);
    return record;
  }
}
