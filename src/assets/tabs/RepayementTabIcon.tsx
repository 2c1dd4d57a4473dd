/*
 * Draws coins and letters as strokes that share the group's colour and round ends, while each path
 * sets its own width.
 */
import Svg, { G, Path, type SvgProps } from 'react-native-svg';

/** Two stacks of coins beside the letters of the currency. */
export function RepayementTabIcon({ color, ...props }: SvgProps) {
  // Coins lie 4 units apart and are 3.2 thick, which leaves a gap of 0.8 between them; a thicker
  // stroke would soon close it.
  return (
    <Svg aria-hidden width={25} height={21} viewBox="0 0 25 21" {...props}>
      <G fill="none" stroke={color} strokeLinecap="round" strokeLinejoin="round">
        <Path
          d="M1.6 19.4H5M1.6 15.4H5M9.2 19.4H12.6M9.2 15.4H12.6M9.2 11.4H12.6M9.2 7.4H12.6"
          strokeWidth={3.2}
        />
        <Path
          d="M16.6 13.8V20.2H17.4C19 20.2 19.8 18.9 19.8 17S19 13.8 17.4 13.8ZM22 13.8V20.2M22 17H24.2M24.2 13.8V20.2"
          strokeWidth={1.5}
        />
      </G>
    </Svg>
  );
}
