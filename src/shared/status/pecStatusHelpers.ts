import { type TextKey, translate } from '../../core/i18n/translate';
import type { PecMobileStatus, PecStatusCode } from '../../core/server/records/pec';
import { entryOf } from '../../core/tables/entryOf';
import { folderStatus, pecStatus } from '../../core/tables/folders';
import { color } from '../../core/theme/color';

/** The status words and colours of prior approvals. */

type Code = string | null | undefined;

/** The group of each status code, and what it means for the member, where that is said. */
const codes: Record<PecStatusCode, [group: PecMobileStatus, description: TextKey | null]> = {
  [pecStatus.intermediaryOrEmployerApproval]: [
    pecStatus.inProgressMobile,
    'pec_detail_employer_approval_reason',
  ],
  [pecStatus.underApprovalByCie]: [pecStatus.inProgressMobile, 'pec_detail_cie_approval_reason'],
  [pecStatus.rejected]: [pecStatus.rejectedMobile, 'pec_detail_employer_rejected_reason'],
  [pecStatus.exceeded]: [pecStatus.inProgressMobile, null],
  [pecStatus.granted]: [pecStatus.grantedMobile, 'pec_detail_allowed_reason'],
  [pecStatus.rejectedByBO]: [pecStatus.rejectedMobile, 'pec_detail_cie_reject_reason'],
  [pecStatus.missingDocs]: [pecStatus.inProgressMobile, 'pec_detail_additional_information_reason'],
  [pecStatus.againstVisit]: [pecStatus.inProgressMobile, 'pec_detail_against_visit_reason'],
  [pecStatus.beingCanceled]: [pecStatus.inProgressMobile, 'pec_detail_being_canceled_reason'],
  [pecStatus.documentReceived]: [pecStatus.inProgressMobile, 'pec_detail_received_reason'],
  [pecStatus.rapportReceived]: [pecStatus.inProgressMobile, 'pec_detail_rapport_cv_reason'],
  [pecStatus.affiliationUpdate]: [pecStatus.inProgressMobile, 'pec_detail_cie_approval_reason'],
  [pecStatus.receivedReport]: [pecStatus.inProgressMobile, 'pec_detail_cie_approval_reason'],
  [pecStatus.canceled]: [pecStatus.canceledMobile, 'pec_detail_canceled_reason'],
};

// The list of claims colours its chips with this table too, hence their group "reimbursed".
type Group = PecMobileStatus | typeof pecStatus.allMobile | typeof folderStatus.reimbursedMobile;

const groups: Record<Group, [name: TextKey, color: string]> = {
  [pecStatus.allMobile]: ['pec_status_all_name_feminine', color.flushOrange],
  [pecStatus.inProgressMobile]: ['pec_status_inprogress_name', color.flushOrange],
  [pecStatus.grantedMobile]: ['pec_status_granted_name', color.elfGreen],
  [pecStatus.canceledMobile]: ['pec_status_canceled_name', color.fuchsiaPink],
  [pecStatus.rejectedMobile]: ['pec_status_rejected_name', color.carnation],
  [folderStatus.reimbursedMobile]: ['repayment_refended_status_name', color.elfGreen],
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
  entryOf(codes, code)?.[0] ?? pecStatus.inProgressMobile;

/** The colour of a group, not of a code. */
export const colorStatus = (group: Code): string =>
  entryOf(groups, group)?.[1] ?? color.flushOrange;

/** The name of a group, not of a code. */
export const mobileStatusCodeToNameMapping = (group: Code): string =>
  translate(entryOf(groups, group)?.[0] ?? 'pec_status_rejected_name');

/** What a status code means for the member, where there is something to say. */
export function pecDescription(code: Code): string | undefined {
  const key = entryOf(codes, code)?.[1];
  return key ? translate(key) : undefined;
}
