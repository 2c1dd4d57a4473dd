import Svg, { Rect, type SvgProps } from 'react-native-svg';

type Props = SvgProps & { size: readonly [width: number, height: number]; ground: string };

/** A picture that covers its place, whatever that measures: what overflows is cropped. */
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
      {children}
    </Svg>
  );
}
