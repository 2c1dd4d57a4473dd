import Svg, { G, Path, type SvgProps } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';
import { nameShapes } from './logoShapes';
import { MarkShapes } from './MarkShapes';

/** The app's logo. With `color` it is drawn in that one colour: white on dark grounds. */
export function LogoIcon({ color, ...props }: SvgProps & { color?: string }) {
  return (
    <Svg aria-hidden width={140} height={55} viewBox="0 0 1190 460" {...props}>
      <G transform="translate(-36 -23) scale(5.05)">
        <MarkShapes color={color} />
      </G>
      <Path d={nameShapes.lumo} fill={color ?? palette.catalinaBlue} />
      <Path d={nameShapes.zazuz} fill={color ?? palette.forestGreen} />
    </Svg>
  );
}
