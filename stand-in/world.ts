import type { Context } from 'hono';
import type { UserInfo } from '../src/core/server/records/member.ts';
import { Publications } from './content/Publications.ts';
import { Clock } from './control/clock.ts';
import { Disturbances } from './control/disturbances.ts';
import { Device } from './device/device.ts';
import { BankAccounts } from './health/account/bankAccounts.ts';
import { OneTimeCodes } from './health/account/oneTimeCodes.ts';
import { AppointmentBook } from './health/appointments/AppointmentBook.ts';
import { demoFolders } from './health/folders/demo.ts';
import { MemberRecords } from './health/MemberRecords.ts';
import { Notifications } from './health/notifications/Notifications.ts';
import { demoApprovals } from './health/pec/demo.ts';
import { Accounts } from './identity/accounts.ts';
import { Refusal } from './refusal.ts';

/** A document that a member sent, until and after it is tied to a request. */
export type SentDocument = {
  id: number;
  name: string;
  type: string;
  bytes: Uint8Array<ArrayBuffer>;
  /** Document type code. */
  code?: string;
  /** The journey that it was sent in. */
  operationCode?: string;
};

/** Everything the servers know, in memory. */
export class World {
  readonly clock = new Clock();
  readonly disturbances = new Disturbances();
  readonly device = new Device();
  readonly accounts = new Accounts();
  readonly oneTimeCodes = new OneTimeCodes(this.clock);
  readonly bankAccounts = new BankAccounts(this.clock);
  /** Member records by member number. */
  readonly members = new Map<string, UserInfo>();
  readonly documents = new Map<number, SentDocument>();
  readonly folders = new MemberRecords((member) => demoFolders(this, member));
  /** How many prior approvals a member begins with, where it is not the usual number. */
  readonly approvalCounts = new Map<UserInfo, number>();
  readonly priorApprovals = new MemberRecords((member) =>
    demoApprovals(this, member, this.approvalCounts.get(member)),
  );
  readonly appointmentBook = new AppointmentBook(this.clock);
  readonly notifications = new Notifications(this);
  readonly publications = new Publications(this.clock);
  private lastNumber = 5_000_000;

  /** A number that nothing has yet: for folders, documents, requests. */
  readonly nextNumber = (): number => {
    this.lastNumber += 1;
    return this.lastNumber;
  };

  /** The member whose token a call carries; undefined for a visitor. */
  visitorOrMember(c: Context): UserInfo | undefined {
    const token = c.req.header('authorization')?.replace('Bearer ', '');
    if (!token) return undefined;
    const account = this.accounts.accountOf(token, 'access');
    if (!account) throw new Refusal(401, { error: 'unauthorized' });
    return this.members.get(account.memberNumber);
  }

  member(c: Context): UserInfo {
    const member = this.visitorOrMember(c);
    if (!member) throw new Refusal(401, { error: 'unauthorized' });
    return member;
  }
}
