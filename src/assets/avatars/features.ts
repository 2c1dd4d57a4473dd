/** What the faces have in common. Children have rounder faces with their features further down. */
export const adult = {
  neck: 'M-10 54H10V76C10 86 -10 86 -10 76Z',
  neckShadow: 'M-10 61C-5 66 5 66 10 61V67C5 73 -5 73 -10 67Z',
  face: 'M-22 30C-22 6 22 6 22 30V40C22 56 10 65 0 65C-10 65 -22 56 -22 40Z',
  startEar: 'M-18 34H-22A5.5 5.5 0 0 0 -22 45H-18Z',
  endEar: 'M18 34H22A5.5 5.5 0 0 1 22 45H18Z',
  startEye: 'M-9 35A2.4 3 0 0 0 -9 41A2.4 3 0 0 0 -9 35Z',
  endEye: 'M9 35A2.4 3 0 0 0 9 41A2.4 3 0 0 0 9 35Z',
  startBrow: 'M-14 31C-12 28 -7 28 -5 30.5C-8 30 -11 30.2 -14 31Z',
  endBrow: 'M14 31C12 28 7 28 5 30.5C8 30 11 30.2 14 31Z',
  nose: 'M-2.6 45H2.6A2.6 2.6 0 0 1 -2.6 45Z',
  laugh: 'M-9 51H9C8 57 4 59.5 0 59.5S-8 57 -9 51Z',
  smile:
    'M-7 52C-3 55.4 3 55.4 7 52C8.6 50.8 9.8 52.6 8.6 53.8C4 58.6 -4 58.6 -8.6 53.8C-9.8 52.6 -8.6 50.8 -7 52Z',
} as const;

/**
 * Has the same keys as adult, so a drawing can change from one set to the other by name.
 * Everything is centred on x = 0, and start is the side of negative x. The eyes begin at y 40.5
 * instead of 35, and the chin lies at 69 instead of 65. An eye is two half ellipses: from 40.5
 * down to 47.1 is 6.6, twice the radius of 3.3, so a new height needs both numbers changed. The
 * drawings use either laugh or smile.
 */
export const child = {
  neck: 'M-8 60H8V80C8 88 -8 88 -8 80Z',
  neckShadow: 'M-8 66C-4 70 4 70 8 66V72C4 77 -4 77 -8 72Z',
  face: 'M-24 36C-24 8 24 8 24 36V44C24 60 12 69 0 69C-12 69 -24 60 -24 44Z',
  startEar: 'M-20 39H-24A5.5 5.5 0 0 0 -24 50H-20Z',
  endEar: 'M20 39H24A5.5 5.5 0 0 1 24 50H20Z',
  startEye: 'M-10 40.5A2.7 3.3 0 0 0 -10 47.1A2.7 3.3 0 0 0 -10 40.5Z',
  endEye: 'M10 40.5A2.7 3.3 0 0 0 10 47.1A2.7 3.3 0 0 0 10 40.5Z',
  startBrow: 'M-15 36C-13 33 -8 33 -6 35.5C-9 35 -12 35.2 -15 36Z',
  endBrow: 'M15 36C13 33 8 33 6 35.5C9 35 12 35.2 15 36Z',
  nose: 'M-2.2 49.5H2.2A2.2 2.2 0 0 1 -2.2 49.5Z',
  laugh: 'M-9 55H9C8 61 4 63 0 63S-8 61 -9 55Z',
  smile:
    'M-6.5 55.5C-3 58.6 3 58.6 6.5 55.5C8 54.4 9.2 56 8.2 57.2C4 61.8 -4 61.8 -8.2 57.2C-9.2 56 -8 54.4 -6.5 55.5Z',
} as const;
