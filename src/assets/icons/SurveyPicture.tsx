/*
 * Draws a phone with a survey on its screen, two people in front of it and a speech bubble above
 * each. The hearts in the rating and in the bubbles come from one shared path, placed and scaled
 * by a small helper. The shapes are painted in the order written, so the people cover the edges of
 * the phone.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Ground } from '../shapes/Ground';
import { Head } from '../shapes/Head';
import { Line } from '../shapes/Line';
import { Plant } from '../shapes/Plant';

/**
 * Drawn around the origin, so that it can be scaled without drifting from its place.
 */
const heart = 'M0 9C-11 1 -10 -8 -5 -8C-2 -8 0 -6 0 -4C0 -6 2 -8 5 -8C10 -8 11 1 0 9Z';

type HeartProps = { x: number; y: number; size?: number; fill?: string };

function Heart({ x, y, size = 1, fill = color.mango }: HeartProps) {
  // The scale is applied first and the move second, so x and y are picture units whatever the
  // size.
  return <Path d={heart} fill={fill} transform={`translate(${x} ${y}) scale(${size})`} />;
}

/** Two members say how it went. */
export function SurveyPicture(props: SvgProps) {
  // The hearts of the rating stand 13 apart around the phone's middle at 148; index < 4 colours
  // four and leaves the fifth grey. Each bubble's heart sits at its centre: the left one spans 18
  // to 86, so x is 52.
  return (
    <Svg aria-hidden width={290} height={216} viewBox="0 0 290 216" {...props}>
      <Circle cx={145} cy={104} r={98} fill={color.lightGreen} />
      <Rect x={102} y={18} width={92} height={178} rx={16} fill={color.catalinaBlue} />
      <Rect x={108} y={24} width={80} height={166} rx={11} fill={color.white} />
      <Circle cx={148} cy={60} r={22} fill={color.darkPastelGreen} />
      <Circle cx={140} cy={55} r={3} fill={color.white} />
      <Circle cx={156} cy={55} r={3} fill={color.white} />
      <Path d="M137 63H159C158 71 153 74 148 74S138 71 137 63Z" fill={color.white} />
      {[122, 135, 148, 161, 174].map((x, index) => (
        <Heart key={x} x={x} y={100} size={0.6} fill={index < 4 ? color.mango : color.alto} />
      ))}
      <Rect x={118} y={116} width={60} height={32} rx={6} fill={color.concrete} />
      <Line x={124} y={123} width={40} />
      <Rect x={118} y={156} width={60} height={16} rx={8} fill={color.forestGreen} />
      <Path d="M26 196C24 146 34 130 62 130S100 146 98 196Z" fill={color.danube} />
      <Head x={62} y={96} size={0.8} hair="short" beard />
      <Path d="M192 196C190 146 200 130 228 130S266 146 264 196Z" fill={color.buttercup} />
      <Head x={228} y={96} size={0.8} hair="scarf" scarf={color.elfGreen} />
      <Path
        d="M30 22H74A12 12 0 0 1 86 34V44A12 12 0 0 1 74 56H60L50 66V56H30A12 12 0 0 1 18 44V34A12 12 0 0 1 30 22Z"
        fill={color.forestGreen}
      />
      <Heart x={52} y={39} size={1.2} fill={color.white} />
      <Path
        d="M216 14H258A12 12 0 0 1 270 26V36A12 12 0 0 1 258 48H240L230 58V48H216A12 12 0 0 1 204 36V26A12 12 0 0 1 216 14Z"
        fill={color.mango}
      />
      <Heart x={237} y={31} size={1.2} fill={color.white} />
      <Ground x={145} y={198} width={284} />
      <Plant x={24} y={200} size={0.7} />
      <Plant x={267} y={200} size={0.6} />
    </Svg>
  );
}
