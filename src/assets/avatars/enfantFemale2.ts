import { color } from '../../core/theme/color';
import type { AvatarDrawing } from './AvatarDrawing';
import { child } from './features';
import { brown, dark, lemon, lightSkin, rose } from './palette';

/** A girl with a brown bob, a fringe and a wide smile, in a pink top with a yellow collar. */
export const enfantFemale2: AvatarDrawing = {
  size: [32, 42],
  shapes: [
    [brown.middle, 'M-31 66C-34 50 -36 2 0 2S34 50 31 66C20 73 -20 73 -31 66Z'],
    [rose.pink, 'M-35 100C-35 88 -26 82 -10 79H10C26 82 35 88 35 100Z'],
    [
      rose.front,
      'M-35 100C-35 92.9 -31.9 87.9 -26 84.4V100ZM35 100C35 92.9 31.9 87.9 26 84.4V100Z',
    ],
    [lightSkin.shade, child.neck],
    [lightSkin.shadow, child.neckShadow],
    [lemon.light, 'M-9 77C-8 82 -4 85 0 86C-2 92 -10 93 -16 88C-17 83 -14 79 -9 77Z'],
    [lemon.middle, 'M9 77C8 82 4 85 0 86C2 92 10 93 16 88C17 83 14 79 9 77Z'],
    [lightSkin.face, child.face],
    [dark.soft, child.startEye],
    [dark.soft, child.endEye],
    [lightSkin.shadow, child.nose],
    [color.white, child.laugh],
    [
      brown.middle,
      'M-24 62C-35 20 -20 3 0 3S35 20 24 62C24 50 23 41 21 32C8 36 -8 36 -21 32C-23 41 -24 50 -24 62Z',
    ],
    [brown.soft, 'M-18 28C-20 14 -8 7 3 7C-4 13 -7 22 -6 32C-11 31.5 -15 30 -18 28Z'],
  ],
};
