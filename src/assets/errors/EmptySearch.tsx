/*
 * Draws a magnifier with a cross in its lens.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A magnifier that found nothing. */
export function EmptySearch(props: SvgProps) {
  // The handle comes first because its inner end, at 35 35, lies just within the lens's radius of
  // 20 and has to disappear under it.
  return (
    <Svg aria-hidden width={50} height={50} viewBox="0 0 50 50" {...props}>
      <Path d="M35 35L45 45" stroke={color.buttercup} strokeWidth={8} strokeLinecap="round" />
      <Circle cx={21} cy={21} r={20} fill={color.catalinaBlue} />
      <Circle cx={21} cy={21} r={15} fill={color.onahau} />
      <Path
        d="M16 16L26 26M26 16L16 26"
        stroke={color.carnation}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Svg>
  );
}
