import type { TextKey } from '../../../core/i18n/translate';

/** For members and those who become one. */
export const legalNoticeListGenerator: readonly TextKey[] = [
  'legal_notice_first_paragraph',
  'legal_notice_second_paragraph',
  'legal_notice_third_paragraph',
  'legal_notice_fourth_paragraph',
  'legal_notice_fifth_paragraph',
  'legal_notice_sixth_paragraph',
  'legal_notice_seventh_paragraph',
];

/** For those who ask about a product. */
export const legalNoticeListProspectingGenerator: readonly TextKey[] = [
  'legal_notice_prospecting_first_paragraph',
  'legal_notice_prospecting_second_paragraph',
  'legal_notice_prospecting_third_paragraph',
  'legal_notice_prospecting_fourth_paragraph',
  'legal_notice_propspecting_fifth_paragraph',
];
