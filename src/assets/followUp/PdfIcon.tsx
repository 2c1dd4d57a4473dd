/*
 * Draws a page outline above the letters of the format, both as strokes, so no font is needed.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';

/**
 * Colour is taken out before the other props reach Svg. The page stops at y 9, which leaves room
 * for the letters from 10.2 down.
 */
type Props = SvgProps & { color?: string };

/** A PDF file in one colour. */
export const PdfIcon = ({ color = palette.carnation, ...props }: Props) => (
  <Svg aria-hidden width={16} height={17} viewBox="0 0 16 17" {...props}>
    <Path
      d="M3 9V2.5A1.5 1.5 0 0 1 4.5 1H9.5L14 5.5V9M9.5 1V5.5H14"
      fill="none"
      stroke={color}
      strokeWidth={1.3}
      strokeLinejoin="round"
    />
    <Path
      d="M1.3 10.2V16M1.3 10.8H2.9A1.4 1.4 0 0 1 2.9 13.6H1.3M6.8 10.8V15.4H7.7A2.3 2.3 0 0 0 7.7 10.8ZM12.2 16V10.8H15M12.2 13.3H14.5"
      fill="none"
      stroke={color}
      strokeWidth={1.3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
