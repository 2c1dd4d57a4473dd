/*
 * Sets a couple and a child before a shield with a white cross, painting from back to front.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';
import { Head } from '../../shapes/Head';
import { Scene } from './Scene';

/** A family before a shield. */
export function HealthPicture(props: SvgProps) {
  // The darker half repeats the shield's right outline from the middle at 160, so both paths must
  // change together. The child comes last to stand in front of the parents, with a face of 40 x
  // 0.74 = 29.6 units.
  return (
    <Scene ground={color.lightGreen} {...props}>
      <Path
        d="M160 10C188 30 216 36 244 36V104C244 156 206 188 160 206C114 188 76 156 76 104V36C104 36 132 30 160 10Z"
        fill={color.darkPastelGreen}
      />
      <Path
        d="M160 10C188 30 216 36 244 36V104C244 156 206 188 160 206Z"
        fill={color.forestGreen}
      />
      <Path d="M160 34V66M144 50H176" stroke={color.white} strokeWidth={12} strokeLinecap="round" />
      <Path d="M54 220C54 172 72 148 108 148S162 172 162 220Z" fill={color.danube} />
      <Path d="M158 220C158 176 176 156 212 156S266 176 266 220Z" fill={color.buttercup} />
      <Head x={108} y={111} hair="short" beard />
      <Head x={212} y={114} hair="scarf" scarf={color.kashmirBlue} />
      <Path d="M122 226C122 198 136 188 160 188S198 198 198 226Z" fill={color.carnation} />
      <Head x={160} y={160} size={0.74} hair="long" tone="brown" />
    </Scene>
  );
}
