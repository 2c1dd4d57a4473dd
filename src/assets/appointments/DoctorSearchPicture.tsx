/*
 * Draws a doctor in front of a tilted calendar, with three map pins around her. The calendar and
 * the pins are drawn on small grids of their own and moved into place by a transform, while the
 * doctor's clothes are paths on the grid of 320 by 480. Head, ground, plants and tick are shapes
 * shared with other pictures.
 */
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { DoneMark } from '../shapes/DoneMark';
import { Ground } from '../shapes/Ground';
import { Head } from '../shapes/Head';
import { Plant } from '../shapes/Plant';

/**
 * Covers the start side of the coat, over the lighter shape of the whole.
 */
const coatShade = '#CDD6EA';

/** A month with one day chosen. */
function Agenda() {
  // The mark sits on the third square of the second row: that one starts at 62, 65 and is 13 wide,
  // so its middle is near 68, 71. Whoever moves the squares must move the mark too.
  return (
    <G transform="translate(186 62) rotate(5)">
      <Rect y={5} width={112} height={112} rx={12} fill={color.blackWith10Opacity} />
      <Rect width={112} height={112} rx={12} fill={color.white} />
      <Path d="M0 30V12A12 12 0 0 1 12 0H100A12 12 0 0 1 112 12V30Z" fill={color.forestGreen} />
      <Path d="M30 -7V9M82 -7V9" stroke={color.deYork} strokeWidth={7} strokeLinecap="round" />
      {[44, 65, 86].map((y) =>
        [14, 38, 62, 86].map((x) => (
          <Rect key={`${x} ${y}`} x={x} y={y} width={13} height={13} rx={4} fill={color.gallery} />
        )),
      )}
      <DoneMark x={68} y={71} size={1.35} />
    </G>
  );
}

/**
 * The tip is at 0, 0, so `x` and `y` are the spot pointed at and `size` leaves it there. A pin is
 * 58 high: at size 1.35 it rises about 78 above its spot.
 */
const Pin = ({ x, y, size, fill }: { x: number; y: number; size: number; fill: string }) => (
  <G transform={`translate(${x} ${y}) scale(${size})`}>
    <Path d="M0 0C-6 -14 -20 -22 -20 -38A20 20 0 0 1 20 -38C20 -22 6 -14 0 0Z" fill={fill} />
    <Circle cy={-38} r={8} fill={color.white} />
  </G>
);

/** A doctor between the places and the days at which she can be seen. */
export function DoctorSearchPicture(props: SvgProps) {
  // The coat comes first, then shirt, stethoscope and cross upon it, and the head after them to
  // cover the collar's top.
  return (
    <Svg aria-hidden width={320} height={480} viewBox="0 0 320 480" {...props}>
      <Circle cx={160} cy={186} r={146} fill={color.lightGreen} />
      <Agenda />
      <Pin x={62} y={168} size={1.35} fill={color.flushOrange} />
      <Pin x={104} y={110} size={0.8} fill={color.darkPastelGreen} />
      <Pin x={284} y={262} size={0.8} fill={color.danube} />
      <Path d="M72 366C64 284 88 238 146 238S228 284 220 366Z" fill={color.lightblue} />
      <Path d="M72 366C64 284 88 238 146 238L132 366Z" fill={coatShade} />
      <Path d="M126 240H166L146 282Z" fill={color.danube} />
      <Path
        d="M122 242C118 284 128 300 140 300M170 242C178 276 176 288 172 300"
        fill="none"
        stroke={color.catalinaBlue}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Circle cx={172} cy={307} r={9} fill={color.catalinaBlue} />
      <Circle cx={172} cy={307} r={4} fill={color.onahau} />
      <Path
        d="M196 312V330M187 321H205"
        stroke={color.carnation}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <Head x={146} y={192} size={1.25} hair="long" />
      <Ground x={160} y={360} width={300} />
      <Plant x={42} y={364} />
      <Plant x={280} y={364} size={0.9} />
    </Svg>
  );
}
