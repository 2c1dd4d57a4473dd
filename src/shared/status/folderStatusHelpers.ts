/*
 * Turns the group and the detailed code of a claim into words and a colour. The colour and the
 * short name need the group alone, while the page texts start from the group and look at the code
 * just for claims in progress or reimbursed. There textKeys picks the text keys and
 * statusAndCodeToNameMapping translates them. The tables hold keys rather than words, so
 * translation happens at each call.
 */
import { type TextKey, translate } from '../../core/i18n/translate';
import type { FolderStatusCode, MobileStatus } from '../../core/server/records/folders';
import { entryOf } from '../../core/tables/entryOf';
import { folderStatus, pecStatus, reimbursedModeOf } from '../../core/tables/folders';
import { color } from '../../core/theme/color';
import { paymentTexts } from './paymentTexts';

/** The status words and colours of claims and quotes. */

type Code = string | null | undefined;

/** What a claim's page says of its status; a text that is missing is not drawn. */
type FolderStatusTexts = {
  mobileStatusName?: string;
  mobileStatusMsg?: string;
  mobileStatusDesc?: string;
};

/**
 * The place in the tuple carries the meaning, because statusAndCodeToNameMapping unpacks it by
 * position.
 */
type TextKeys = [name: TextKey, message?: TextKey, description?: TextKey];

/**
 * The tables typed as Record<Group, ...> must have an entry for each member of this union, so a
 * group added here does not compile until it has a colour and texts, or an explicit null.
 */
type Group = MobileStatus | typeof folderStatus.allMobile;

/**
 * The fallback of colorStatus is flushOrange as well, so an unknown group looks the same as "all",
 * cancelled or deposit.
 */
const colors: Record<Group, string> = {
  [folderStatus.allMobile]: color.flushOrange,
  [folderStatus.inProgressMobile]: color.buttercup,
  [folderStatus.grantedMobile]: color.elfGreen,
  [pecStatus.canceledMobile]: color.flushOrange,
  [folderStatus.rejectedMobile]: color.carnation,
  [folderStatus.reimbursedMobile]: color.elfGreen,
  [folderStatus.depositMobile]: color.flushOrange,
};

/**
 * A null entry has two effects: mobileStatusCodeToNameMapping falls back to the "in progress"
 * name, while textKeys returns nothing and the page draws no status text.
 */
const groupTexts: Record<Group, TextKeys | null> = {
  [folderStatus.allMobile]: ['pec_status_all_name'],
  [folderStatus.inProgressMobile]: ['pec_status_inprogress_name'],
  [folderStatus.grantedMobile]: ['devis_accorded_status'],
  [pecStatus.canceledMobile]: ['pec_status_canceled_name'],
  [folderStatus.rejectedMobile]: ['repayment_rejected_status', 'repayment_rejected_status_msg'],
  [folderStatus.reimbursedMobile]: [
    'repayment_refended_status_name',
    'repayment_refended_status_msg',
  ],
  // Of complementary claims, which have words of their own.
  [folderStatus.depositMobile]: null,
};

/** Null: there is nothing to add to the name of the group. */
const inProgressTexts: Record<FolderStatusCode, TextKeys | null> = {
  [folderStatus.beingProcessed]: [
    'pec_status_beingProcessed_name',
    'pec_status_beingProcessed_msg',
    'pec_status_beingReimbursed_desc',
  ],
  [folderStatus.beingReimbursed]: [
    'pec_status_beingReimbursed_name',
    'pec_status_beingReimbursed_msg',
    'pec_status_beingReimbursed_desc',
  ],
  [folderStatus.doctorAdditionalInformationRequested]: [
    'dossier_status_inprogress_name',
    'dossier_status_inprogress_name',
    'pec_status_doctorAdditionalInformationRequested_name',
  ],
  [folderStatus.clientAdditionalInformationRequested]: [
    'dossier_status_inprogress_name',
    'dossier_status_inprogress_name',
    'pec_status_clientAdditionalInformationRequested_name',
  ],
  [folderStatus.againstVisit]: [
    'dossier_status_inprogress_name',
    'pec_status_againstVisit_msg',
    'pec_status_againstVisit_name',
  ],
  [folderStatus.validationPending]: [
    'pec_status_validationPending_name',
    'pec_status_validationPending_msg',
  ],
  [folderStatus.documentReceived]: [
    'pec_status_documentReceived_name',
    'pec_status_documentReceived_msg',
  ],
  [folderStatus.complementReceived]: [
    'dossier_status_inprogress_name',
    'pec_status_complementReceived_msg',
    'pec_status_complementReceived_name',
  ],
  [folderStatus.receivedRapport]: [
    'dossier_status_inprogress_name',
    'dossier_detail_rapport_cv_status_info_text',
    'dossier_detail_rapport_cv_status_name',
  ],
  [folderStatus.deposited]: null,
  [folderStatus.granted]: null,
  [folderStatus.reimbursed]: null,
  [folderStatus.rejected]: null,
  [folderStatus.rejectedByCompagnie]: null,
  [folderStatus.rejectedByEmployer]: null,
};

/** The colour of a status group. */
export const colorStatus = (statutMobile: Code): string =>
  entryOf(colors, statutMobile) ?? color.flushOrange;

/** The name of a status group. */
export const mobileStatusCodeToNameMapping = (statutMobile: Code): string =>
  translate(entryOf(groupTexts, statutMobile)?.[0] ?? 'pec_status_inprogress_name');

/** What a claim's page says of its status. Without the way it was paid, nothing is said of that. */
export function statusAndCodeToNameMapping(
  statutMobile: Code,
  statutCode: Code,
  typePaiement?: string | null,
): FolderStatusTexts {
  const [name, message, description] = textKeys(statutMobile, statutCode, typePaiement);
  // The && keeps an absent key as undefined instead of handing it to translate, and undefined is
  // what tells the page to leave that text out.
  return {
    mobileStatusName: name && translate(name),
    mobileStatusMsg: message && translate(message),
    mobileStatusDesc: description && translate(description),
  };
}

function textKeys(group: Code, code: Code, typePaiement: Code): TextKeys | [] {
  const texts = entryOf(groupTexts, group);
  // Covers both an unknown group and one whose entry is null.
  if (!texts) return [];
  // A code that is unknown, or null in the table, falls back to the group: granted within the
  // group in progress gives just 'pec_status_inprogress_name', with no message or description.
  if (group === folderStatus.inProgressMobile) return entryOf(inProgressTexts, code) ?? texts;
  const [name, message] = texts;
  // Group and code must both say reimbursed. With any other code in that group the claim keeps its
  // name and message but says nothing of the payment, even when typePaiement is given.
  const isPaid = group === folderStatus.reimbursedMobile && code === folderStatus.reimbursed;
  // A way of paying that has no entry in paymentTexts gives undefined, which drops the description
  // alone.
  const payment = isPaid ? entryOf(paymentTexts, reimbursedModeOf(typePaiement)) : undefined;
  return [name, message, payment];
}
