/*
 * Lists the shapes of the doctor's avatar, with the features of the face shared with other adults.
 * The shirt lies on the coat, and the lapels come after the neck to frame both. The ears precede
 * the face, which covers them where they meet, and the hair comes last. The badge is a white plate
 * with a blue strip, 3 of its 9 units high, on the same outline.
 */
import { color } from '../../core/theme/color';
import type { AvatarDrawing } from './AvatarDrawing';
import { adult } from './features';
import { brown, dark, lightSkin, linen, sky, tanSkin } from './palette';

/**
 * The main colour of the hair; a darker brown shades its start side.
 */
const lightBrown = '#CD916E';

/** A doctor in a white coat with a blue cross and a badge. */
export const doctor: AvatarDrawing = {
  size: [36, 44],
  shapes: [
    [linen.front, 'M-40 100C-40 84 -30 78 -12 74H12C30 78 40 84 40 100Z'],
    [sky.front, 'M-14 73H14L4 100H-4Z'],
    [sky.shade, 'M-12 76H12L0 90Z'],
    [lightSkin.shade, adult.neck],
    [lightSkin.shadow, adult.neckShadow],
    [linen.shade, 'M-11 70L-2 100H-9L-17 85L-13.5 81.5L-17 75Z'],
    [linen.shade, 'M11 70L2 100H9L17 85L13.5 81.5L17 75Z'],
    [sky.shade, 'M-26.5 80.5H-23V84.5H-19V88H-23V92H-26.5V88H-30.5V84.5H-26.5Z'],
    [color.white, 'M19 85H30A1 1 0 0 1 31 86V93A1 1 0 0 1 30 94H19Z'],
    [sky.shade, 'M19 85H30A1 1 0 0 1 31 86V88H19Z'],
    [lightSkin.shade, adult.startEar],
    [lightSkin.shade, adult.endEar],
    [lightSkin.face, adult.face],
    [dark.soft, adult.startEye],
    [dark.soft, adult.endEye],
    [brown.middle, adult.startBrow],
    [brown.middle, adult.endBrow],
    [tanSkin.shade, adult.nose],
    [brown.middle, adult.smile],
    [
      lightBrown,
      'M-24 37C-29 14 -18 3 2 3C20 3 29 14 24 37C21 33 20 28 19 22C6 24 -6 20 -12 14C-14 24 -20 30 -24 37Z',
    ],
    [brown.soft, 'M-12 14C-14 24 -20 30 -24 37C-27 24 -25 11 -14 6C-13 9 -12.5 11.5 -12 14Z'],
  ],
};
