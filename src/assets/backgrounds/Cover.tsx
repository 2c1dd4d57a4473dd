import Svg, { G, Rect, type SvgProps } from 'react-native-svg';
import { isRTL } from '../../core/i18n/i18n';

type Props = SvgProps & { size: readonly [width: number, height: number]; ground: string };

/**
 * A picture that covers its place, whatever that measures: what overflows is cropped. Like all that
 * stands before it, it is mirrored in Arabic.
 */
export function Cover({ size: [width, height], ground, children, ...props }: Props) {
  return (
    <Svg
      aria-hidden
      width={width}
      height={height}
      viewBox={`0 0 ${width} ${height}`}
      preserveAspectRatio="xMidYMid slice"
      {...props}
    >
      <Rect width={width} height={height} fill={ground} />
      <G transform={isRTL() ? `translate(${width} 0) scale(-1 1)` : undefined}>{children}</G>
    </Svg>
  );
}
