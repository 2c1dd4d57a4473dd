/*
 * Supplies the parts of a face: a round base that paints its children on top, plus eyes and lines
 * that share one dark colour.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

const ink = '#5A4650';

/** A round face without its expression, on a square of 29. */
export function Emoji({ children, ...props }: SvgProps) {
  // Both circles touch at the top, so the smaller one leaves an orange shadow below. Children use
  // the same 29 by 29 coordinates.
  return (
    <Svg aria-hidden width={29} height={29} viewBox="0 0 29 29" {...props}>
      <Circle cx={14.5} cy={14.5} r={14} fill={color.buttercup} />
      <Circle cx={14.5} cy={13.3} r={12.8} fill={color.mango} />
      {children}
    </Svg>
  );
}

export function EmojiEyes() {
  return (
    <>
      <Circle cx={9.7} cy={12} r={1.9} fill={ink} />
      <Circle cx={19.3} cy={12} r={1.9} fill={ink} />
    </>
  );
}

/** A line of the face. */
export function EmojiLine({ d }: { d: string }) {
  return (
    <Path
      d={d}
      fill="none"
      stroke={ink}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  );
}
