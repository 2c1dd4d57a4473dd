/*
 * Paints a beach from the horizon forward: sun, sea, boat, sand, then parasol, chair and ball. Sea
 * and sand run from -65 to 385, well past the objects on both sides.
 */
import { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';
import { Scene } from './Scene';

/** A parasol on the beach and a sail on the sea. */
export function LeisurePicture(props: SvgProps) {
  // The sun reaches down to 122 but the sea starts at 104, so its lowest 18 units vanish below the
  // horizon. The pole precedes the canopy, which hides its top, and the chair's legs precede the
  // seat for the same reason. The ball is a white disc with two opposite quarters painted over it.
  return (
    <Scene ground={color.onahau} {...props}>
      <Circle cx={196} cy={88} r={34} fill={color.peach} />
      <Rect x={-65} y={104} width={450} height={70} fill={color.shakespeare} />
      <Path
        d="M-65 134C-44 140 -22 140 0 136C60 126 110 146 170 136S270 128 320 138C342 142 364 140 385 134V220H-65Z"
        fill={color.danube}
      />
      <Path d="M238 38V104H276C272 74 260 50 238 38Z" fill={color.white} />
      <Path d="M232 52V104H206C208 82 216 64 232 52Z" fill={color.mango} />
      <Path
        d="M196 110H288C284 124 274 130 262 130H222C210 130 200 124 196 110Z"
        fill={color.catalinaBlue}
      />
      <Path
        d="M-65 176C-44 176 -22 172 0 166C70 146 150 150 210 168S290 184 320 178C342 174 364 172 385 174V220H-65Z"
        fill={color.cookie}
      />
      <Path d="M100 66L122 186" stroke={color.goldSand} strokeWidth={6} strokeLinecap="round" />
      <Path
        d="M28 98C30 48 66 26 96 32C130 28 168 44 176 76C130 66 74 74 28 98Z"
        fill={color.carnation}
      />
      <Path
        d="M72 80C70 56 80 38 96 32C114 40 126 54 130 70C110 70 92 74 72 80Z"
        fill={color.white}
      />
      <Path d="M62 188L54 204M116 188L124 204" stroke={color.goldSand} strokeWidth={6} />
      <Path
        d="M34 156L58 186H130"
        fill="none"
        stroke={color.forestGreen}
        strokeWidth={11}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={196} cy={194} r={15} fill={color.white} />
      <Path
        d="M196 179A15 15 0 0 1 211 194H196ZM196 209A15 15 0 0 1 181 194H196Z"
        fill={color.carnation}
      />
    </Scene>
  );
}
