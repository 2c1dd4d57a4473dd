/*
 * Lays faint leaves, a faint disc and two speech bubbles on a green cover of 375 by 170.
 */
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Cover } from '../backgrounds/Cover';
import { Leaves } from '../backgrounds/Leaves';

/** The ground of the FAQ's head, for white text: a question and its answer at the end. */
export function FaqHeaderPicture(props: SvgProps) {
  // The bubbles start at x = 274, which leaves the space before them to text; what reaches further
  // is white at 7%, too faint to disturb it. The question mark and its dot are centred on x = 304,
  // the middle of the white bubble from 274 to 334.
  return (
    <Cover size={[375, 170]} ground={color.forestGreen} {...props}>
      <Leaves x={-50} y={36} size={150} turn={24} fill={color.white} opacity={0.07} />
      <Circle cx={352} cy={24} r={104} fill={color.white} opacity={0.07} />
      <Path
        d="M322 92H350A12 12 0 0 1 362 104V122A12 12 0 0 1 350 134V146L336 134H322A12 12 0 0 1 310 122V104A12 12 0 0 1 322 92Z"
        fill={color.deYork}
      />
      <Path
        d="M288 36H320A14 14 0 0 1 334 50V76A14 14 0 0 1 320 90H304L288 104V90A14 14 0 0 1 274 76V50A14 14 0 0 1 288 36Z"
        fill={color.white}
      />
      <Path
        d="M296 56C296 46 312 46 312 56C312 62 304 62 304 69"
        fill="none"
        stroke={color.forestGreen}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Circle cx={304} cy={78} r={3.4} fill={color.forestGreen} />
    </Cover>
  );
}
