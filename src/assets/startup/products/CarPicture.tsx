/*
 * Draws a red car on a road before two rows of hills, inside the shared scene. Land and road run
 * from -65 to 385, far beyond the car on both sides. The props follow `ground`, so they can
 * replace it.
 */
import { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';
import { Scene } from './Scene';

/** A car on a country road. */
export function CarPicture(props: SvgProps) {
  // The road's dashes are 44 long and repeat every 78 units; a new one has to keep that step. The
  // body overlaps the cabin's lower edge and the wheels overlap the body's, so this order hides
  // the seams. The wheels reach down to 188, clear of the dashes at 198. Their x doubles as the
  // key and must differ.
  return (
    <Scene ground={color.onahau} {...props}>
      <Circle cx={244} cy={52} r={24} fill={color.peach} />
      <Path
        d="M-65 158C-40 156 -20 146 0 128C50 84 96 84 150 118S260 130 320 92C340 79 362 76 385 80V220H-65Z"
        fill={color.deYork}
      />
      <Path
        d="M-65 164C-40 164 -20 161 0 152C70 120 130 128 190 146S290 150 320 136C342 126 362 124 385 126V220H-65Z"
        fill={color.darkPastelGreen}
      />
      <Rect x={-65} y={170} width={450} height={50} fill={color.kashmirBlue} />
      <Path
        d="M-70 198H-26M8 198H52M86 198H130M164 198H208M242 198H286M320 198H364"
        stroke={color.white}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Path
        d="M104 126L122 92C126 86 132 82 140 82H188C195 82 200 85 204 90L228 124Z"
        fill={color.catalinaBlue}
      />
      <Path d="M118 122L132 97C134 94 137 92 141 92H158V122Z" fill={color.turquoiseBlue} />
      <Path d="M166 92H187C191 92 194 94 196 97L212 122H166Z" fill={color.turquoiseBlue} />
      <Path
        d="M68 142C68 130 76 124 88 123L228 120C248 121 262 130 262 146V160A10 10 0 0 1 252 170H78A10 10 0 0 1 68 160Z"
        fill={color.carnation}
      />
      <Rect x={68} y={152} width={194} height={8} fill={color.sunsetOrange} />
      <Rect x={248} y={136} width={14} height={10} rx={5} fill={color.peach} />
      <Rect x={172} y={132} width={16} height={5} rx={2.5} fill={color.white} />
      {[108, 222].map((x) => (
        <G key={x}>
          <Circle cx={x} cy={168} r={20} fill={color.outerSpace} />
          <Circle cx={x} cy={168} r={9} fill={color.alto} />
        </G>
      ))}
    </Scene>
  );
}
