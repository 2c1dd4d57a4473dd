import { Path } from 'react-native-svg';
import type { AvatarDrawing } from './AvatarDrawing';

/** The shapes of one avatar, for any place on its grid. */
export function AvatarShapes({ drawing }: { drawing: AvatarDrawing }) {
  return drawing.shapes.map(([fill, path]) => <Path key={fill + path} fill={fill} d={path} />);
}
