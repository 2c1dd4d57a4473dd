import type { Locator, Page } from '@playwright/test';

type PickableFile = { name: string; mimeType: string; buffer: Buffer };

/** A PDF, unless its name says that it is a picture. */
export const file = (name: string, megabytes = 0.1): PickableFile => ({
  name,
  mimeType: name.endsWith('.jpg') ? 'image/jpeg' : 'application/pdf',
  buffer: Buffer.alloc(megabytes * 1024 * 1024),
});

export type Source = 'Prendre une photo' | 'Photo galerie' | 'Documents';

/** Chooses files for a card, by its button that adds them. */
export async function pickFiles(add: Locator, source: Source, ...files: PickableFile[]) {
  const page = add.page();
  await add.click();
  const dialog = page.waitForEvent('filechooser');
  await page.getByRole('dialog').getByText(source, { exact: true }).click();
  await (await dialog).setFiles(files);
}

/** The buttons that add a file, one for each document that a screen asks for. */
export const addButtons = (page: Page) =>
  page.getByRole('button', { name: /^(Joindre|Ajouter le document( manquant)?)( :|$)/ });

/** Chooses documents of these names for the card at a position. */
export const pickDocuments = (page: Page, card: number, ...names: string[]) =>
  pickFiles(addButtons(page).nth(card), 'Documents', ...names.map((name) => file(name)));
