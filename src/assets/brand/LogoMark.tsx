import Svg, { type SvgProps } from 'react-native-svg';
import { MarkShapes } from './MarkShapes';

/** The mark without the name. With `color` it is drawn in that one colour. */
export function LogoMark({ color, ...props }: SvgProps & { color?: string }) {
  return (
    <Svg width={40} height={40} viewBox="0 0 100 100" {...props}>
      <MarkShapes color={color} />
    </Svg>
  );
}
