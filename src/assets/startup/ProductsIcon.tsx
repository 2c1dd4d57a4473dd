/*
 * Draws the stick with its hook first and the canopy over it, so that only the tip shows above.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** An umbrella: everything the insurer covers. */
export function ProductsIcon(props: SvgProps) {
  // The darker middle panel shares the points 12.5 and 23.5 with the canopy's scalloped edge and
  // must move with them.
  return (
    <Svg aria-hidden width={36} height={36} viewBox="0 0 36 36" {...props}>
      <Path
        d="M18 4V29A3.5 3.5 0 0 0 25 29"
        fill="none"
        stroke={color.catalinaBlue}
        strokeWidth={2.8}
        strokeLinecap="round"
      />
      <Path
        d="M2 20C2 11 9 5 18 5S34 11 34 20C32 17 26 17 23.5 20C21.5 17 14.5 17 12.5 20C10 17 4 17 2 20Z"
        fill={color.darkPastelGreen}
      />
      <Path
        d="M18 5C14 9 12.5 14 12.5 20C14.5 17 21.5 17 23.5 20C23.5 14 22 9 18 5Z"
        fill={color.forestGreen}
      />
    </Svg>
  );
}
