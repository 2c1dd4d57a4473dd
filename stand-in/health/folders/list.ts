/*
 * Filters folders, cuts out one page and turns its entries into the items of an answer. The
 * filters come first, so pages count only what matches, and the order of the folders given is
 * kept.
 */
import type { AmcListItem, FolderPage } from '../../../src/core/server/records/folders.ts';
import { requireFields } from '../../refusal.ts';
import { type Folder, groupOf, isSettled, labelOf, totalReimbursed } from './Folder.ts';

export type ListRequest = {
  /**
   * Counted from 0.
   */
  page: number;
  size: number;
  /** First and last day of reception. */
  filterStartDate: string | null;
  filterEndDate: string | null;
  numeroBeneficiaire?: string | number;
  statutMobile?: string;
};

/** "DD/MM/YYYY" as a text that sorts by day. */
const sortable = (day: string) => day.split('/').reverse().join('');

/**
 * Both days are included, and a missing one leaves that side open.
 */
export const isBetween = (day: string, first: string | null, last: string | null) =>
  (!first || sortable(day) >= sortable(first)) && (!last || sortable(day) <= sortable(last));

/** A page of what was found, in the form of the answers. */
export function pageOf<Found, Item>(
  found: Found[],
  { page, size }: Pick<ListRequest, 'page' | 'size'>,
  toItem: (one: Found) => Item,
): FolderPage<Item> {
  // With 48 found and a size of 20, page 2 covers positions 40 to 59: it holds 8 items and is the
  // last, as 60 >= 48. A page beyond the end is empty and also last.
  const end = (page + 1) * size;
  return { content: found.slice(page * size, end).map(toItem), last: end >= found.length };
}

export function folderPage<Item>(
  folders: Folder[],
  request: ListRequest,
  toItem: (folder: Folder) => Item,
): FolderPage<Item> {
  requireFields(request, 'page', 'size', 'filterStartDate', 'filterEndDate');
  // An empty or absent status or beneficiary doesn't filter.
  const { filterStartDate, filterEndDate, numeroBeneficiaire, statutMobile } = request;
  const found = folders.filter(
    (folder) =>
      isBetween(folder.received, filterStartDate, filterEndDate) &&
      (!statutMobile || groupOf(folder) === statutMobile) &&
      (!numeroBeneficiaire || folder.beneficiary.beneficiaryNumber === String(numeroBeneficiaire)),
  );
  return pageOf(found, request, toItem);
}

export const listItem = (folder: Folder): AmcListItem => ({
  numeroDeclaration: folder.number,
  statutMobile: groupOf(folder),
  statutCode: folder.status,
  statut: labelOf(folder),
  dateReception: folder.received,
  malade: folder.beneficiary.beneficiaryName,
  frais: folder.fees,
  decompte: isSettled(folder) ? totalReimbursed(folder) : null,
});
