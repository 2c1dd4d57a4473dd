import type { AvatarDrawing } from './AvatarDrawing';
import { child } from './features';
import { brown, dark, lightSkin, rose, tanSkin } from './palette';

/** A boy with a dark fringe swept to one side, in a red T-shirt with a round emblem. */
export const enfantMale1: AvatarDrawing = {
  size: [32, 41],
  shapes: [
    [rose.front, 'M-36 100C-36 88 -26 82 -10 79H10C26 82 36 88 36 100Z'],
    [
      rose.shade,
      'M-36 100C-36 93.2 -32.8 88.3 -27 84.8V100ZM36 100C36 93.2 32.8 88.3 27 84.8V100Z',
    ],
    [rose.shade, 'M-13 78.5H13C12 93 -12 93 -13 78.5Z'],
    [dark.middle, 'M17 86.5A4.5 4.5 0 0 0 17 95.5A4.5 4.5 0 0 0 17 86.5Z'],
    [lightSkin.shade, child.neck],
    [lightSkin.shadow, child.neckShadow],
    [lightSkin.shade, child.startEar],
    [lightSkin.shade, child.endEar],
    [lightSkin.face, child.face],
    [dark.deep, child.startEye],
    [dark.deep, child.endEye],
    [tanSkin.shade, child.nose],
    [brown.middle, child.smile],
    [
      dark.deep,
      'M-26 42C-32 16 -18 3 2 3C20 3 31 16 26 42C23 38 22 32 20 26L-18 20C-20 28 -22 36 -26 42Z',
    ],
    [
      dark.soft,
      'M-20 22C-22 8 -6 4 6 5C18 6 26 16 22 32C8 34 -2 26 -6 20C-8 26 -14 30 -22 32C-21 28 -20 25 -20 22Z',
    ],
  ],
};
