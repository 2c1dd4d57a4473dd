/*
 * Seats a bearded man with grey hair behind a table, next to a jar from which a plant rises. The
 * table is painted over his body, and the jar over the plant's stem.
 */
import { Circle, Ellipse, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../../core/theme/color';
import { Head } from '../../shapes/Head';
import { Scene } from './Scene';

/** An elderly man beside a jar of coins that a plant grows from. */
export function SavingsPicture(props: SvgProps) {
  // The stem ends at 116, where the jar and its lid hide it. The filling is inset 6 units from the
  // jar, and the two ellipses on it together span its full width, 182 to 262. The coins are keyed
  // by x, so two of them may not share one.
  return (
    <Scene ground={color.cookie} {...props}>
      <Circle cx={170} cy={104} r={92} fill={color.peach} />
      <Path d="M44 226C44 168 64 142 106 142S168 168 168 226Z" fill={color.forestGreen} />
      <Path d="M94 142H118L106 162Z" fill={color.white} />
      <Head x={106} y={101} size={1.1} hair="short" tone="grey" beard />
      <Rect x={-65} y={196} width={450} height={24} fill={color.rajah} />
      <Path d="M222 116C222 92 220 78 222 56" stroke={color.forestGreen} strokeWidth={6} />
      <Path d="M222 84C204 84 190 72 188 54C208 52 222 64 222 84Z" fill={color.darkPastelGreen} />
      <Path d="M222 66C222 44 236 30 258 30C258 52 244 66 222 66Z" fill={color.forestGreen} />
      <Rect x={176} y={104} width={92} height={96} rx={18} fill={color.white} />
      <Path d="M182 140H262V182A12 12 0 0 1 250 194H194A12 12 0 0 1 182 182Z" fill={color.mango} />
      <Ellipse cx={204} cy={140} rx={22} ry={7} fill={color.buttercup} />
      <Ellipse cx={242} cy={142} rx={20} ry={7} fill={color.buttercup} />
      <Rect x={170} y={96} width={104} height={14} rx={7} fill={color.danube} />
      {[
        [203, 174],
        [240, 177],
        [224, 156],
      ].map(([x, y]) => (
        <Circle
          key={x}
          cx={x}
          cy={y}
          r={9}
          fill={color.peach}
          stroke={color.buttercup}
          strokeWidth={5}
        />
      ))}
    </Scene>
  );
}
