import { G, Path } from 'react-native-svg';
import { markShapes } from '../brand/logoShapes';

type Props = { x: number; y: number; size: number; turn: number; fill: string; opacity?: number };

/** The two leaves of the logo as a large, quiet ornament; `turn` in degrees. */
export function Leaves({ x, y, size, turn, fill, opacity }: Props) {
  return (
    <G
      transform={`translate(${x} ${y}) scale(${size / 100}) rotate(${turn} 50 50)`}
      fill={fill}
      opacity={opacity}
    >
      <Path d={markShapes.startLeaf} />
      <Path d={markShapes.endLeaf} />
    </G>
  );
}
