import type { Page } from '@playwright/test';

/** Links open nothing: the page's title names the last one instead. */
export const nameLinks = (page: Page) =>
  page.addInitScript(() => {
    window.open = (address) => {
      document.title = String(address);
      return null;
    };
  });
