import { Rect } from 'react-native-svg';
import { color } from '../../core/theme/color';

type Props = { x: number; y: number; width: number; fill?: string };

/** A line of writing as a bar. */
export function Line({ x, y, width, fill = color.alto }: Props) {
  return <Rect x={x} y={y} width={width} height={7} rx={3.5} fill={fill} />;
}
