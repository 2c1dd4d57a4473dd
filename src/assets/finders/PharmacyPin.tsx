import Svg, { Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { PinShape } from './PinShape';

/** A pharmacy on a map. */
export const PharmacyPin = (props: SvgProps) => (
  <Svg aria-hidden width={16} height={23} viewBox="0 0 16 23" {...props}>
    <PinShape />
    <Path d="M8 4V12M4 8H12" stroke={color.white} strokeWidth={2.6} />
  </Svg>
);
