/*
 * Draws a phone with a download arrow and a progress bar on its screen, standing on a mound
 * between two plants. The props go last onto the Svg and can replace its size.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Ground } from '../shapes/Ground';
import { Plant } from '../shapes/Plant';

/** A phone that receives a new version. */
export function UpdatePicture(props: SvgProps) {
  // The arrow spans 52 to 76, so it is centred on the disc at 64. The bar is filled 28 of 40, or
  // 70 percent. The ground hides the phone's lower edge at 140, and the plants follow it to stay
  // visible.
  return (
    <Svg aria-hidden width={200} height={150} viewBox="0 0 200 150" {...props}>
      <Circle cx={100} cy={72} r={66} fill={color.lightGreen} />
      <Rect x={66} y={10} width={68} height={130} rx={14} fill={color.catalinaBlue} />
      <Rect x={71} y={15} width={58} height={118} rx={9} fill={color.white} />
      <Circle cx={100} cy={64} r={25} fill={color.forestGreen} />
      <Path
        d="M100 52V75M90 66L100 76L110 66"
        fill="none"
        stroke={color.white}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={80} y={101} width={40} height={6} rx={3} fill={color.peppermint} />
      <Rect x={80} y={101} width={28} height={6} rx={3} fill={color.darkPastelGreen} />
      <Circle cx={38} cy={44} r={6} fill={color.buttercup} />
      <Circle cx={164} cy={34} r={9} fill={color.peach} />
      <Circle cx={170} cy={78} r={4} fill={color.darkPastelGreen} />
      <Ground x={100} y={132} width={170} />
      <Plant x={36} y={135} size={0.7} />
      <Plant x={164} y={135} size={0.9} />
    </Svg>
  );
}
