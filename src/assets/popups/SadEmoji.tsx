/*
 * Puts brows, a downturned mouth and a tear on the shared emoji face, passing the props on to it.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Emoji, EmojiEyes, EmojiLine } from './Emoji';

/** Sending failed. */
export function SadEmoji(props: SvgProps) {
  // The mouth's control point lies above its ends, which turns the corners down.
  return (
    <Emoji {...props}>
      <EmojiEyes />
      <EmojiLine d="M6.6 8.4L10 7.2M22.4 8.4L19 7.2M9.8 20.6Q14.5 16 19.2 20.6" />
      <Path
        d="M21.6 14.6C23.2 17 23.8 18 23.8 19A2.2 2.2 0 0 1 19.4 19C19.4 18 20 17 21.6 14.6Z"
        fill={color.blueSky}
      />
    </Emoji>
  );
}
