/*
 * Composes a scene in one 375 by 375 box: a screen as the patient, and a doctor who holds a
 * stethoscope to it. Patient returns bare shapes in the coordinates of the whole picture, so it
 * has to stand inside the Svg. The doctor is drawn after it, which lets his arm reach over the
 * screen.
 */
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Ground } from '../shapes/Ground';
import { Head } from '../shapes/Head';
import { Plant } from '../shapes/Plant';

/**
 * The same two values as linen in the avatars' palette, but separate: a change there doesn't reach
 * this coat.
 */
const coat = { front: '#EDEBED', sleeve: '#DBD9DC' };

/** A screen with a plaster on its forehead and a thermometer in its mouth. */
function Patient() {
  // The thermometer and the plaster have groups of their own, so each is moved by its translate
  // alone. The plaster's strips cross at 45 and -45 degrees, the peach one on top. Its four dots
  // are strokes 0.1 long, which the round caps widen into discs.
  return (
    <>
      <Path d="M216 236H264L270 290H210Z" fill={color.kashmirBlue} />
      <Rect x={186} y={282} width={108} height={14} rx={7} fill={color.catalinaBlue} />
      <Rect x={146} y={106} width={188} height={142} rx={18} fill={color.catalinaBlue} />
      <Rect x={156} y={116} width={168} height={122} rx={10} fill={color.onahau} />
      <Circle cx={212} cy={170} r={7} fill={color.catalinaBlue} />
      <Circle cx={268} cy={170} r={7} fill={color.catalinaBlue} />
      <Ellipse cx={196} cy={190} rx={12} ry={7} fill={color.cornflowerLilac} />
      <Ellipse cx={284} cy={190} rx={12} ry={7} fill={color.cornflowerLilac} />
      <Path
        d="M224 208Q240 194 256 208"
        fill="none"
        stroke={color.catalinaBlue}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <G transform="translate(252 204) rotate(24)">
        <Rect x={-6} y={-7} width={66} height={14} rx={7} fill={color.white} />
        <Rect x={0} y={-3} width={36} height={6} rx={3} fill={color.carnation} />
      </G>
      <G transform="translate(296 122)">
        {[45, -45].map((turn) => (
          <Rect
            key={turn}
            x={-34}
            y={-11}
            width={68}
            height={22}
            rx={11}
            fill={turn > 0 ? color.goldSand : color.peach}
            transform={`rotate(${turn})`}
          />
        ))}
        <Path
          d="M-4 -4V-3.9M4 -4V-3.9M-4 4V4.1M4 4V4.1"
          stroke={color.goldSand}
          strokeWidth={4}
          strokeLinecap="round"
        />
      </G>
    </>
  );
}

/** A doctor listens to a screen that has caught something: a fault on our side, being treated. */
export function TechnicalProblemPicture(props: SvgProps) {
  // Order matters around the hand: the tube ends at 182 226 and the sleeve at 176 226, and the
  // hand, a disc of radius 11 at 180 221, comes later and covers both ends. It also overlaps the
  // chest piece, so it seems to hold it.
  return (
    <Svg aria-hidden width={375} height={375} viewBox="0 0 375 375" {...props}>
      <Circle cx={188} cy={184} r={152} fill={color.lightGreen} />
      <Patient />
      <Path d="M40 304C36 234 50 204 92 204S148 234 144 304Z" fill={coat.front} />
      <Path d="M76 205L92 240L108 205Z" fill={color.darkPastelGreen} />
      <Path
        d="M132 240L150 262L176 226"
        fill="none"
        stroke={coat.sleeve}
        strokeWidth={22}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M70 208C70 236 80 250 92 250S114 236 114 208M92 250C92 306 172 300 182 226"
        fill="none"
        stroke={color.catalinaBlue}
        strokeWidth={5}
      />
      <Circle cx={192} cy={212} r={11} fill={color.catalinaBlue} />
      <Circle cx={192} cy={212} r={6} fill={color.silverChalice} />
      <Circle cx={180} cy={221} r={11} fill={color.rajah} />
      <Head x={92} y={158} size={1.05} hair="short" />
      <Ground x={188} y={306} width={330} />
      <Plant x={42} y={308} />
      <Plant x={326} y={308} size={1.1} />
    </Svg>
  );
}
