/*
 * Draws bullets and lines as strokes in the tab's colour.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

/** Three entries of a list: a bullet each, and two lines. */
export function ListTabIcon({ color, ...props }: SvgProps) {
  // Each bullet is a line only 0.01 long: its round caps make it a dot 4.4 wide, and without them
  // it would all but vanish.
  return (
    <Svg aria-hidden width={17} height={21} viewBox="0 0 17 21" {...props}>
      <Path
        d="M2.4 3H2.41M2.4 10.5H2.41M2.4 18H2.41"
        stroke={color}
        strokeWidth={4.4}
        strokeLinecap="round"
      />
      <Path
        d="M7.6 1.7H16M7.6 4.5H13M7.6 9.2H16M7.6 12H13M7.6 16.7H16M7.6 19.5H13"
        stroke={color}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
    </Svg>
  );
}
