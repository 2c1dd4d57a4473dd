import type { Page } from '@playwright/test';
import { button, expect, test } from '../setup/fixtures.ts';
import { addButtons, pickFiles, type Source } from '../setup/pickFiles.ts';

const megabyte = 1024 * 1024;

/**
 * Zero bytes under a PDF's name and type: size, name and type are what these tests depend on. The
 * default makes 524,288 bytes, shown as 0.50.
 */
const pdf = (name: string, megabytes = 0.5) => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.alloc(megabytes * megabyte),
});

/** A picture of a certain kind, as wide as two photos that are sent. */
async function picture(page: Page, name: string, mimeType: string) {
  const image = await page.evaluate((type) => {
    // Nothing is drawn, so the canvas stays transparent, which a later test relies on. The data
    // URL is cut after its comma to leave the base64 part.
    const canvas = document.createElement('canvas');
    canvas.width = 2160;
    canvas.height = 1400;
    return canvas.toDataURL(type).replace(/.*,/, '');
  }, mimeType);
  return { name, mimeType, buffer: Buffer.from(image, 'base64') };
}

/** Chooses files for the first card of the page. */
const pick = (page: Page, source: Source, files: ReturnType<typeof pdf>[]) =>
  pickFiles(addButtons(page).first(), source, ...files);

test.describe('documents that wait under an operation code', () => {
  const pickDocuments = (page: Page, ...files: ReturnType<typeof pdf>[]) =>
    pick(page, 'Documents', files);

  test.beforeEach(async ({ page, showcase }) => {
    await showcase('uploads');
    await button(page, 'demande').click();
    await expect(page.getByText('Incomplet')).toBeVisible();
  });

  test('are uploaded at once, and deleted at the servers', async ({ page, standIn, disturb }) => {
    // The sizes add up to 1.5 + 0.5 + 0.5 = 2.50. The second `a.pdf` is kept as `a (2).pdf`, so
    // that the two can be told apart when one is deleted.
    await pickDocuments(page, pdf('a.pdf', 1.5), pdf('b.pdf'), pdf('a.pdf'));
    await expect(page.getByText('Prêt')).toBeVisible();
    await expect(page.getByText('Total : 2.50')).toBeVisible();
    // A function, so that each call reads the server's documents anew, after the deletion too.
    const kept = () => [...standIn.world.documents.values()].map(({ name, code }) => [name, code]);
    expect(kept()).toEqual([
      ['a.pdf', 'ORD'],
      ['b.pdf', 'ORD'],
      ['a (2).pdf', 'ORD'],
    ]);

    // Refuses one deletion. The document must still count after it, at 2.50, and the next attempt
    // brings the total to 1.00.
    disturb({ path: 'files/delete', status: 400, times: 1 });
    await button(page, 'Supprimer a.pdf').click();
    await expect(page.getByRole('alertdialog')).toContainText('a.pdf');
    await page.getByTestId('request_delete_second_button').click();
    await page.getByText('OK', { exact: true }).click();
    await expect(page.getByText('Total : 2.50')).toBeVisible();

    await button(page, 'Supprimer a.pdf').click();
    await button(page, 'Supprimer').click();
    await expect(page.getByText('Total : 1.00')).toBeVisible();
    expect(kept().map(([name]) => name)).toEqual(['b.pdf', 'a (2).pdf']);
  });

  test('can be tried again after a failure', async ({ page, standIn, disturb }) => {
    // The first two uploads fail and the third gets through, hence 0.50. Trying again sends the
    // two that failed, which makes 1.50 and three documents.
    disturb({ path: 'files/add', status: 500, times: 2 });
    await pickDocuments(page, pdf('<img src=x>.pdf'), pdf('plan <b>2.pdf'), pdf('c.pdf'));
    const popUp = page.getByRole('alertdialog');
    // The names hold markup on purpose: they must be shown letter by letter, not read as HTML.
    await expect(popUp).toContainText('<img src=x>.pdf, plan <b>2.pdf');
    await expect(page.getByText('Total : 0.50')).toBeVisible();
    await button(page, 'Réssayer').click();
    await expect(page.getByText('Total : 1.50')).toBeVisible();
    await expect(popUp).toBeHidden();
    expect(standIn.world.documents.size).toBe(3);
  });

  test('are not tried again without a session', async ({ page, standIn }) => {
    // With both expired, the session can't be renewed, and the pop-up asks for a new one instead
    // of offering another try.
    standIn.world.accounts.expire('access');
    standIn.world.accounts.expire('refresh');
    await pickDocuments(page, pdf('a.pdf'));
    const popUp = page.getByRole('alertdialog');
    await expect(popUp).toContainText('Session expirée');
    await popUp.getByText('OK', { exact: true }).click();
    await expect(popUp).toBeHidden();
  });

  test('stop when they are cancelled on their way', async ({ page, standIn }) => {
    // The DevTools protocol slows the upload, so this test needs Chromium. At half a megabyte a
    // second, 4 MB take about eight seconds, enough to cancel on the way; -1 leaves downloads
    // unlimited.
    const network = await page.context().newCDPSession(page);
    const upload = (uploadThroughput: number) =>
      network.send('Network.emulateNetworkConditions', {
        offline: false,
        latency: 0,
        downloadThroughput: -1,
        uploadThroughput,
      });
    await upload(megabyte / 2);
    await pickDocuments(page, pdf('lourd.pdf', 4), pdf('suivant.pdf', 0.1));
    // Any digit but 0 means that part of the file has left, so the deletion below meets an upload
    // under way.
    await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', /[1-9]/);
    await expect(page.getByText('Incomplet')).toBeVisible();
    await button(page, 'Supprimer lourd.pdf').click();
    await button(page, 'Supprimer').click();
    await expect(page.getByText('lourd.pdf')).toBeHidden();
    await expect(page.getByText('Total : 0.10')).toBeVisible();
    expect([...standIn.world.documents.values()].map(({ name }) => name)).toEqual(['suivant.pdf']);
  });

  test('are withdrawn when the servers had them already', async ({ page, standIn, hold, seen }) => {
    // The member deletes `a.pdf` while the answer to its upload is held back. Once the answer is
    // let go, the app has to ask the server for the deletion.
    const answer = hold({ path: 'files/add' });
    await pickDocuments(page, pdf('a.pdf'), pdf('b.pdf'));
    await expect(page.getByText('en cours de traitement...')).toBeVisible();
    await button(page, 'Supprimer a.pdf').click();
    await button(page, 'Supprimer').click();
    answer();
    await expect(page.getByText('Prêt')).toBeVisible();
    await expect(page.getByText('Total : 0.50')).toBeVisible();
    await expect(page.getByText('a.pdf')).toBeHidden();
    // Polled, because the page can look right before the request has gone out.
    await expect.poll(() => seen(/files\/delete/)).toHaveLength(1);
    expect([...standIn.world.documents.values()].map(({ name }) => name)).toEqual(['b.pdf']);
  });
});

