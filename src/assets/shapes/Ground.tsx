import { Ellipse } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** The mound that hides where people and things end, around its middle. */
export function Ground({ x, y, width }: { x: number; y: number; width: number }) {
  return <Ellipse cx={x} cy={y} rx={width / 2} ry={17} fill={color.peppermint} />;
}
