import Svg, { Circle, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { PinShape } from './PinShape';

/** A care provider on a map. */
export const ProviderPin = (props: SvgProps) => (
  <Svg aria-hidden width={16} height={23} viewBox="0 0 16 23" {...props}>
    <PinShape />
    <Circle cx={8} cy={8} r={3.2} fill={color.white} />
  </Svg>
);
