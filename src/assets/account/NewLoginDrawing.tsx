/*
 * Draws an envelope at the start, an arrow from it and a phone that shows a profile and two
 * fields. Everything is placed on one grid of 234 by 239, so a new width or height scales the
 * whole. Shapes shared with other pictures are set by position, size and turn, and the rest are
 * paths of this file.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { DoneMark } from '../shapes/DoneMark';
import { Ground } from '../shapes/Ground';
import { Line } from '../shapes/Line';
import { Plant } from '../shapes/Plant';
import { Sheet } from '../shapes/Sheet';

/** A letter gives way to a phone. */
export function NewLoginDrawing(props: SvgProps) {
  // Later shapes cover earlier ones, so the arrow lies over the sheet and the phone over its
  // discs. The phone is two rectangles: the white screen is 6 units in from the case on every
  // side, 88 - 12 = 76 wide, and both have their middle at x = 150, as the profile has.
  return (
    <Svg aria-hidden width={234} height={239} viewBox="0 0 234 239" {...props}>
      <Circle cx={117} cy={112} r={100} fill={color.lightGreen} />
      <Circle cx={42} cy={44} r={12} fill={color.peach} />
      <Circle cx={204} cy={62} r={6} fill={color.buttercup} />
      <Sheet x={22} y={92} width={92} height={64} turn={-8}>
        <Path
          d="M6 10L46 40L86 10"
          fill="none"
          stroke={color.silver}
          strokeWidth={4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Sheet>
      <Path
        d="M58 76C62 54 72 44 92 46M83 36L94 46L84 57"
        fill="none"
        stroke={color.buttercup}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={106} y={36} width={88} height={178} rx={16} fill={color.catalinaBlue} />
      <Rect x={112} y={42} width={76} height={166} rx={11} fill={color.white} />
      <Circle cx={150} cy={82} r={20} fill={color.onahau} />
      <Circle cx={150} cy={76} r={7} fill={color.danube} />
      <Path
        d="M137 95C138 86 143 85 150 85S162 86 163 95A20 20 0 0 1 137 95Z"
        fill={color.danube}
      />
      <Rect x={122} y={114} width={56} height={20} rx={10} fill={color.feta} />
      <Line x={130} y={120} width={40} fill={color.forestGreen} />
      <Rect x={122} y={142} width={56} height={20} rx={10} fill={color.concrete} />
      <Line x={130} y={148} width={28} />
      <DoneMark x={190} y={124} size={1.2} />
      <Ground x={117} y={210} width={210} />
      <Plant x={40} y={214} size={0.9} />
      <Plant x={206} y={212} size={0.7} />
    </Svg>
  );
}
