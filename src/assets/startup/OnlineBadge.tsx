import Svg, { Circle, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** The call centre is open: a small green light. */
export function OnlineBadge(props: SvgProps) {
  return (
    <Svg aria-hidden width={16} height={16} viewBox="0 0 16 16" {...props}>
      <Circle cx={8} cy={8} r={8} fill={color.white} />
      <Circle cx={8} cy={8} r={5.5} fill={color.darkPastelGreen} />
    </Svg>
  );
}
