import Svg, { Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** A sheet that flies off: the request is on its way to the insurer. */
export function SentIcon({ color: tint = color.white, ...props }: SvgProps) {
  return (
    <Svg aria-hidden width={64} height={64} viewBox="0 0 64 64" fill="none" {...props}>
      <Path
        d="M33 56H14a6 6 0 0 1-6-6V14a6 6 0 0 1 6-6h26a6 6 0 0 1 6 6v9M17 20h20M17 30h14M17 40h9"
        stroke={tint}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path d="M60 29L31 41.5l9.5 4.2L45 56z" fill={tint} />
      <Path d="M40.5 45.700L60 29 41.500 50.500z" fill={color.forestGreen} />
    </Svg>
  );
}
