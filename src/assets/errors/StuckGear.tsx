/*
 * Draws a gear from turned bars, a disc and a hole, marked with an exclamation.
 */
import Svg, { Circle, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Badge } from './Badge';

/**
 * Each bar runs through the centre and makes two opposite teeth, so four angles give eight; 180
 * would only repeat 0. The angles also serve as keys.
 */
const teeth = [0, 45, 90, 135];

/** A gear that stands still. */
export function StuckGear(props: SvgProps) {
  return (
    <Svg aria-hidden width={50} height={50} viewBox="0 0 50 50" {...props}>
      {teeth.map((turn) => (
        <Rect
          key={turn}
          x={17}
          y={1}
          width={10}
          height={42}
          rx={3}
          fill={color.danube}
          transform={`rotate(${turn} 22 22)`}
        />
      ))}
      <Circle cx={22} cy={22} r={16} fill={color.danube} />
      <Circle cx={22} cy={22} r={7} fill={color.white} />
      <Badge x={39} y={39} sign="exclamation" />
    </Svg>
  );
}
