import type { UserInfo } from '../../../src/core/server/records/member.ts';
import type { Clock } from '../../control/clock.ts';
import type { BankAccounts } from '../account/bankAccounts.ts';
import { cares, documentNames, plannedCares, type Situation, situationsOf } from './demoTables.ts';
import type { Folder, FolderKind, StoredDocument } from './Folder.ts';

/** What the demo records are made from. */
export type Sources = { bankAccounts: BankAccounts; clock: Clock; nextNumber: () => number };

/** The one whose turn it is, again and again from the first to the last. */
export const turn = <Item>(items: Item[], position: number) => items[position % items.length]!;

/** Days since the folder at a position was received: the newest ones lie closer together. */
export const daysSince = (position: number) =>
  Math.floor(Math.min(position ** 1.5 / 2, position * 2));

function folderOf(
  { bankAccounts, clock, nextNumber }: Sources,
  member: UserInfo,
  kind: FolderKind,
  { payment, ...situation }: Situation,
  position: number,
): Folder {
  const account = bankAccounts.summary(String(member.adherent.adherentNumber));
  const age = daysSince(position);
  const received = clock.day(-age);
  const care = turn(kind === 'DEVIS' ? plannedCares : cares, position);
  const document = (offset: number, complement = false): StoredDocument => ({
    id: nextNumber(),
    name: turn(documentNames, position + offset),
    day: received,
    complement,
  });
  return {
    kind,
    number: String(nextNumber()),
    beneficiary: turn(member.beneficiaries, position),
    received,
    consulted: clock.day(-age - 3),
    treated: situation.status === 'EA' ? null : clock.day(-Math.floor(age / 2)),
    fees: care.services.reduce((total, { fees }) => total + fees, 0),
    documents: [
      document(0),
      document(1),
      ...(situation.status === 'CR' ? [document(2, true)] : []),
    ],
    payment: payment ? { ...payment, rib: account?.ribValid ?? null } : null,
    motifs: [],
    issuer: null,
    counterVisit: null,
    claimable: position % 3 !== 2,
    ...care,
    ...situation,
  };
}

/** What a member can have sent: nothing without a running contract. */
export function kindsOf({ adherent }: UserInfo): FolderKind[] {
  if (adherent.adherentState !== 'En cours') return [];
  const isComplementary = ['AMC CNOPS', 'AMC AMO'].includes(adherent.contractType);
  return isComplementary ? ['AMC'] : ['FACTURE', 'DEVIS'];
}

/** What a member has sent in the last months. */
export function demoFolders(sources: Sources, member: UserInfo): Folder[] {
  return kindsOf(member).flatMap((kind) =>
    situationsOf(kind).map((situation, position) =>
      folderOf(sources, member, kind, situation, position),
    ),
  );
}
