/*
 * Draws the dial by turning one segment around the centre, then adds the hands as one filled
 * shape.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

/**
 * Angles in degrees, from 0 to 330. The segment spans about 20 of each 30, which leaves the gaps.
 */
const segments = Array.from({ length: 12 }, (_, hour) => hour * 30);

/** A clock with a dial of twelve short segments: past requests. */
export function ClockHistoryIcon({ color, ...props }: SvgProps) {
  return (
    <Svg aria-hidden width={20} height={20} viewBox="0 0 20 20" {...props}>
      {segments.map((turn) => (
        <Path
          key={turn}
          d="M8.4 0.9A9.25 9.25 0 0 1 11.6 0.9L11.3 2.7A7.4 7.4 0 0 0 8.7 2.7Z"
          fill={color}
          transform={`rotate(${turn} 10 10)`}
        />
      ))}
      <Path
        d="M9.1 5.4A0.9 0.9 0 0 1 10.9 5.4V9.5L13.6 11.6A0.9 0.9 0 0 1 12.5 13L9.1 10.4Z"
        fill={color}
      />
    </Svg>
  );
}
