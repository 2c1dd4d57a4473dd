import type { InfoText } from '../../ui/infoSheet/InfoParagraph';
import type { InfoTab } from '../../ui/infoSheet/InfoSheet';

/** What goes with a request for prior approval, and with a quote too. */
export const prescriptionAndQuote: readonly InfoText[] = [
  ['heading', 'create_pec_info_first_tab_text_2'],
  ['bullet', 'create_pec_info_first_tab_text_3'],
  ['bullet', 'create_pec_info_first_tab_text_4'],
  ['heading', 'create_pec_info_first_tab_text_5'],
  ['bullet', 'create_pec_info_first_tab_text_6'],
];

/** The documents of a request for prior approval, under the title "create_pec_info_title". */
export const pecInfo: readonly InfoTab[] = [
  {
    title: 'create_pec_info_first_tab_info_title',
    texts: [
      ['smallText', 'create_pec_info_first_tab_text_1'],
      ...prescriptionAndQuote,
      ['heading', 'create_pec_info_first_tab_text_7'],
      ['bullet', 'create_pec_info_first_tab_text_8'],
      ['heading', 'create_pec_info_first_tab_text_9'],
      ['bullet', 'create_pec_info_first_tab_text_10'],
    ],
  },
  {
    title: 'create_pec_info_secondt_tab_info_title',
    texts: [
      ['bullet', 'create_pec_info_second_tab_text_1'],
      ['bullet', 'create_pec_info_second_tab_text_2'],
    ],
  },
];
