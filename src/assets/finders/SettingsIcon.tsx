/*
 * Draws a white gear on a grey rounded square, building the teeth from one bar that is turned four
 * times.
 */
import Svg, { Circle, G, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** The phone's settings. */
export function SettingsIcon(props: SvgProps) {
  // The group moves the origin to the centre, so rotate needs no pivot. Each bar runs from -17 to
  // 17 and gives two opposite teeth, eight in all.
  return (
    <Svg aria-hidden width={50} height={50} viewBox="0 0 50 50" {...props}>
      <Rect width={50} height={50} rx={12} fill={color.silverChalice} />
      <G transform="translate(25 25)">
        {[0, 45, 90, 135].map((turn) => (
          <Rect
            key={turn}
            x={-3.5}
            y={-17}
            width={7}
            height={34}
            rx={2}
            fill={color.white}
            transform={`rotate(${turn})`}
          />
        ))}
        <Circle r={12.5} fill={color.white} />
        <Circle r={5.5} fill={color.silverChalice} />
      </G>
    </Svg>
  );
}
