/*
 * Works out the dashboard figures from the same folders and prior approvals that the member's
 * lists use, so the two agree without stored counters. Nothing is changed here, and each call
 * counts afresh.
 */
import type { AmcDashboard, PdhDashboard, UserInfo } from '../../src/core/server/records/member.ts';
import type { World } from '../world.ts';
import { asksForDocuments, groupOf } from './folders/Folder.ts';
import { groupOf as groupOfApproval } from './pec/PriorApproval.ts';

/**
 * The two bank account fields are left out, so whoever builds the full dashboard has to add them.
 */
type Counters<Dashboard> = Omit<Dashboard, 'rib' | 'modifyRib'>;

/** What the dashboards count is what their lists show; demo records are never too old for them. */
export function healthCounters(
  { folders, priorApprovals }: World,
  member: UserInfo,
): Counters<PdhDashboard> {
  const all = folders.of(member);
  const inProgress = all.filter((folder) => groupOf(folder) === '1');
  // Chosen by kind and status alone, whatever group the folder is in.
  const notQualified = all.filter(({ kind, status }) => kind === 'FACTURE' && status === 'EA');
  // With no such folder, notQualifiedFiles is null, not an empty list. A doctor of null becomes
  // undefined, which JSON leaves out.
  return {
    factureCount: inProgress.filter(({ kind }) => kind === 'FACTURE').length,
    devisCount: inProgress.filter(({ kind }) => kind === 'DEVIS').length,
    pecCount: priorApprovals.of(member).filter((one) => groupOfApproval(one) === '1').length,
    notQualifiedFiles:
      notQualified.length === 0
        ? null
        : notQualified.map((folder) => ({
            doctor: folder.doctor ?? undefined,
            fees: folder.fees,
            receptionDate: folder.received,
            adherentName: folder.beneficiary.beneficiaryName,
            declarationNumber: folder.number,
          })),
  };
}

export function complementaryCounters(
  { folders }: World,
  member: UserInfo,
): Counters<AmcDashboard> {
  const claims = folders.of(member).filter(({ kind }) => kind === 'AMC');
  // Claims in groups other than the three below enter no count, yet they can still raise the
  // alert, which looks at all claims.
  const count = (group: string) => claims.filter((folder) => groupOf(folder) === group).length;
  return {
    countFiledRecords: count('6'),
    countCurrentRecords: count('1'),
    countReimbursedRecords: count('5'),
    missingDocumentsAlert: claims.some(asksForDocuments),
  };
}
