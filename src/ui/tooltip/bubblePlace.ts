import type { Box, Size } from '../layer/OverElement';

export type Side = 'top' | 'bottom';

export const edgeMargin = 24;
export const arrow = { width: 13, height: 9 };
export const cornerRadius = 8;

const between = (least: number, value: number, most: number) =>
  Math.max(least, Math.min(value, most));

/** How much of the window the phone's system bars cover. */
type Bars = Record<Side, number>;

/**
 * Where a bubble stands: centred on its element, within the edges and clear of the phone's bars, on
 * the wanted side unless only the other one has room. `tip` is how far from the bubble's left its
 * arrow begins.
 */
export function bubblePlace(target: Box, bubble: Size, window: Size, bars: Bars, wanted: Side) {
  const above = target.y - bubble.height;
  const below = target.y + target.height;
  const fits = {
    top: above >= Math.max(edgeMargin, bars.top),
    bottom: below + bubble.height <= window.height - Math.max(edgeMargin, bars.bottom),
  };
  const other = wanted === 'top' ? 'bottom' : 'top';
  const side = !fits[wanted] && fits[other] ? other : wanted;
  const middle = target.x + target.width / 2;
  const x = between(
    edgeMargin,
    middle - bubble.width / 2,
    window.width - edgeMargin - bubble.width,
  );
  return {
    side,
    x,
    y: side === 'top' ? above : below,
    tip: between(
      cornerRadius,
      middle - arrow.width / 2 - x,
      bubble.width - arrow.width - cornerRadius,
    ),
  };
}
