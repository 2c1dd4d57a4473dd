/*
 * Draws a play button and two video cards on a strip 390 units wide. Each group gets its place
 * through `at`, which mirrors it for right-to-left languages, while the contents keep their own
 * coordinates and are not flipped.
 */
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { isRTL } from '../../core/i18n/i18n';
import { color } from '../../core/theme/color';
import { Head } from '../shapes/Head';

/** The entry to the video library in the logged-out side menu. */
export function VideoLibraryBanner(props: SvgProps) {
  /** Where something stands: in Arabic all changes sides, but no film plays backwards. */
  const at = (x: number, width = 0) => (isRTL() ? 390 - x - width : x);
  // Mirroring needs the width, because a group is placed by its left edge: the card at 160 moves
  // to 390 - 160 - 96 = 134. The play button is drawn around its middle, so it has no width to
  // subtract and goes from 64 to 326. Slicing fills the whole box and crops any excess.
  return (
    <Svg
      aria-hidden
      width={293}
      height={75}
      viewBox="0 0 390 100"
      preserveAspectRatio="xMidYMid slice"
      {...props}
    >
      <Rect width={390} height={100} rx={14} fill={color.forestGreen} />
      <G transform={`translate(${at(64)} 50)`}>
        <Circle r={72} fill={color.white10Opacity} />
        <Circle r={50} fill={color.white10Opacity} />
        <Circle r={30} fill={color.white} />
        <Path
          d="M-7 -11L12 0L-7 11Z"
          fill={color.forestGreen}
          stroke={color.forestGreen}
          strokeWidth={5}
          strokeLinejoin="round"
        />
      </G>
      <G transform={`translate(${at(160, 96)} 16)`}>
        <Rect width={96} height={68} rx={9} fill={color.onahau} />
        <Path d="M18 68C18 52 30 46 48 46S78 52 78 68Z" fill={color.danube} />
        <Head x={48} y={28} size={0.5} hair="short" />
      </G>
      <G transform={`translate(${at(272, 96)} 16)`}>
        <Rect width={96} height={68} rx={9} fill={color.cookie} />
        <Path d="M18 68C18 52 30 46 48 46S78 52 78 68Z" fill={color.buttercup} />
        <Head x={48} y={28} size={0.5} hair="scarf" scarf={color.kashmirBlue} />
      </G>
    </Svg>
  );
}