test.describe('documents that the request names by their ids', () => {
  test.beforeEach(async ({ page, showcase }) => {
    await showcase('uploads');
    await button(page, 'dépôt').click();
    await expect(page.getByText('Incomplet')).toBeVisible();
  });

  test('meet the limits, each for itself and all together', async ({ page, standIn }) => {
    const popUp = page.getByRole('alertdialog');
    // Sizes in order: 6 fits; 10 is too much for one file; 4 would bring the total to 10, which is
    // refused too; 3.99 makes 9.99 and fits. Files that were turned down take no room from those
    // after them.
    const files = [pdf('a.pdf', 6), pdf('énorme.pdf', 10), pdf('trop.pdf', 4), pdf('b.pdf', 3.99)];
    // A member can make the browser's dialog show every file.
    files.push({ ...pdf('page.html'), mimeType: 'text/html' });
    await pick(page, 'Documents', files);
    await expect(popUp).toContainText('que des images et des fichiers PDF');
    await popUp.getByText('OK', { exact: true }).click();
    // The messages come one after the other: the wrong type first, then both limits on size once
    // that is closed.
    await expect(popUp).toContainText('La taille de votre fichier dépasse 10 Mo');
    await expect(popUp).toContainText('ne doit pas dépasser 10 Mo');
    await popUp.getByText('Fermer').click();
    await expect(popUp).toBeHidden();
    await expect(page.getByText('Taille  totale : 9.99 mo')).toBeVisible();
    await expect(page.getByText('Prêt : 2')).toBeVisible();
    expect(standIn.world.documents.size).toBe(2);
  });

  test('stay on the phone when they are called off while they are prepared', async ({
    page,
    standIn,
  }) => {
    await page.evaluate(() => {
      // Stands in for the browser's decoder and fails after 1.5 seconds, which keeps the
      // preparation going while `Annuler` is pressed.
      window.createImageBitmap = () => new Promise((_, refuse) => setTimeout(refuse, 1500));
    });
    await pick(page, 'Photo galerie', [{ ...pdf('a.png'), mimeType: 'image/png' }]);
    const sources = page.getByRole('dialog');
    await expect(sources).toContainText('en cours de traitement...');
    await button(page, 'Annuler').click();
    await expect(sources).toBeHidden();
    // Lasts until the decoder has failed, so a file that was still being handled would show up in
    // the count or at the server.
    await page.waitForTimeout(1500);
    await expect(page.getByText('0 fichier(s)')).toBeVisible();
    expect(standIn.world.documents.size).toBe(0);
  });

  test('are JPG, PNG or PDF, whatever kind of picture was picked', async ({ page, standIn }) => {
    const files = [
      await picture(page, 'ordonnance.webp', 'image/webp'),
      await picture(page, 'radio.png', 'image/png'),
    ];
    // WebP is turned into JPEG, and its name ends in `.jpg` to match; PNG keeps both name and
    // type.
    await pick(page, 'Documents', files);
    await expect(page.getByText('Prêt : 2')).toBeVisible();
    const kept = [...standIn.world.documents.values()];
    expect(kept.map(({ name, type }) => [name, type])).toEqual([
      ['ordonnance.jpg', 'image/jpeg'],
      ['radio.png', 'image/png'],
    ]);
    // It is as large as it was, and black ink on no ground can be read.
    const corner = await page.evaluate(async (jpeg) => {
      // The picture crosses into the page as base64, since a buffer can't be passed as it is, and
      // becomes bytes again here.
      const bytes = Uint8Array.from(atob(jpeg), (letter) => letter.charCodeAt(0));
      const image = await createImageBitmap(new Blob([bytes]));
      // One pixel is enough: the picture is drawn at full size from the corner, and the rest falls
      // outside.
      const drawing = new OffscreenCanvas(1, 1).getContext('2d')!;
      drawing.drawImage(image, 0, 0);
      return [image.width, image.height, ...drawing.getImageData(0, 0, 1, 1).data];
    }, Buffer.from(kept[0]!.bytes).toString('base64'));
    // Width and height, then red, green, blue and opacity: the transparent ground has become solid
    // white.
    expect(corner).toEqual([2160, 1400, 255, 255, 255, 255]);
  });

  test('are photos that were made small enough, and no longer count once removed', async ({
    page,
    standIn,
  }) => {
    const photo = await picture(page, 'IMG.png', 'image/png');
    await pick(page, 'Photo galerie', [photo, photo]);
    await expect(page.getByText('Prêt : 2')).toBeVisible();
    const sizes = [...standIn.world.documents.values()].map(({ bytes }) => {
      const header = Buffer.from(bytes);
      // A PNG holds its width at byte 16 and its height at byte 20, after 8 bytes of signature and
      // 8 that open the first chunk. Here 2160 by 1400 has been halved to 1080 by 700.
      return [header.readUInt32BE(16), header.readUInt32BE(20)];
    });
    expect(sizes).toEqual([
      [1080, 700],
      [1080, 700],
    ]);

    // Both photos had the same name and now have ones that begin with `file`, so the pattern fits
    // either, and the last is taken.
    await page
      .getByRole('button', { name: /^Supprimer file.+\.png$/ })
      .last()
      .click();
    await button(page, 'Supprimer').click();
    await expect(page.getByText('Prêt : 1')).toBeVisible();
  });
});

test('the cards of a screen that asks for documents stand in one column', async ({
  page,
  showcase,
}) => {
  await showcase('uploads');
  await button(page, 'états').click();
  const edgesOfCard = (text: string) =>
    page.getByText(text, { exact: true }).evaluate((element) => {
      let card = element;
      // Climbs from the text to the nearest element with a top border, which is the card's frame.
      while (getComputedStyle(card).borderTopWidth === '0px') card = card.parentElement ?? card;
      const { left, right } = card.getBoundingClientRect();
      return { left, right };
    });
  // The same left and right edges mean the same column and the same width.
  expect(await edgesOfCard('Médecin spécialiste')).toEqual(await edgesOfCard('Compte rendu'));
});
