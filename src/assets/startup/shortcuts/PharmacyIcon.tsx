/*
 * Draws a cross as two thick lines, then a white moon under a smaller yellow one, which leaves a
 * pale rim against the cross.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';

/** A pharmacy's cross under the moon: the one on duty. */
export function PharmacyIcon(props: SvgProps) {
  // Round caps add 4 units to each end, so the cross reaches exactly x 0 and y 32.
  return (
    <Svg aria-hidden width={32} height={32} viewBox="0 0 32 32" {...props}>
      <Path
        d="M13 10V28M4 19H22"
        stroke={color.forestGreen}
        strokeWidth={8}
        strokeLinecap="round"
      />
      <Path d="M23 2A7.5 7.5 0 1 0 30.5 11.5A6.4 6.4 0 0 1 23 2Z" fill={color.white} />
      <Path d="M24 3A6 6 0 1 0 29.6 10.6A5.2 5.2 0 0 1 24 3Z" fill={color.buttercup} />
    </Svg>
  );
}
