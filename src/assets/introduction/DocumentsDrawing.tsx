/*
 * Draws a woman beside a large open folder from which three sheets stick out. The folder is drawn
 * in its own, larger measure and shrunk as one group, while the woman, the ground and the plants
 * use the picture's coordinates directly. The folder is painted first, so that she stands in front
 * of it.
 */
import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Ground } from '../shapes/Ground';
import { Head } from '../shapes/Head';
import { Line } from '../shapes/Line';
import { Plant } from '../shapes/Plant';
import { Sheet } from '../shapes/Sheet';

/**
 * Kept here and not in the theme. The sleeve is darker than the front, which keeps the arm visible
 * where it crosses the body.
 */
const blouse = { front: '#FF8087', sleeve: '#E6646E' };

function Folder() {
  // The two turned sheets come first, the straight one over them, then the folder's back and
  // front. Both folder parts must follow the sheets, as they hide their lower ends.
  return (
    <>
      <Sheet x={64} y={78} width={96} height={132} turn={-12}>
        <Line x={14} y={18} width={40} fill={color.deYork} />
        <Line x={14} y={38} width={68} />
        <Line x={14} y={54} width={60} />
        <Line x={14} y={70} width={68} />
      </Sheet>
      <Sheet x={174} y={58} width={96} height={132} turn={10}>
        <Path
          d="M24 62V44M42 62V30M60 62V38M78 62V20"
          stroke={color.danube}
          strokeWidth={10}
          strokeLinecap="round"
        />
        <Line x={14} y={82} width={68} />
      </Sheet>
      <Sheet x={112} y={40} width={100} height={140}>
        <Path d="M40 46L36 76L50 66L64 76L60 46Z" fill={color.flushOrange} />
        <Circle cx={50} cy={38} r={20} fill={color.mango} />
        <Circle cx={50} cy={38} r={12} fill={color.peach} />
        <Line x={18} y={90} width={64} fill={color.silver} />
        <Line x={26} y={106} width={48} />
      </Sheet>
      <Path
        d="M48 160A14 14 0 0 1 62 146H118L136 166H258A14 14 0 0 1 272 180V330H48Z"
        fill={color.forestGreen}
      />
      <Path
        d="M36 202A14 14 0 0 1 50 188H270A14 14 0 0 1 284 202L274 340H46Z"
        fill={color.darkPastelGreen}
      />
      <Circle cx={140} cy={262} r={34} fill={color.white} />
      <Path
        d="M140 244V276M127 265L140 278L153 265"
        fill="none"
        stroke={color.forestGreen}
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  );
}

/** A member takes her letters, statements and certificates out of one folder. */
export function DocumentsDrawing(props: SvgProps) {
  // The group scales by 0.86 and then moves by -16 and 42. The folder's front, from 36 to 284, so
  // lands at about 15 to 228, and its foot at 340 lands at about 334.
  return (
    <Svg aria-hidden width={320} height={360} viewBox="0 0 320 360" {...props}>
      <Circle cx={160} cy={172} r={142} fill={color.lightGreen} />
      <G transform="translate(-16 42) scale(0.86)">
        <Folder />
      </G>
      <Path d="M194 344C188 274 204 232 246 232S304 274 298 344Z" fill={blouse.front} />
      <Path d="M234 232C236 246 256 246 258 232Z" fill={color.rajah} />
      <Path
        d="M212 262L186 292L168 250"
        fill="none"
        stroke={blouse.sleeve}
        strokeWidth={19}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={165} cy={241} r={9} fill={color.rajah} />
      <Head x={246} y={191} size={1.05} hair="long" tone="brown" />
      <Ground x={160} y={338} width={300} />
      <Plant x={36} y={342} />
      <Plant x={294} y={342} size={0.8} />
    </Svg>
  );
}
