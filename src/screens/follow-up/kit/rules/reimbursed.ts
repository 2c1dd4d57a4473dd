import { type TextKey, translate } from '../../../../core/i18n/translate';
import { reimbursedMode, reimbursedModeOf } from '../../../../core/tables/folders';

type Notices = { insured: TextKey; client: TextKey; intermediary: TextKey };

const transfers: Notices = {
  insured: 'dossier_detail_reimbursed_payment_insured_description',
  client: 'dossier_detail_reimbursed_payment_client_description',
  intermediary: 'dossier_detail_reimbursed_payment_inter_description',
};

const cheques: Notices = {
  insured: 'dossier_detail_reimbursed_checkbook_insured_description',
  client: 'dossier_detail_reimbursed_checkbook_client_description',
  intermediary: 'dossier_detail_reimbursed_checkbook_inter_description',
};

type Text = string | null | undefined;

/**
 * When and to whom the money of a reimbursed folder comes, by the way it is paid ("Virement") and
 * the payee. Nothing is promised while either of them is not known.
 */
export function reimbursedDescriptions(payment: Text, payee: Text): string | undefined {
  if (payment == null || payee == null) return undefined;
  const notices = reimbursedModeOf(payment) === reimbursedMode.payment ? transfers : cheques;
  switch (reimbursedModeOf(payee)) {
    case reimbursedMode.insured:
      return translate(notices.insured);
    case reimbursedMode.client:
      return translate(notices.client);
    default:
      return translate(notices.intermediary);
  }
}
