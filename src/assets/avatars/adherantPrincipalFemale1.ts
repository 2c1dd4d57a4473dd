import { color } from '../../core/theme/color';
import type { AvatarDrawing } from './AvatarDrawing';
import { adult } from './features';
import { dark, lemon, rose, sky, tanSkin } from './palette';

/** A woman with a full dark bob and a wide smile, in a striped top. */
export const adherantPrincipalFemale1: AvatarDrawing = {
  size: [380, 512],
  shapes: [
    [dark.deep, 'M-33 60C-40 40 -34 2 0 2C34 2 40 40 33 60C30 72 -30 72 -33 60Z'],
    [rose.pink, 'M-37 100V92C-36 82 -26 77 -12 74H12C26 77 36 82 37 92V100Z'],
    [sky.front, 'M-30 80.5C-12 89 12 89 30 80.5L34.5 85C14 94 -14 94 -34.5 85Z'],
    [sky.front, 'M-37 92.5C-16 101 16 101 37 92.5V99L35 100H-35L-37 99Z'],
    [tanSkin.shade, adult.neck],
    [tanSkin.shadow, adult.neckShadow],
    [tanSkin.face, adult.face],
    [dark.deep, adult.startEye],
    [dark.deep, adult.endEye],
    [dark.middle, adult.startBrow],
    [dark.middle, adult.endBrow],
    [tanSkin.shade, adult.nose],
    [color.white, adult.laugh],
    [dark.deep, 'M-24 52C-34 20 -18 3 2 3C22 3 34 20 24 52C23 38 18 26 8 16C-2 26 -20 26 -24 52Z'],
    [dark.soft, 'M8 16C0 26 -16 24 -22 38C-24 18 -14 6 4 6C6 10 7 13 8 16Z'],
    [lemon.middle, 'M-25 54A3 3 0 0 0 -25 60A3 3 0 0 0 -25 54Z'],
    [lemon.middle, 'M25 54A3 3 0 0 0 25 60A3 3 0 0 0 25 54Z'],
  ],
};
