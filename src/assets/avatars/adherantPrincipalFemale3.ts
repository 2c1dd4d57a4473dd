/*
 * Lists the shapes of an avatar from the hair behind the shoulders to the glasses, which come last
 * to lie over face and hair. Each rim is one path of two circles around y = 38, with radii 8.5 and
 * 6.3. The inner circle runs the other way round, which leaves a hole for the eye; in the same
 * direction it would be filled. Most other parts come in mirrored pairs, so a change to one side
 * needs the same on the other with the sign of x turned.
 */
import type { AvatarDrawing } from './AvatarDrawing';
import { adult } from './features';
import { brown, dark, tanSkin } from './palette';

/**
 * The darker green is for the sleeves and the collar.
 */
const mint = { front: '#B4F09B', shade: '#9BDC9B' };

/** A woman with long brown hair and round glasses, in a green top. */
export const adherantPrincipalFemale3: AvatarDrawing = {
  size: [512, 512],
  shapes: [
    [brown.deep, 'M-27 36C-30 -6 30 -6 27 36C27 58 40 70 36 92H-36C-40 70 -27 58 -27 36Z'],
    [mint.front, 'M-48 100C-48 84 -36 78 -14 73H14C36 78 48 84 48 100Z'],
    [
      mint.shade,
      'M-48 100C-48 90.2 -43.5 84.2 -35 79.8V100ZM48 100C48 90.2 43.5 84.2 35 79.8V100Z',
    ],
    [mint.shade, 'M-18 72L0 99L18 72L12 70H-12Z'],
    [tanSkin.shade, 'M-10 54H10V71L13 73L0 93L-13 73L-10 71Z'],
    [tanSkin.shadow, adult.neckShadow],
    [tanSkin.face, adult.face],
    [dark.deep, adult.startEye],
    [dark.deep, adult.endEye],
    [brown.deep, 'M-15 26C-12 23.5 -7 23.5 -4 26C-8 25.4 -11 25.4 -15 26Z'],
    [brown.deep, 'M15 26C12 23.5 7 23.5 4 26C8 25.4 11 25.4 15 26Z'],
    [tanSkin.shade, adult.nose],
    [brown.soft, adult.smile],
    [
      brown.deep,
      'M2 3C-20 2 -32 18 -25 48C-26 62 -36 72 -33 92C-22 92 -22 78 -22 66C-20 54 -24 26 2 14Z',
    ],
    [brown.deep, 'M-2 3C20 2 32 18 25 48C26 62 36 72 33 92C22 92 22 78 22 66C20 54 24 26 -2 14Z'],
    [brown.middle, 'M-24 42C-24 20 -14 8 2 7V12C-14 16 -22 28 -22 44C-23 44 -24 43 -24 42Z'],
    [
      dark.middle,
      'M-10 29.5A8.5 8.5 0 0 0 -10 46.5A8.5 8.5 0 0 0 -10 29.5ZM-10 31.7A6.3 6.3 0 0 1 -10 44.3A6.3 6.3 0 0 1 -10 31.7Z',
    ],
    [
      dark.middle,
      'M10 29.5A8.5 8.5 0 0 0 10 46.5A8.5 8.5 0 0 0 10 29.5ZM10 31.7A6.3 6.3 0 0 1 10 44.3A6.3 6.3 0 0 1 10 31.7Z',
    ],
    [dark.middle, 'M-2.5 36C-1 34.5 1 34.5 2.5 36V38C1 36.7 -1 36.7 -2.5 38Z'],
    [dark.middle, 'M-18 35.4L-22 34V36L-18 37.6ZM18 35.4L22 34V36L18 37.6Z'],
  ],
};
