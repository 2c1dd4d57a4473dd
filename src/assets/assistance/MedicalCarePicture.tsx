/*
 * Draws an ambulance with a doctor in front of it, on a grid of 220 by 220. The vehicle and its
 * wheels are parts of their own, placed in the picture's units, and the doctor is painted after
 * them.
 */
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Ground } from '../shapes/Ground';
import { Head } from '../shapes/Head';
import { Plant } from '../shapes/Plant';

/**
 * The centre is at y = 176, the lower edge of the body, so half of the tyre hangs below it, down
 * to 190.
 */
const Wheel = ({ x }: { x: number }) => (
  <G transform={`translate(${x} 176)`}>
    <Circle r={14} fill={color.catalinaBlue} />
    <Circle r={6} fill={color.alto} />
  </G>
);

/**
 * The body is painted before window, stripe and cross, which lie on it. The stripe runs from 14 to
 * 202, the full length of the body.
 */
const Ambulance = () => (
  <G>
    <Path d="M84 66V56A8 8 0 0 1 100 56V66Z" fill={color.carnation} />
    <Path
      d="M14 76A10 10 0 0 1 24 66H138V176H14ZM138 92H166C176 92 182 98 186 108L196 134C200 138 202 142 202 148V176H138Z"
      fill={color.lightblue}
    />
    <Path d="M148 102H166C172 102 174 104 177 111L185 132H148Z" fill={color.white} />
    <Rect x={14} y={146} width={188} height={11} fill={color.carnation} />
    <Path d="M64 86H80V102H96V118H80V134H64V118H48V102H64Z" fill={color.carnation} />
    <Rect x={193} y={161} width={9} height={8} rx={3} fill={color.buttercup} />
    <Wheel x={48} />
    <Wheel x={166} />
  </G>
);

/** An ambulance, and the doctor who comes with it. */
export function MedicalCarePicture(props: SvgProps) {
  return (
    <Svg aria-hidden width={220} height={220} viewBox="0 0 220 220" {...props}>
      <Circle cx={110} cy={108} r={98} fill={color.lightGreen} />
      <Ambulance />
      <Path d="M84 206C82 168 94 152 122 152S162 168 160 206Z" fill={color.danube} />
      <Path d="M112 152H132L122 168Z" fill={color.white} />
      <Head x={122} y={120} size={0.92} hair="scarf" />
      <Ground x={110} y={202} width={212} />
      <Plant x={28} y={206} size={0.8} />
    </Svg>
  );
}
