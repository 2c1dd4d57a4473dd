/*
 * Counts a member's folders for the dashboards, one function for each sort of contract. Both start
 * from the member's whole list and narrow it by age and by status group. Age runs from the day of
 * treatment, or of reception while there is none: a folder received 40 days ago and treated 20
 * days ago is within a month.
 */
import type {
  AmcDashboard,
  PdhDashboard,
  UserInfo,
} from '../../../src/core/server/records/member.ts';
import type { World } from '../../world.ts';
import { asksForDocuments, type Folder, groupOf } from './Folder.ts';
import { isBetween } from './list.ts';

/** Something happened to it in the last so many days. */
const isRecent = (world: World, { treated, received }: Folder, days: number) =>
  isBetween(treated ?? received, world.clock.day(-days), null);

/** The claims and quotes of the health contract in three months. */
export function healthCounters(
  world: World,
  member: UserInfo,
): Pick<PdhDashboard, 'factureCount' | 'devisCount' | 'notQualifiedFiles'> {
  const folders = world.folders.of(member).filter((folder) => isRecent(world, folder, 90));
  // A quote with status "EA" normally counts here, because its group is "1". A claim with that
  // status is in group "6" and goes to the list below instead.
  const inProgress = folders.filter((folder) => groupOf(folder) === '1');
  const notQualified = folders.filter(({ kind, status }) => kind === 'FACTURE' && status === 'EA');
  return {
    factureCount: inProgress.filter(({ kind }) => kind === 'FACTURE').length,
    devisCount: inProgress.filter(({ kind }) => kind === 'DEVIS').length,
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

/** The complementary claims: all deposited ones, the others of a month. */
export function complementaryCounters(
  world: World,
  member: UserInfo,
): Omit<AmcDashboard, 'rib' | 'modifyRib'> {
  const folders = world.folders.of(member).filter(({ kind }) => kind === 'AMC');
  // Only the current and reimbursed counts use this. The deposited count and the alert for missing
  // documents look at all folders, however old.
  const recent = folders.filter((folder) => isRecent(world, folder, 30));
  return {
    countFiledRecords: folders.filter((folder) => groupOf(folder) === '6').length,
    countCurrentRecords: recent.filter((folder) => groupOf(folder) === '1').length,
    countReimbursedRecords: recent.filter((folder) => groupOf(folder) === '5').length,
    missingDocumentsAlert: folders.some(asksForDocuments),
  };
}
