import { color } from '../../core/theme/color';
import type { AvatarDrawing } from './AvatarDrawing';
import { adult } from './features';
import { brown, dark, lightSkin, linen, sky, tanSkin } from './palette';

const lightBrown = '#CD916E';

/** A doctor in a white coat with a blue cross and a badge. */
export const doctor: AvatarDrawing = {
  size: [36, 44],
  shapes: [
    [linen.front, 'M-40 100C-40 84 -30 78 -12 74H12C30 78 40 84 40 100Z'],
    [sky.front, 'M-14 73H14L4 100H-4Z'],
    [sky.shade, 'M-13 73L0 89L13 73L10 70H-10Z'],
    [lightSkin.shade, adult.neck],
    [lightSkin.shadow, adult.neckShadow],
    [linen.shade, 'M-11 70L-2 100H-9L-19 84L-15 81L-18 75Z'],
    [linen.shade, 'M11 70L2 100H9L19 84L15 81L18 75Z'],
    [sky.shade, 'M-26 86H-22V90H-18V94H-22V98H-26V94H-30V90H-26Z'],
    [color.white, 'M18 88H32V98H18Z'],
    [sky.shade, 'M18 88H32V91H18Z'],
    [lightSkin.shade, adult.startEar],
    [lightSkin.shade, adult.endEar],
    [lightSkin.face, adult.face],
    [dark.soft, adult.startEye],
    [dark.soft, adult.endEye],
    [brown.middle, adult.startBrow],
    [brown.middle, adult.endBrow],
    [tanSkin.shade, adult.nose],
    [brown.middle, adult.smile],
    [lightBrown, 'M-24 37C-29 14 -18 3 2 3C20 3 29 14 24 37C21 33 20 28 19 22C6 24 -6 20 -12 14C-14 24 -20 30 -24 37Z'],
    [brown.soft, 'M-12 14C-16 22 -20 28 -23 34C-27 16 -18 6 -6 5C-10 8 -12 11 -12 14Z'],
  ],
};
