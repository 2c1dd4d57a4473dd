/*
 * Holds the content of the sheet that AddAmcFloatingButtons opens: three tabs, each with a
 * heading, its bullets and a closing note. A paragraph is a pair of its kind and its text key.
 */
import type { InfoText } from '../../../ui/infoSheet/InfoParagraph';
import type { InfoTab } from '../../../ui/infoSheet/InfoSheet';

/**
 * The same pair ends all three tabs, so a change shows in each of them.
 */
const note: InfoText = ['note', 'create-amc-third-step-info-sheet-first-tab-nb-text'];

/** The documents that go with a complementary claim, by kind of care. */
export const amcInfo: readonly InfoTab[] = [
  {
    title: 'add-amc-docs-info-first-tab',
    texts: [
      ['heading', 'add-amc-docs-info-first-tab-info-title'],
      ['bullet', 'add_amc_docs_info_first_tab_text_1'],
      ['bullet', 'add_amc_docs_info_first_tab_text_2'],
      ['bullet', 'add_amc_docs_info_first_tab_text_3'],
      note,
    ],
  },
  {
    title: 'add-amc-docs-info-second-tab',
    texts: [
      ['heading', 'add-amc-docs-info-second-tab-info-title'],
      ['bullet', 'add_amc_docs_info_second_tab_text_1'],
      note,
    ],
  },
  {
    title: 'add-amc-docs-info-third-tab',
    texts: [
      ['heading', 'add-amc-docs-info-third-tab-info-title'],
      ['bullet', 'add_amc_docs_info_third_tab_text_1'],
      ['bullet', 'add_amc_docs_info_third_tab_text_2'],
      ['bullet', 'add_amc_docs_info_third_tab_text_3'],
      note,
    ],
  },
];
