/*
 * Draws a twelve-cornered badge from three turned squares, with a green disc and a white tick over
 * it.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/**
 * A square looks the same after 90 degrees, so three turns are enough. With radius 9 the turned
 * corners reach about 27.4 from the centre, just inside the 27.5 available.
 */
const corners = [0, 30, 60];

/** A badge with a tick: it worked, thank you. */
export function SuccessIcon(props: SvgProps) {
  return (
    <Svg aria-hidden width={55} height={55} viewBox="0 0 55 55" {...props}>
      {corners.map((turn) => (
        <Rect
          key={turn}
          x={5.5}
          y={5.5}
          width={44}
          height={44}
          rx={9}
          fill={color.peppermint}
          transform={`rotate(${turn} 27.5 27.5)`}
        />
      ))}
      <Circle cx={27.5} cy={27.5} r={19.5} fill={color.forestGreen} />
      <Path
        d="M18.6 28L25 34.4L36.8 21.6"
        fill="none"
        stroke={color.white}
        strokeWidth={4.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
