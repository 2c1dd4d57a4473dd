import type { Box, Size } from '../layer/OverElement';
import type { Zone } from './TourContext';

/** What the backdrop leaves clear. */
export type Hole = Box & { radius: number };

const cornerRadius = 10;

/** Holds the whole element, corners too. */
export function holeOf(place: Box, { shape, margin }: Pick<Zone, 'shape' | 'margin'>): Hole {
  const { x, y, width, height } = place;
  if (shape === 'rectangle') {
    return {
      x: x - margin,
      y: y - margin,
      width: width + 2 * margin,
      height: height + 2 * margin,
      radius: cornerRadius,
    };
  }
  const radius = Math.max(Math.hypot(width, height) / 2, Math.max(width, height) / 2 + margin);
  return {
    x: x + width / 2 - radius,
    y: y + height / 2 - radius,
    width: 2 * radius,
    height: 2 * radius,
    radius,
  };
}

/** The hole after this part of its way from one element to the next. */
export function holeBetween(from: Hole, to: Hole, part: number): Hole {
  const at = (side: keyof Hole) => from[side] + (to[side] - from[side]) * part;
  return {
    x: at('x'),
    y: at('y'),
    width: at('width'),
    height: at('height'),
    radius: at('radius'),
  };
}

/** The outline of the backdrop, to be filled by the even-odd rule. */
export function backdropPath({ x, y, width, height, radius }: Hole, window: Size): string {
  const across = width - 2 * radius;
  const down = height - 2 * radius;
  const corner = (right: number, below: number) =>
    `a${radius} ${radius} 0 0 1 ${right * radius} ${below * radius}`;
  return [
    `M0 0H${window.width}V${window.height}H0Z`,
    `M${x + radius} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}`,
    `h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}Z`,
  ].join('');
}

const edgeMargin = 24;

/** Where the step's text begins: on the side of the highlight that has more room. */
export function textTop(hole: Hole, height: number, window: Size, offset: number): number {
  const below = hole.y + hole.height;
  return window.height - below > hole.y
    ? Math.min(below + offset, window.height - edgeMargin - height)
    : Math.max(hole.y - offset - height, edgeMargin);
}
