import { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Cover } from './Cover';
import { Leaves } from './Leaves';

/** The ground of the heads of side menus and profile, for white text and the white logo. */
export function BgSideMenu(props: SvgProps) {
  return (
    <Cover size={[326, 190]} ground={color.catalinaBlue} {...props}>
      <Circle cx={292} cy={12} r={110} fill={color.white} opacity={0.04} />
      <Circle cx={292} cy={12} r={62} fill={color.white} opacity={0.05} />
      <Leaves x={-44} y={-10} size={150} turn={24} fill={color.white} opacity={0.05} />
      <Path
        d="M0 116C64 84 130 96 196 122S296 132 326 108V190H0Z"
        fill={color.elfGreen}
        opacity={0.5}
      />
      <Path d="M0 160C70 126 140 138 206 158S300 162 326 146V190H0Z" fill={color.elfGreen} />
    </Cover>
  );
}
