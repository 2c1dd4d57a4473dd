/*
 * Draws the sheet as a single path whose text lines are holes: "evenodd" leaves them unfilled, so
 * the ground shows through in place of a second colour.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

/** A sheet with lines of text. */
export function DevisTabIcon({ color, ...props }: SvgProps) {
  return (
    <Svg aria-hidden width={22} height={19} viewBox="0 0 22 22" {...props}>
      <Path
        d="M5 0H14L20 6V19.5A2.5 2.5 0 0 1 17.5 22H5A2.5 2.5 0 0 1 2.5 19.5V2.5A2.5 2.5 0 0 1 5 0ZM6.5 9V10.8H16V9ZM6.5 12.9V14.7H16V12.9ZM6.5 16.8V18.6H12.5V16.8ZM6.5 5.1V6.9H11V5.1Z"
        fillRule="evenodd"
        fill={color}
      />
    </Svg>
  );
}
