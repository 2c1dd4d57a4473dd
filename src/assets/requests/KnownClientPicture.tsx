/*
 * Draws a person beside a card with a portrait, some lines of writing and a tick. The shared
 * shapes are placed in the picture's own units, and whatever comes later covers what came before.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { DoneMark } from '../shapes/DoneMark';
import { Ground } from '../shapes/Ground';
import { Head } from '../shapes/Head';
import { Line } from '../shapes/Line';
import { Plant } from '../shapes/Plant';

/** Somebody whose account is on file. */
export function KnownClientPicture(props: SvgProps) {
  // The head follows the shoulders so that its neck lies over the collar. The card's shadow is the
  // same rectangle 4 units lower, drawn first. The ground comes after the person, because it has
  // to cover the straight lower edge at 156.
  return (
    <Svg aria-hidden width={220} height={170} viewBox="0 0 220 170" {...props}>
      <Circle cx={92} cy={84} r={74} fill={color.lightGreen} />
      <Path d="M34 156C32 116 48 104 84 104S136 116 134 156Z" fill={color.danube} />
      <Path d="M74 104H94L84 118Z" fill={color.white} />
      <Head x={84} y={66} hair="short" tone="brown" />
      <Rect x={118} y={30} width={92} height={62} rx={10} fill={color.blackWith10Opacity} />
      <Rect x={118} y={26} width={92} height={62} rx={10} fill={color.white} />
      <Circle cx={138} cy={48} r={11} fill={color.onahau} />
      <Circle cx={138} cy={45} r={4} fill={color.danube} />
      <Path d="M131 54C132 49 144 49 145 54A11 11 0 0 1 131 54Z" fill={color.danube} />
      <Line x={156} y={40} width={42} fill={color.forestGreen} />
      <Line x={156} y={52} width={28} />
      <Line x={128} y={70} width={70} />
      <DoneMark x={206} y={86} />
      <Ground x={92} y={154} width={178} />
      <Plant x={178} y={156} size={0.9} />
    </Svg>
  );
}
