/*
 * Draws a man with a phone before a clinic, and a sheet with a done mark beside them. The clinic
 * is a separate component but uses the coordinates of the whole picture, so it cannot be moved by
 * a prop. It is painted early, and the people, ground and plants follow.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { DoneMark } from '../shapes/DoneMark';
import { Ground } from '../shapes/Ground';
import { Head } from '../shapes/Head';
import { Line } from '../shapes/Line';
import { Plant } from '../shapes/Plant';
import { Sheet } from '../shapes/Sheet';

function Clinic() {
  // Two rows of three windows share one path. For x 164 and y 184 it rises from 216 to 195, then
  // arches with radius 11, half the width of 22, up to 184. The key joins x and y because each
  // value alone occurs more than once.
  return (
    <>
      <Rect x={150} y={150} width={144} height={230} rx={10} fill={color.white} />
      <Rect x={272} y={150} width={22} height={230} fill={color.lightblue} />
      <Rect x={140} y={138} width={164} height={20} rx={10} fill={color.forestGreen} />
      <Rect x={186} y={82} width={72} height={62} rx={14} fill={color.darkPastelGreen} />
      <Path
        d="M222 96V130M205 113H239"
        stroke={color.white}
        strokeWidth={13}
        strokeLinecap="round"
      />
      {[184, 236].map((y) =>
        [164, 201, 238].map((x) => (
          <Path
            key={`${x} ${y}`}
            d={`M${x} ${y + 32}V${y + 11}A11 11 0 0 1 ${x + 22} ${y + 11}V${y + 32}Z`}
            fill={color.onahau}
          />
        )),
      )}
      <Path d="M200 384V322A22 22 0 0 1 244 322V384Z" fill={color.catalinaBlue} />
    </>
  );
}

/** A member sends a request from his phone; the clinic has its answer. */
export function ApprovalDrawing(props: SvgProps) {
  // The lines on the sheet use numbers that fit its 92 by 74, not the picture. The order of arm,
  // phone and thumb matters: the phone covers the end of the sleeve, and the thumb lies on the
  // phone.
  return (
    <Svg aria-hidden width={320} height={400} viewBox="0 0 320 400" {...props}>
      <Circle cx={160} cy={196} r={146} fill={color.lightGreen} />
      <Clinic />
      <Sheet x={30} y={112} width={92} height={74} turn={-6}>
        <Line x={14} y={16} width={50} fill={color.silver} />
        <Line x={14} y={32} width={64} />
        <Line x={14} y={48} width={38} />
        <DoneMark x={82} y={68} size={1.3} />
      </Sheet>
      <Path d="M44 380C38 320 54 282 100 282S162 320 156 380Z" fill={color.danube} />
      <Path d="M92 282H108L100 296Z" fill={color.white} />
      <Path
        d="M142 318L148 352L112 346"
        fill="none"
        stroke={color.darkerBlue}
        strokeWidth={20}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={82} y={304} width={32} height={54} rx={6} fill={color.catalinaBlue} />
      <Circle cx={106} cy={344} r={9} fill={color.rajah} />
      <Head x={100} y={244} size={1.05} hair="short" beard />
      <Ground x={160} y={376} width={300} />
      <Plant x={272} y={380} />
      <Plant x={36} y={380} size={0.8} />
    </Svg>
  );
}
