import type { TextKey } from '../../../../core/i18n/translate';
import type { RibDemande, RibStatusCode } from '../../../../core/server/records/rib';
import { entryOf } from '../../../../core/tables/entryOf';
import { color } from '../../../../core/theme/color';

type RibStatus = {
  color: string;
  /** What became of the request, in a word or two, and in the history. */
  label: TextKey;
  outcome: TextKey;
  cardTitle: TextKey;
  /** Over the card, where there is room to explain. */
  title: TextKey;
  text: TextKey;
};

/** An account that the insurer pays to, a request for another one that waits, and a refused one. */
const statuses: Record<RibStatusCode, RibStatus> = {
  V: {
    color: color.danube,
    label: 'rib_page_my_bank_account_card_valid',
    outcome: 'rib-historique-valid-rib-info-text',
    cardTitle: 'rib_page_my_bank_account_card_title',
    title: 'rib_page_my_bank_account_page_title',
    text: 'rib_page_info_text',
  },
  W: {
    color: color.buttercup,
    label: 'rib_page_my_bank_account_card_in_progress',
    outcome: 'rib-historique-in-progress-rib-info-text',
    cardTitle: 'update-rib-page-title',
    title: 'rib-page-in-progress-rib-title',
    text: 'rib-page-in-progress-rib-text',
  },
  R: {
    color: color.carnation,
    label: 'rib_page_my_bank_account_card_rejected',
    outcome: 'rib-historique-rejected-rib-info-text',
    cardTitle: 'rib-screen-rejected-rib-card-title',
    title: 'rib-screen-rejected-rib-title',
    text: 'rib-screen-rejected-rib-text',
  },
};

/** A code that nobody knows here: the request is on its way somewhere. */
export const ribStatusOf = (code: RibDemande['codeStatus']): RibStatus =>
  entryOf(statuses, code) ?? statuses.W;
