import type { InfoTab } from '../../../../ui/infoSheet/InfoSheet';

/** Which documents a complementary claim needs, and in which form. */
export const filesInfo: readonly InfoTab[] = [
  {
    title: 'add-amc-docs-info-title',
    texts: [
      ['heading', 'create-amc-third-step-info-sheet-first-tab-title'],
      ['subheading', 'add-amc-docs-info-first-tab-info-title'],
      ['bullet', 'create-amc-third-step-info-sheet-first-tab-text1'],
      ['bullet', 'create-amc-third-step-info-sheet-first-tab-text2'],
      ['bullet', 'create-amc-third-step-info-sheet-first-tab-text3'],
      ['subheading', 'add-amc-docs-info-second-tab-info-title'],
      ['bullet', 'create-amc-third-step-info-sheet-first-tab-text4'],
      ['subheading', 'add-amc-docs-info-third-tab-info-title'],
      ['bullet', 'create-amc-third-step-info-sheet-first-tab-text5'],
      ['bullet', 'create-amc-third-step-info-sheet-first-tab-text6'],
      ['bullet', 'create-amc-third-step-info-sheet-first-tab-text7'],
      ['note', 'create-amc-third-step-info-sheet-first-tab-nb-text'],
    ],
  },
  {
    title: 'create-amc-third-step-info-sheet-second-tab',
    texts: [
      ['heading', 'create-amc-third-step-info-sheet-second-tab-good-to-know'],
      ['bullet', 'create-amc-third-step-info-sheet-second-tab-text1'],
      ['bullet', 'create-amc-third-step-info-sheet-second-tab-text2'],
    ],
  },
];
