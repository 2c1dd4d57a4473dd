/*
 * Draws a framed landscape with a sun, all in the one colour that the caller must give.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/**
 * Required, as there is no default: fileIconGenerator passes one colour for jpg and another for
 * png.
 */
type Props = SvgProps & { color: string };

/** A file that holds a picture. */
export const PictureIcon = ({ color, ...props }: Props) => (
  <Svg aria-hidden width={20} height={20} viewBox="0 0 20 20" {...props}>
    <Path
      d="M4.5 2.5H15.5A2 2 0 0 1 17.5 4.5V15.5A2 2 0 0 1 15.5 17.5H4.5A2 2 0 0 1 2.5 15.5V4.5A2 2 0 0 1 4.5 2.5ZM3 14.5L7.3 9.8L11 13.8L13 11.6L17 15.8"
      fill="none"
      stroke={color}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={12.8} cy={7} r={1.6} fill={color} />
  </Svg>
);
