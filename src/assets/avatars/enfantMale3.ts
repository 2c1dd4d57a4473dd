/*
 * Describes a child portrait as ordered pairs of fill and path, with the cap last so that it
 * covers the top of the hair. Ears and eyes are each joined into one path string, which works
 * because every part begins with its own absolute M.
 */
import type { AvatarDrawing } from './AvatarDrawing';
import { child } from './features';
import { brown, dark, lemon, lightSkin, rose } from './palette';

/**
 * This face is filled with lightSkin.shade, so the nose has a darker tone of its own.
 */
const noseShade = '#E9C382';

/** A boy in a yellow cap with a red band and a red T-shirt. */
export const enfantMale3: AvatarDrawing = {
  size: [37, 43],
  shapes: [
    [rose.front, 'M-38 100C-38 88 -27 82 -10 79H10C27 82 38 88 38 100Z'],
    [rose.shade, 'M-13 78.5H13C12 93 -12 93 -13 78.5Z'],
    [lightSkin.shadow, child.neck],
    [lightSkin.shadow, child.startEar + child.endEar],
    [lightSkin.shade, child.face],
    [
      brown.middle,
      'M-26 44C-28 36 -28 30 -26 26H26C28 30 28 36 26 44C23 40 22 36 21 32H-21C-22 36 -23 40 -26 44Z',
    ],
    [dark.deep, child.startEye + child.endEye],
    [noseShade, child.nose],
    [brown.middle, child.smile],
    [lemon.middle, 'M-27 30C-30 -6 30 -6 27 30Z'],
    [lemon.light, 'M-9 30C-10 18 -6 6 0 3C6 6 10 18 9 30Z'],
    [rose.shade, 'M-27.5 24H27.5V31H-27.5Z'],
    [lemon.deep, 'M-28 30H28C36 32 38 36 35 38C20 32 -8 32 -26 34C-29 34 -30 31 -28 30Z'],
  ],
};
