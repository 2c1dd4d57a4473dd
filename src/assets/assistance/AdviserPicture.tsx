/*
 * Draws a person with a headset beside a speech bubble that holds two lines of text. The clothes,
 * bubble and headset are paths on a grid of 220 by 170, and the head, lines, ground and plant are
 * shared shapes.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Ground } from '../shapes/Ground';
import { Head } from '../shapes/Head';
import { Line } from '../shapes/Line';
import { Plant } from '../shapes/Plant';

/** Somebody with a headset who answers. */
export function AdviserPicture(props: SvgProps) {
  // The headset comes after the head, so that its band lies over the hair. Its two ear pieces have
  // their middles at 110.5 and 161.5, equally far from the head's x of 136, and the arm ends at
  // the microphone near 131, 87: move these together with the head.
  return (
    <Svg aria-hidden width={220} height={170} viewBox="0 0 220 170" {...props}>
      <Circle cx={126} cy={86} r={74} fill={color.lightGreen} />
      <Path
        d="M22 24H84A12 12 0 0 1 96 36V58A12 12 0 0 1 84 70H76L66 82V70H22A12 12 0 0 1 10 58V36A12 12 0 0 1 22 24Z"
        fill={color.forestGreen}
      />
      <Line x={24} y={37} width={56} fill={color.white} />
      <Line x={24} y={51} width={36} fill={color.deYork} />
      <Path d="M86 156C84 116 100 104 136 104S188 116 186 156Z" fill={color.danube} />
      <Path d="M126 104H146L136 118Z" fill={color.white} />
      <Head x={136} y={66} hair="long" tone="brown" />
      <Path
        d="M110 64C108 24 164 24 162 64"
        fill="none"
        stroke={color.catalinaBlue}
        strokeWidth={5}
      />
      <Path
        d="M112 72C112 86 120 88 130 87"
        fill="none"
        stroke={color.catalinaBlue}
        strokeWidth={3.5}
        strokeLinecap="round"
      />
      <Rect x={105} y={58} width={11} height={20} rx={5} fill={color.catalinaBlue} />
      <Rect x={156} y={58} width={11} height={20} rx={5} fill={color.catalinaBlue} />
      <Circle cx={131} cy={87} r={4} fill={color.catalinaBlue} />
      <Ground x={126} y={154} width={188} />
      <Plant x={52} y={156} size={0.9} />
    </Svg>
  );
}
