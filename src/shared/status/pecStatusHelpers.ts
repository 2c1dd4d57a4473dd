import { type TextKey, translate } from '../../core/i18n/translate';
import type { PecMobileStatus } from '../../core/server/records/pec';
import { folderStatus, pecStatus } from '../../core/tables/folders';
import { color } from '../../core/theme/color';

/** The status words and colours of prior approvals. */

type Code = string | null | undefined;

/** Every other status is in progress. */
const groups: Partial<Record<string, PecMobileStatus>> = {
  [pecStatus.granted]: pecStatus.grantedMobile,
  [pecStatus.canceled]: pecStatus.canceledMobile,
  [pecStatus.rejected]: pecStatus.rejectedMobile,
  [pecStatus.rejectedByBO]: pecStatus.rejectedMobile,
};

// The list of claims colours its chips with this table too, hence their group "reimbursed".
const colors: Partial<Record<string, string>> = {
  [pecStatus.grantedMobile]: color.elfGreen,
  [folderStatus.reimbursedMobile]: color.elfGreen,
  [pecStatus.canceledMobile]: color.fuchsiaPink,
  [pecStatus.rejectedMobile]: color.carnation,
};

const names: Partial<Record<string, TextKey>> = {
  [pecStatus.allMobile]: 'pec_status_all_name_feminine',
  [pecStatus.inProgressMobile]: 'pec_status_inprogress_name',
  [pecStatus.grantedMobile]: 'pec_status_granted_name',
  [folderStatus.reimbursedMobile]: 'repayment_refended_status_name',
  [pecStatus.canceledMobile]: 'pec_status_canceled_name',
};

const descriptions: Partial<Record<string, TextKey>> = {
  [pecStatus.intermediaryOrEmployerApproval]: 'pec_detail_employer_approval_reason',
  [pecStatus.underApprovalByCie]: 'pec_detail_cie_approval_reason',
  [pecStatus.rejected]: 'pec_detail_employer_rejected_reason',
  [pecStatus.granted]: 'pec_detail_allowed_reason',
  [pecStatus.rejectedByBO]: 'pec_detail_cie_reject_reason',
  [pecStatus.missingDocs]: 'pec_detail_additional_information_reason',
  [pecStatus.againstVisit]: 'pec_detail_against_visit_reason',
  [pecStatus.beingCanceled]: 'pec_detail_being_canceled_reason',
  [pecStatus.documentReceived]: 'pec_detail_received_reason',
  [pecStatus.rapportReceived]: 'pec_detail_rapport_cv_reason',
  [pecStatus.affiliationUpdate]: 'pec_detail_cie_approval_reason',
  [pecStatus.receivedReport]: 'pec_detail_cie_approval_reason',
  [pecStatus.canceled]: 'pec_detail_canceled_reason',
};

const cancellable: (string | null | undefined)[] = [
  pecStatus.intermediaryOrEmployerApproval,
  pecStatus.underApprovalByCie,
  pecStatus.documentReceived,
  pecStatus.againstVisit,
  pecStatus.missingDocs,
];

/** The member may still take back a request with this status code. */
export const isCancellable = (code: Code): boolean => cancellable.includes(code);

/** The group of a status code. */
export const mobileStatusMapping = (code: Code): PecMobileStatus =>
  groups[code ?? ''] ?? pecStatus.inProgressMobile;

/** The colour of a group, not of a code. */
export const colorStatus = (group: Code): string => colors[group ?? ''] ?? color.flushOrange;

/** The name of a group, not of a code. */
export const mobileStatusCodeToNameMapping = (group: Code): string =>
  translate(names[group ?? ''] ?? 'pec_status_rejected_name');

/** What a status code means for the member, where there is something to say. */
export function pecDescription(code: Code): string | undefined {
  const key = descriptions[code ?? ''];
  return key && translate(key);
}
