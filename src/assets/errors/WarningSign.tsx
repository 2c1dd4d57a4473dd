/*
 * Draws a rounded triangle with an exclamation mark.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** Something went wrong. */
export function WarningSign(props: SvgProps) {
  // The border is no stroke but the larger triangle showing around the smaller one. With its round
  // cap the bar ends at y 29.8 and the dot starts at 32.3, which keeps them apart.
  return (
    <Svg aria-hidden width={50} height={50} viewBox="0 0 50 50" {...props}>
      <Path
        d="M19.5 5C22 0.8 28 0.8 30.5 5L48.3 36C50.8 40.4 47.8 46 42.8 46H7.2C2.2 46 -0.8 40.4 1.7 36Z"
        fill={color.buttercup}
      />
      <Path
        d="M22 11.5C23.4 9.2 26.6 9.2 28 11.5L42 35.6C43.4 38 41.8 41 39 41H11C8.2 41 6.6 38 8 35.6Z"
        fill={color.peach}
      />
      <Path d="M25 18V27.5" stroke={color.catalinaBlue} strokeWidth={4.6} strokeLinecap="round" />
      <Circle cx={25} cy={35} r={2.7} fill={color.catalinaBlue} />
    </Svg>
  );
}
