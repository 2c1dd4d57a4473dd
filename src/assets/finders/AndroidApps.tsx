/*
 * Draws four app tiles on a rounded ground, with a red dot on one.
 */
import Svg, { Circle, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/**
 * Positions run by row: 0 and 1 on top, 2 and 3 below. The colours are also the keys, so they must
 * differ.
 */
const tints = [color.dodgerBlue, color.carnation, color.buttercup, color.forestGreen];

/** The apps of a phone, one with news. */
export function AndroidApps(props: SvgProps) {
  // The dot's centre, 40 10, is the outer corner of the second tile: 27 + 13 = 40.
  return (
    <Svg aria-hidden width={50} height={50} viewBox="0 0 50 50" {...props}>
      <Rect width={50} height={50} rx={12} fill={color.gallery} />
      {tints.map((tint, position) => (
        <Rect
          key={tint}
          x={position % 2 ? 27 : 10}
          y={position < 2 ? 10 : 27}
          width={13}
          height={13}
          rx={4}
          fill={tint}
        />
      ))}
      <Circle cx={40} cy={10} r={5} fill={color.red} stroke={color.gallery} strokeWidth={2} />
    </Svg>
  );
}
