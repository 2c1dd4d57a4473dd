import { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Cover } from './Cover';
import { Leaves } from './Leaves';

/** The ground of most pages: quiet enough for any text to be read on it. */
export function BgApp(props: SvgProps) {
  return (
    <Cover size={[375, 812]} ground={color.white} {...props}>
      <Circle cx={352} cy={20} r={150} fill={color.feta} />
      <Circle cx={372} cy={-6} r={92} fill={color.lightGreen} opacity={0.7} />
      <Leaves x={-64} y={250} size={150} turn={24} fill={color.feta} />
      <Path d="M0 690C70 640 150 650 220 690S330 720 375 680V812H0Z" fill={color.feta} />
      <Path d="M0 768C90 716 190 726 260 756S350 770 375 752V812H0Z" fill={color.lightGreen} />
    </Cover>
  );
}
