import { type TextKey, translate } from '../../core/i18n/translate';
import type { FolderStatusCode, MobileStatusFilter } from '../../core/server/records/folders';
import { entryOf } from '../../core/tables/entryOf';
import { folderStatus } from '../../core/tables/folders';
import { color } from '../../core/theme/color';
import { paymentTexts } from './paymentTexts';

/** The status words and colours of complementary claims, and what a quote's page says of its own. */

type Code = string | null | undefined;

const colors: Record<MobileStatusFilter, string> = {
  [folderStatus.allMobile]: color.flushOrange,
  [folderStatus.inProgressMobile]: color.flushOrange,
  [folderStatus.depositMobile]: color.curiousBlue,
  [folderStatus.reimbursedMobile]: color.forestGreen,
  [folderStatus.grantedMobile]: color.forestGreen,
  [folderStatus.rejectedMobile]: color.carnation,
};

/** The plural follows where it differs. */
const names: Record<MobileStatusFilter, [TextKey, TextKey?]> = {
  [folderStatus.allMobile]: ['dossier_status_all_name'],
  [folderStatus.depositMobile]: [
    'dossier_status_deposit_name',
    'dossier_status_deposit_plural_name',
  ],
  [folderStatus.grantedMobile]: ['pec_detail_allowed'],
  [folderStatus.inProgressMobile]: ['dossier_status_inprogress_name'],
  [folderStatus.reimbursedMobile]: [
    'dossier_status_reimbursed_name',
    'dossier_status_reimbursed_plural_name',
  ],
  [folderStatus.rejectedMobile]: [
    'dossier_status_rejected_name',
    'dossier_status_rejected_plural_name',
  ],
};

/** Null: nothing is said of it. */
const claimTexts: Record<FolderStatusCode, TextKey | null> = {
  [folderStatus.deposited]: 'amc_details_deposited_status_info_text',
  [folderStatus.beingProcessed]: 'amc_details_beign_processed_status_info_text',
  [folderStatus.documentReceived]: 'amc_details_beign_processed_status_info_text',
  [folderStatus.complementReceived]: 'amc_details_ci_received_status_info_text',
  [folderStatus.receivedRapport]: 'amc_details_rapport_cv_status_info_text',
  [folderStatus.rejectedByCompagnie]: 'amc_details_rejected_by_employer_status_info_text',
  [folderStatus.rejectedByEmployer]: 'amc_details_rejected_by_employer_status_info_text',
  [folderStatus.beingReimbursed]: 'amc_details_being_remboursed_status_info_text',
  [folderStatus.reimbursed]: 'amc_details_remboursed_status_info_text',
  [folderStatus.clientAdditionalInformationRequested]: 'amc_details_missing_docs_status_info_text',
  [folderStatus.doctorAdditionalInformationRequested]: 'amc_details_missing_docs_status_info_text',
  [folderStatus.againstVisit]: null,
  [folderStatus.granted]: null,
  [folderStatus.rejected]: null,
  [folderStatus.validationPending]: null,
};

/** Null: nothing is said of it. */
const quoteTexts: Record<FolderStatusCode, TextKey | null> = {
  [folderStatus.deposited]: 'devis_details_recieved_status_text_info',
  [folderStatus.againstVisit]: 'devis_details_cv_status_text_info',
  [folderStatus.documentReceived]: 'devis_details_complement_received_text_info',
  [folderStatus.complementReceived]: 'devis_details_cr_status_text_info',
  [folderStatus.receivedRapport]: 'amc_details_rapport_cv_status_info_text',
  [folderStatus.rejectedByCompagnie]: 'devis_details_rejected_status_text_info',
  [folderStatus.rejectedByEmployer]: 'devis_details_rejected_status_text_info',
  [folderStatus.beingReimbursed]: 'amc_details_being_remboursed_status_info_text',
  [folderStatus.granted]: 'devis_details_granted_status_text_info',
  [folderStatus.beingProcessed]: 'devis_details_in_progress_status_text_info',
  [folderStatus.clientAdditionalInformationRequested]: 'devis_details_ci_status_text_info',
  [folderStatus.doctorAdditionalInformationRequested]: 'devis_details_ci_status_text_info',
  [folderStatus.reimbursed]: null,
  [folderStatus.rejected]: null,
  [folderStatus.validationPending]: null,
};

const textOf = (key: TextKey | null | undefined) => (key ? translate(key) : undefined);

/** The colour of a status group. */
export const colorStatus = (mobileStatus: Code): string =>
  entryOf(colors, mobileStatus) ?? color.flushOrange;

/** The name of a status group: plural for many claims, singular for one. */
export function mobileStatusCodeToNameMapping(mobileStatus: Code, isPlural = false): string {
  const [singular, plural = singular] = entryOf(names, mobileStatus) ?? ['dossier_status_all_name'];
  return translate(isPlural ? plural : singular);
}

/** How a processed claim was paid; takes the first two letters of the way, in capitals. */
export const mobileStatusCodeToDescMapping = (mobileStatus: Code, paymentMode: Code) =>
  mobileStatus === folderStatus.reimbursedMobile
    ? textOf(entryOf(paymentTexts, paymentMode))
    : undefined;

/** What a status code means, on the page of a complementary claim. */
export const mobileStatusToInfoText = (code: Code) => textOf(entryOf(claimTexts, code));

/** What a status code means, on the page of a quote. */
export const devisMobileStatusToInfoText = (code: Code) => textOf(entryOf(quoteTexts, code));
