import type { UserInfo } from '../../../src/core/server/records/member.ts';
import { Refusal } from '../../refusal.ts';
import type { World } from '../../world.ts';
import { demoFolders } from './demo.ts';
import type { Folder } from './Folder.ts';

/** The folders of all members. */
export class Folders {
  private readonly world: World;
  private readonly byMember = new Map<string, Folder[]>();

  constructor(world: World) {
    this.world = world;
  }

  /** Newest first. A member's demo folders come to be when first asked for: dated from that day. */
  of(member: UserInfo): Folder[] {
    const memberNumber = String(member.adherent.adherentNumber);
    const folders = this.byMember.get(memberNumber) ?? demoFolders(this.world, member);
    this.byMember.set(memberNumber, folders);
    return folders;
  }

  find(member: UserInfo, number: string | number): Folder {
    const folder = this.of(member).find((one) => one.number === String(number));
    if (!folder) throw new Refusal(404);
    return folder;
  }

  add(member: UserInfo, folder: Folder): void {
    this.of(member).unshift(folder);
  }
}
