import { Path } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';
import { markShapes } from './logoShapes';

/** The mark in the brand's colours, or all of it in one colour. */
export function MarkShapes({ color }: { color?: string }) {
  return (
    <>
      <Path d={markShapes.startLeaf} fill={color ?? palette.darkPastelGreen} />
      <Path d={markShapes.endLeaf} fill={color ?? palette.forestGreen} />
      <Path d={markShapes.flame} fill={color ?? palette.buttercup} />
    </>
  );
}
