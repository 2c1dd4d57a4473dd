/*
 * Draws a fixed phone scene as one SVG: a card with a map on top, then rows of grey and blue bars,
 * one of them marked as pressed. Nothing is computed and no state is kept; later shapes are
 * painted over earlier ones, so their order matters.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Line } from '../shapes/Line';

/** A phone's own question about the position, with the answer to press. */
export function LocationQuestion(props: SvgProps) {
  // The props come last, so a caller can replace the size or the viewBox. The green land repeats
  // the map's bottom corners with radius 8, or it would stick out. The white row from 202 to 231
  // fits between the rules at 199 and 234.
  return (
    <Svg aria-hidden width={337} height={270} viewBox="0 0 337 270" {...props}>
      <Rect x={48} width={241} height={270} rx={18} fill={color.gallery} />
      <Rect x={78} y={18} width={181} height={7} rx={3.5} fill={color.mineShaft} />
      <Line x={94} y={34} width={149} fill={color.silver} />
      <Line x={108} y={46} width={121} fill={color.silver} />
      <Rect x={64} y={66} width={209} height={84} rx={8} fill={color.onahau} />
      <Path
        d="M64 118C104 96 140 140 186 112S246 96 273 108V142A8 8 0 0 1 265 150H72A8 8 0 0 1 64 142Z"
        fill={color.peppermint}
      />
      <Path d="M96 66L132 150M196 66L176 150M64 96H273" stroke={color.white} strokeWidth={4} />
      <Circle cx={168} cy={106} r={20} fill={color.blueRibbon} opacity={0.2} />
      <Circle
        cx={168}
        cy={106}
        r={9}
        fill={color.blueRibbon}
        stroke={color.white}
        strokeWidth={3}
      />
      <Path
        d="M48 164H289M48 199H289M48 234H289"
        stroke={color.silver}
        strokeWidth={1}
        fill="none"
      />
      <Line x={124} y={178} width={89} fill={color.silver} />
      <Rect x={54} y={202} width={229} height={29} rx={8} fill={color.white} />
      <Line x={98} y={213} width={141} fill={color.blueRibbon} />
      <Line x={134} y={248} width={69} fill={color.silver} />
      <Circle cx={262} cy={224} r={15} fill={color.forestGreen} opacity={0.25} />
      <Circle cx={262} cy={224} r={8} fill={color.forestGreen} />
    </Svg>
  );
}
