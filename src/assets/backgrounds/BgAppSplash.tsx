import { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Cover } from './Cover';

/** The ground of the first screen: white behind the logo, dark enough at its foot for white text. */
export function BgAppSplash(props: SvgProps) {
  return (
    <Cover size={[375, 812]} ground={color.white} preserveAspectRatio="xMidYMax slice" {...props}>
      {/* Low enough for the logo on a short window. */}
      <Circle cx={262} cy={630} r={98} fill={color.cookie} opacity={0.7} />
      <Circle cx={262} cy={630} r={58} fill={color.peach} />
      <Path d="M0 596C62 560 128 566 196 606S322 640 375 588V812H0Z" fill={color.peppermint} />
      <Path d="M0 668C46 610 124 600 190 642S318 684 375 642V812H0Z" fill={color.deYork} />
      <Path d="M0 690C88 700 128 640 216 664S330 726 375 694V812H0Z" fill={color.darkPastelGreen} />
      <Path d="M0 742C70 696 152 706 224 738S340 748 375 724V812H0Z" fill={color.elfGreen} />
    </Cover>
  );
}
