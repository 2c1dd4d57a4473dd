/*
 * Draws a heart and a light streak on it, and picks both colours from one flag.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';

/** One heart of a rating: yellow when it counts, grey when not. */
export function HeartIcon({ filled, ...props }: SvgProps & { filled: boolean }) {
  // The default size is the viewBox times 1.1 in both directions (34 to 37.4, 32 to 35.2), so the
  // heart is not given spare room at the sides.
  return (
    <Svg aria-hidden width={37.4} height={35.2} viewBox="0 0 34 32" {...props}>
      <Path
        d="M17 30.5C14 28 2 20.5 1 11.5C0.3 5.5 4.5 1.5 9 1.5C12.6 1.5 15.4 3.5 17 6.5C18.6 3.5 21.4 1.5 25 1.5C29.5 1.5 33.7 5.5 33 11.5C32 20.5 20 28 17 30.5Z"
        fill={filled ? color.mango : color.alto}
      />
      <Path
        d="M5.6 11.4C5.3 8.2 7.2 6 9.6 5.8"
        fill="none"
        stroke={filled ? color.peach : color.concrete}
        strokeWidth={2.4}
        strokeLinecap="round"
      />
    </Svg>
  );
}
