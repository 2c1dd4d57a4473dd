import type { AccordionRow } from '../kit/Accordion';

/** What the app does for its members. */
export const aboutParagraphs: readonly AccordionRow[] = [
  { title: 'about_page_first_paragraph_title', content: 'about_page_first_paragraph_content' },
  { title: 'about_page_second_paragraph_title', content: 'about_page_second_paragraph_content' },
  { title: 'about_page_third_paragraph_title', content: 'about_page_third_paragraph_content' },
  { title: 'about_page_fourth_paragraph_title', content: 'about_page_fourth_paragraph_content' },
  { title: 'about_page_fifth_paragraph_title', content: 'about_page_fifth_paragraph_content' },
  { title: 'about_page_sixth_paragraph_title', content: 'about_page_sixth_paragraph_content' },
];
