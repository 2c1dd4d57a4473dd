/*
 * Paints a red drop and then a white heart over it; in the other order the drop would hide the
 * heart.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';

/** A drop of blood with a heart. */
export function BloodDonationIcon(props: SvgProps) {
  // The drop's half circle reaches y 30 (20 + 10), inside the 32 units.
  return (
    <Svg aria-hidden width={33} height={33} viewBox="0 0 32 32" {...props}>
      <Path d="M16 1C21 8 26 13 26 20A10 10 0 0 1 6 20C6 13 11 8 16 1Z" fill={color.carnation} />
      <Path
        d="M16 26C12 23 10 21 10 18.4C10 15 14.5 14.4 16 17.4C17.5 14.4 22 15 22 18.4C22 21 20 23 16 26Z"
        fill={color.white}
      />
    </Svg>
  );
}
