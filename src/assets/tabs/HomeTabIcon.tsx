/*
 * Fills one outline with the tab's colour; the door is a notch in that outline, open at the
 * bottom, so it needs neither a second shape nor a fill rule.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

/** A house. */
export function HomeTabIcon({ color, ...props }: SvgProps) {
  return (
    <Svg aria-hidden width={23} height={21} viewBox="0 0 23 21" {...props}>
      <Path
        d="M10.4 0.5A1.7 1.7 0 0 1 12.6 0.5L22.5 9.2C23.4 10 22.8 11.5 21.6 11.5H20V19.2A1.8 1.8 0 0 1 18.2 21H14V14.8A1 1 0 0 0 13 13.8H10A1 1 0 0 0 9 14.8V21H4.8A1.8 1.8 0 0 1 3 19.2V11.5H1.4C0.2 11.5 -0.4 10 0.5 9.2Z"
        fill={color}
      />
    </Svg>
  );
}
