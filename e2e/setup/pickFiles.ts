import type { Locator } from '@playwright/test';

type PickableFile = { name: string; mimeType: string; buffer: Buffer };

/** A PDF, unless its name says that it is a picture. */
export const file = (name: string, megabytes = 0.1): PickableFile => ({
  name,
  mimeType: name.endsWith('.jpg') ? 'image/jpeg' : 'application/pdf',
  buffer: Buffer.alloc(megabytes * 1024 * 1024),
});

type Source = 'Prendre une photo' | 'Photo galerie' | 'Documents';

/** Chooses files for a card, by its button that adds them. */
export async function pickFiles(add: Locator, source: Source, ...files: PickableFile[]) {
  const page = add.page();
  await add.click();
  const dialog = page.waitForEvent('filechooser');
  await page.getByRole('dialog').getByText(source, { exact: true }).click();
  await (await dialog).setFiles(files);
}
