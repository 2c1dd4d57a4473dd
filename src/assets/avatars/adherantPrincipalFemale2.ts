/*
 * Lists the shapes of an avatar whose scarf surrounds the face. The scarf's back and its dark
 * opening come first, then the face in an outline of its own, and the front folds last, to cover
 * the chin. The skin's darker shape starts slightly higher than the face and so remains as a rim
 * under the scarf.
 */
import type { AvatarDrawing } from './AvatarDrawing';
import { adult } from './features';
import { brown, dark, tanSkin } from './palette';

/**
 * Marks the scarf's edges, at the brow and along the bottom.
 */
const lightFold = '#84737B';

/** A woman in a dark mauve headscarf. */
export const adherantPrincipalFemale2: AvatarDrawing = {
  size: [380, 512],
  shapes: [
    [
      dark.soft,
      'M-28 40C-30 12 -16 2 0 2S30 12 28 40C28 56 31 66 35 76C37 82 37 92 37 100H-37C-37 92 -37 82 -35 76C-31 66 -28 56 -28 40Z',
    ],
    [dark.deep, 'M-23 46C-24 10 24 10 23 46C22 64 10 72 0 72S-22 64 -23 46Z'],
    [tanSkin.shade, 'M-20 40C-21 13 21 13 20 40C20 56 9 65 0 65S-20 56 -20 40Z'],
    [tanSkin.face, 'M-20 41C-19 17 19 17 20 41C20 56 9 65 0 65S-20 56 -20 41Z'],
    [dark.deep, adult.startEye],
    [dark.deep, adult.endEye],
    [tanSkin.shade, adult.nose],
    [brown.soft, adult.smile],
    [
      dark.soft,
      'M-27 50C-22 70 -8 72 4 70C14 68 22 62 27 52C30 62 32 70 32 74C14 92 -22 90 -34 74C-30 66 -28 58 -27 50Z',
    ],
    [lightFold, 'M-34 76C-22 92 14 92 32 74L34 80C16 98 -20 98 -36 82Z'],
    [lightFold, 'M-22 22C-16 8 -4 5 4 6C-8 10 -16 16 -20 30C-22 28 -22 25 -22 22Z'],
    [dark.deep, 'M-25 56C-20 72 -6 76 8 73C-4 82 -24 78 -30 66C-28 62 -26 59 -25 56Z'],
  ],
};
