/*
 * Layers a phone with gears and a progress bar, then a technician holding a spanner, and lastly
 * the ground with a cone and a plant. Later shapes cover earlier ones, and much of the picture
 * depends on that.
 */
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Ground } from '../shapes/Ground';
import { Head } from '../shapes/Head';
import { Plant } from '../shapes/Plant';

/**
 * `hole` has to match what lies behind the gear, because the hole is a painted disc.
 */
type GearProps = { x: number; y: number; size: number; fill: string; hole: string };

function Gear({ x, y, size, fill, hole }: GearProps) {
  // Each bar runs through the middle and sticks out on both sides, so four turns of 45 degrees
  // make eight teeth. They reach 32 against the disc's 24; at size 1.15 that is 36.8.
  return (
    <G transform={`translate(${x} ${y}) scale(${size})`}>
      {[0, 45, 90, 135].map((turn) => (
        <Rect
          key={turn}
          x={-7}
          y={-32}
          width={14}
          height={64}
          rx={4}
          fill={fill}
          transform={`rotate(${turn})`}
        />
      ))}
      <Circle r={24} fill={fill} />
      <Circle r={10} fill={hole} />
    </G>
  );
}

/** A technician at work on the app. */
export function MaintenancePicture(props: SvgProps) {
  // The hand is drawn after the spanner and sits about 19 units down its tilted handle, so it
  // seems to grip it. The cap goes over the head. The ground hides the lower edges of phone and
  // technician, while cone and plant come later and stand on it. The bar is filled 46 of 74, about
  // 62 percent.
  return (
    <Svg aria-hidden width={260} height={260} viewBox="0 0 260 260" {...props}>
      <Circle cx={130} cy={126} r={114} fill={color.lightGreen} />
      <Rect x={98} y={24} width={122} height={216} rx={20} fill={color.catalinaBlue} />
      <Rect x={105} y={31} width={108} height={202} rx={14} fill={color.white} />
      <Gear x={150} y={88} size={1.15} fill={color.darkPastelGreen} hole={color.white} />
      <Gear x={186} y={134} size={0.72} fill={color.buttercup} hole={color.white} />
      <Rect x={122} y={190} width={74} height={10} rx={5} fill={color.peppermint} />
      <Rect x={122} y={190} width={46} height={10} rx={5} fill={color.forestGreen} />
      <Path d="M26 244C22 188 32 160 68 160S114 188 110 244Z" fill={color.danube} />
      <Path d="M46 164V244H92V164L82 162V196H55V162Z" fill={color.catalinaBlue} />
      <G transform="translate(130 172) rotate(28)">
        <Path d="M-5 -14H5V42A5 5 0 0 1 -5 42Z" fill={color.silverChalice} />
        <Path
          d="M-15 -28A15 15 0 0 0 15 -28L13 -38L6 -40V-27H-6V-40L-13 -38Z"
          fill={color.silverChalice}
        />
      </G>
      <Path
        d="M102 186L114 214L124 196"
        fill="none"
        stroke={color.darkerBlue}
        strokeWidth={16}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={122} cy={189} r={8} fill={color.rajah} />
      <Head x={68} y={126} size={0.9} hair="short" />
      <Path d="M44 116C44 88 92 88 92 116Z" fill={color.buttercup} />
      <Rect x={38} y={111} width={62} height={8} rx={4} fill={color.mango} />
      <Ground x={130} y={240} width={240} />
      <Path d="M196 244L210 198H218L232 244Z" fill={color.flushOrange} />
      <Path d="M204 218H224L228 230H200Z" fill={color.white} />
      <Rect x={188} y={240} width={52} height={8} rx={4} fill={color.flushOrange} />
      <Plant x={24} y={244} size={0.7} />
    </Svg>
  );
}
