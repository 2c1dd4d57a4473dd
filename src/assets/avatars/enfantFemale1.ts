/*
 * Describes one child portrait as data: a size and an ordered list of fill and path pairs. The
 * order runs from back to front, so the long hair comes first, the top, neck and face follow, and
 * the front hair ends the list over the edges of the face. The face and its features are shared
 * paths from child; hair and clothes are drawn here.
 */
import { color } from '../../core/theme/color';
import type { AvatarDrawing } from './AvatarDrawing';
import { child } from './features';
import { dark, tanSkin } from './palette';

/**
 * Greens of this drawing alone: front fills the whole top, shade its two sleeves and the neckline.
 */
const leaf = { front: '#B4E6A0', shade: '#9BDC9B' };

/** A girl with long dark hair and a wide smile, in a green top. */
export const enfantFemale1: AvatarDrawing = {
  size: [34, 41],
  shapes: [
    [dark.deep, 'M-28 44C-34 -10 34 -10 28 44C28 64 36 74 33 90H-33C-36 74 -28 64 -28 44Z'],
    [leaf.front, 'M-36 100C-36 88 -26 82 -10 79H10C26 82 36 88 36 100Z'],
    [leaf.shade, 'M-36 100C-36 93.2 -32.8 88.3 -27 84.8V100Z'],
    [leaf.shade, 'M36 100C36 93.2 32.8 88.3 27 84.8V100Z'],
    [leaf.shade, 'M-13 78.5H13C12 94 -12 94 -13 78.5Z'],
    [tanSkin.shade, child.neck],
    [tanSkin.shadow, child.neckShadow],
    [tanSkin.face, child.face],
    [dark.deep, child.startEye],
    [dark.deep, child.endEye],
    [dark.middle, child.startBrow],
    [dark.middle, child.endBrow],
    [tanSkin.shade, child.nose],
    [color.white, child.laugh],
    [
      dark.deep,
      'M2 3C-22 2 -34 20 -27 52C-28 68 -37 78 -33 94C-22 94 -19 84 -21 72C-24 58 -26 30 2 15Z',
    ],
    [dark.deep, 'M-2 3C22 2 34 20 27 52C28 68 37 78 33 94C22 94 19 84 21 72C24 58 26 30 -2 15Z'],
    [dark.soft, 'M-26 46C-27 22 -16 8 2 7V12C-16 18 -24 30 -24 50C-25 49 -26 48 -26 46Z'],
    [dark.middle, 'M-26 60C-23 72 -24 84 -30 92C-29 82 -27 72 -26 60Z'],
    [dark.middle, 'M26 60C23 72 24 84 30 92C29 82 27 72 26 60Z'],
  ],
};
