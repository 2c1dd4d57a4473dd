/*
 * Draws a sheet with lines of writing and a round mark over its lower right corner, which is a
 * cross or a clock's hands. `color` tints the sheet alone.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';

type Props = SvgProps & {
  /** Done at once; else somebody looks at it first. */
  isAuto?: boolean;
};

/**
 * Centred on 47, 45, the middle of the white disc that parts the mark from the sheet.
 */
const cross = 'M42 40L52 50M52 40L42 50';
/**
 * Two hands that meet at 47, 45.5; the disc serves as the dial.
 */
const clock = 'M47 38.5V45.5L51.5 48.5';

/** A request that is taken back. */
export const CancellationIcon = ({
  isAuto = false,
  color = palette.LightAlto,
  ...props
}: Props) => (
  <Svg aria-hidden width={64} height={64} viewBox="0 0 64 64" fill="none" {...props}>
    <Path d="M14 4H34L48 18V54A6 6 0 0 1 42 60H14A6 6 0 0 1 8 54V10A6 6 0 0 1 14 4Z" fill={color} />
    <Path
      d="M17 22H30M17 32H28M17 42H26"
      stroke={palette.white}
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Circle cx={47} cy={45} r={15} fill={palette.white} />
    <Path
      d={isAuto ? cross : clock}
      stroke={palette.forestGreen}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
