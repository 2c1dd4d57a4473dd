/*
 * Lists the shapes of one avatar, with face, eyes, nose and mouth from the shared adult features.
 * The hair is in two parts: the back comes first, behind the neck, and the fringe after the face.
 * At 34 by 45 the box reaches 37.8 units to each side, just past the shoulders at 37.
 */
import type { AvatarDrawing } from './AvatarDrawing';
import { adult } from './features';
import { brown, dark, lightSkin, tanSkin } from './palette';

/**
 * Colours of the top: its body and the collar.
 */
const wool = { front: '#C9C6CA', trim: '#B7B2B8' };

/** A woman with chin-length brown hair and a fringe, in a grey top. */
export const adherantPrincipalFemale: AvatarDrawing = {
  size: [34, 45],
  shapes: [
    [brown.deep, 'M-30 64C-33 48 -34 3 0 3C34 3 33 48 30 64C20 70 -20 70 -30 64Z'],
    [wool.front, 'M-37 100C-37 84 -28 78 -12 74H12C28 78 37 84 37 100Z'],
    [wool.trim, 'M-15 73.5L-10 71V76C-10 84 10 84 10 76V71L15 73.5C16 90 -16 90 -15 73.5Z'],
    [lightSkin.shade, adult.neck],
    [lightSkin.shadow, adult.neckShadow],
    [lightSkin.face, adult.face],
    [dark.soft, adult.startEye],
    [dark.soft, adult.endEye],
    [tanSkin.shade, adult.nose],
    [brown.middle, adult.smile],
    [
      brown.deep,
      'M-22 58C-33 18 -18 4 0 4C18 4 33 18 22 58C22 46 21 36 19 27C8 31 -8 31 -19 27C-21 36 -22 46 -22 58Z',
    ],
    [brown.middle, 'M-17 24C-19 12 -8 7 2 7C-4 12 -6 20 -5 27C-10 27 -14 26 -17 24Z'],
  ],
};
