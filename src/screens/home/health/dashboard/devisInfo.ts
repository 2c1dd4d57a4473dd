import { prescriptionAndQuote } from '../../../../shared/depositInfo/pecInfo';
import type { InfoTab } from '../../../../ui/infoSheet/InfoSheet';

/** When a quote needs the insurer's agreement, and which documents go with it. */
export const devisInfo: readonly InfoTab[] = [
  {
    title: 'devis_deposit_info_first_tab_info_title',
    texts: [
      ['text', 'devis_deposit_info_first_tab_text_1'],
      ['italic', 'devis_deposit_info_first_tab_text_2'],
      ['bullet', 'devis_deposit_info_first_tab_text_3'],
      ['bullet', 'devis_deposit_info_first_tab_text_4'],
      ['bullet', 'devis_deposit_info_first_tab_text_5'],
      ['bullet', 'devis_deposit_info_first_tab_text_6'],
      ['bullet', 'devis_deposit_info_first_tab_text_7'],
      ['bullet', 'devis_deposit_info_first_tab_text_8'],
      ['bullet', 'devis_deposit_info_first_tab_text_9'],
      ['bullet', 'devis_deposit_info_first_tab_text_10'],
      ['notice', 'devis_deposit_info_first_tab_text_11'],
    ],
  },
  {
    title: 'devis_deposit_info_second_tab_info_title',
    texts: [
      ['text', 'create_pec_info_first_tab_text_1'],
      ...prescriptionAndQuote,
      ['heading', 'create_pec_info_first_tab_text_9'],
      ['bullet', 'devis_deposit_info_second_tab_text_1'],
      ['notice', 'devis_deposit_info_second_tab_text_2'],
    ],
  },
];
