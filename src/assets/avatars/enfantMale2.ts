/*
 * Describes a child portrait as ordered pairs of fill and path, from back to front. The hair is
 * split in two: a mass behind the head at the start of the list, and curls over the forehead at
 * its end. Moving either would hide the face or the curls.
 */
import type { AvatarDrawing } from './AvatarDrawing';
import { child } from './features';
import { dark, lightSkin, linen, sky, tanSkin } from './palette';

/**
 * The darker back goes to the hair behind the head, front to the curls. The smile is filled with
 * front too, so a new hair colour also changes the mouth.
 */
const auburn = { front: '#7D3B1B', back: '#6C3216' };

/** A boy with curly red-brown hair, in a light blue shirt with a white collar. */
export const enfantMale2: AvatarDrawing = {
  size: [38, 43],
  shapes: [
    [
      auburn.back,
      'M-27 46C-36 42 -36 32 -30 28C-34 18 -26 10 -19 11C-16 2 -4 0 1 5C8 -1 19 3 20 11C29 10 34 20 30 28C36 33 35 42 27 46Z',
    ],
    [sky.front, 'M-40 100C-40 88 -28 82 -10 79H10C28 82 40 88 40 100Z'],
    [sky.shade, 'M-40 100C-40 93 -35.9 88.1 -29 84.6V100ZM40 100C40 93 35.9 88.1 29 84.6V100Z'],
    [lightSkin.shade, child.neck],
    [lightSkin.shadow, child.neckShadow],
    [linen.front, 'M-9 75L0 87L-9 95L-16 79Z'],
    [linen.shade, 'M9 75L0 87L9 95L16 79Z'],
    [lightSkin.shade, child.startEar],
    [lightSkin.shade, child.endEar],
    [lightSkin.face, child.face],
    [dark.soft, child.startEye],
    [dark.soft, child.endEye],
    [tanSkin.shade, child.nose],
    [auburn.front, child.smile],
    [
      auburn.front,
      'M-26 40C-33 34 -30 26 -25 25C-28 16 -20 11 -14 14C-12 6 -2 5 2 10C8 4 17 8 17 15C25 14 28 20 25 26C31 29 31 36 26 40C24 36 23 32 21 30C16 34 10 31 9 27C5 32 -3 31 -5 27C-9 32 -17 32 -20 28C-23 32 -24 36 -26 40Z',
    ],
  ],
};
