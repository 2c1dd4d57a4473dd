/*
 * Paints faint discs and leaves high up and three green hills at the foot, all as children of
 * Cover, which lays the ground and mirrors them for right-to-left languages.
 */
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Cover } from './Cover';
import { Leaves } from './Leaves';

/** The ground of the login screen: an evening that white text can be read on everywhere. */
export function BgLogin(props: SvgProps) {
  // YMax keeps the hills in view and crops the top. The hills overlap, so their opacities add up:
  // at the foot 0.7 × 0.6 × 0.5 leaves 21% of the blue.
  return (
    <Cover
      size={[375, 812]}
      ground={color.catalinaBlue}
      preserveAspectRatio="xMidYMax slice"
      {...props}
    >
      <Circle cx={320} cy={60} r={230} fill={color.white} opacity={0.04} />
      <Circle cx={320} cy={60} r={130} fill={color.white} opacity={0.05} />
      <Leaves x={-110} y={210} size={300} turn={28} fill={color.white} opacity={0.04} />
      <Path
        d="M0 520C80 470 160 486 236 530S340 560 375 520V812H0Z"
        fill={color.elfGreen}
        opacity={0.3}
      />
      <Path
        d="M0 640C60 590 140 580 214 622S330 660 375 610V812H0Z"
        fill={color.elfGreen}
        opacity={0.4}
      />
      <Path
        d="M0 736C86 690 160 700 236 728S344 738 375 712V812H0Z"
        fill={color.elfGreen}
        opacity={0.5}
      />
    </Cover>
  );
}
