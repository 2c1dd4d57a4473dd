/*
 * Draws a glass with sand in both halves, closed by two caps.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** An hourglass: too early, or too late. */
export function Hourglass(props: SvgProps) {
  // The caps come last: they span y 1 to 10 and 60 to 69 and so hide the flat ends of the glass at
  // 6 and 64.
  return (
    <Svg aria-hidden width={50} height={70} viewBox="0 0 50 70" {...props}>
      <Path
        d="M9 6H41V17C41 26 30 29 30 35S41 44 41 53V64H9V53C9 44 20 41 20 35S9 26 9 17Z"
        fill={color.onahau}
      />
      <Path d="M13 19H37C35 26 27 27 26 34H24C23 27 15 26 13 19Z" fill={color.mango} />
      <Path d="M24 34H26V46C32 48 37 52 37 60H13C13 52 18 48 24 46Z" fill={color.mango} />
      <Rect x={3} y={1} width={44} height={9} rx={4.5} fill={color.catalinaBlue} />
      <Rect x={3} y={60} width={44} height={9} rx={4.5} fill={color.catalinaBlue} />
    </Svg>
  );
}
