import type { ReactNode } from 'react';
import { G, Rect } from 'react-native-svg';
import { color } from '../../core/theme/color';

type Props = {
  x: number;
  y: number;
  width: number;
  height: number;
  turn?: number;
  children: ReactNode;
};

/** A sheet of paper. What is written on it is placed from its top left corner. */
export function Sheet({ x, y, width, height, turn = 0, children }: Props) {
  return (
    <G transform={`translate(${x} ${y}) rotate(${turn})`}>
      <Rect y={4} width={width} height={height} rx={10} fill={color.blackWith10Opacity} />
      <Rect width={width} height={height} rx={10} fill={color.white} />
      {children}
    </G>
  );
}
