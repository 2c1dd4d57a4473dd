// Draws the pictures of the native builds from the logo: node src/assets/app/draw.mts
// They are kept small: reduce each to a palette of 32 colours (the splash picture 64) afterwards.
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from '../../../tools/chromium.mjs';
import { color } from '../../core/theme/color.ts';
import { markShapes, nameShapes } from '../brand/logoShapes.ts';

const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

/**
 * Each part takes its own fill, and a later part covers an earlier one where they overlap.
 */
const mark = (startLeaf: string, endLeaf: string, flame: string) =>
  path(markShapes.startLeaf, startLeaf) +
  path(markShapes.endLeaf, endLeaf) +
  path(markShapes.flame, flame);

/**
 * No width or height is set, so the drawing takes the page's width and its height follows from the
 * box: 1190 by 460 at 1024 pixels is 396 high. A larger box makes the mark smaller: 100 units are
 * 711 pixels in a box of 144, and 533 in one of 192.
 */
const svg = (viewBox: string, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${shapes}</svg>`;

const onGreen = mark(color.peppermint, color.white, color.mango);
const onWhite = mark(color.darkPastelGreen, color.forestGreen, color.buttercup);
/**
 * Android draws a notification's small icon from its transparency alone, so one colour is enough.
 */
const white = mark(color.white, color.white, color.white);
/**
 * Scaling comes before moving: the mark's point 10, 10 lands at 14.5, 27.5 on the grid of the
 * name.
 */
const logo =
  `<g transform="translate(-36 -23) scale(5.05)">${onWhite}</g>` +
  path(nameShapes.lumo, color.catalinaBlue) +
  path(nameShapes.zazuz, color.forestGreen);

/** `ground` fills the whole picture; without it the picture is transparent. */
const pictures = [
  {
    file: 'icon.png',
    width: 1024,
    height: 1024,
    ground: color.forestGreen,
    drawing: svg('-22 -21 144 144', onGreen),
  },
  {
    file: 'adaptive-icon.png',
    width: 1024,
    height: 1024,
    drawing: svg('-46 -45 192 192', onGreen),
  },
  { file: 'splash.png', width: 1024, height: 396, drawing: svg('0 0 1190 460', logo) },
  { file: 'favicon.png', width: 48, height: 48, drawing: svg('4 3 92 92', onWhite) },
  { file: 'notification-icon.png', width: 96, height: 96, drawing: svg('0 -1 100 100', white) },
];

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
for (const { file, width, height, ground, drawing } of pictures) {
  await page.setViewportSize({ width, height });
  await page.setContent(`<body style="margin:0;background:${ground ?? 'none'}">${drawing}</body>`);
  // The screenshot is as large as the viewport set above. Without `omitBackground` the browser
  // would put white behind a picture that has no ground.
  await page.screenshot({ path: join(import.meta.dirname, file), omitBackground: !ground });
}
await browser.close();
