import { color } from '../../core/theme/color';
import type { AvatarDrawing } from './AvatarDrawing';
import { adult } from './features';
import { dark, lemon, rose, tanSkin } from './palette';

/** A man with a raised quiff and a wide smile, in a red shirt with yellow braces. */
export const adherantPrincipalMale: AvatarDrawing = {
  size: [43, 46],
  shapes: [
    [rose.front, 'M-46 100C-46 82 -34 77 -12 73H12C34 77 46 82 46 100Z'],
    [rose.shade, 'M-46 100C-46 89 -41.5 82.8 -33 78.8V100ZM46 100C46 89 41.5 82.8 33 78.8V100Z'],
    [lemon.light, 'M-27 76.6L-20 74.8V100H-27Z'],
    [lemon.light, 'M27 76.6L20 74.8V100H27Z'],
    [tanSkin.shade, adult.neck],
    [tanSkin.shadow, adult.neckShadow],
    [rose.shade, 'M-11 68L0 83L-9 92L-17 73ZM11 68L0 83L9 92L17 73Z'],
    [tanSkin.shade, adult.startEar],
    [tanSkin.shade, adult.endEar],
    [tanSkin.face, adult.face],
    [
      dark.deep,
      'M-24 37C-28 16 -20 8 -8 7L20 10C26 16 26 26 24 37C21 33 20 28 19 22C6 25 -8 23 -17 18C-18 26 -21 32 -24 37Z',
    ],
    [dark.soft, 'M-21 15C-20 4 -6 0 4 2C10 -1 24 4 23 17C22 22 20 23 18 23C4 25 -12 22 -21 15Z'],
    [dark.deep, adult.startEye],
    [dark.deep, adult.endEye],
    [dark.middle, adult.startBrow],
    [dark.middle, adult.endBrow],
    [tanSkin.shade, adult.nose],
    [color.white, adult.laugh],
  ],
};
