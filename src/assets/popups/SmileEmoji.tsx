/*
 * Puts an open, laughing mouth on the shared emoji face.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Emoji, EmojiEyes } from './Emoji';

/** Sending succeeded. */
export function SmileEmoji(props: SvgProps) {
  // The mouth is one closed white shape, flat on top.
  return (
    <Emoji {...props}>
      <EmojiEyes />
      <Path d="M8 16.6H21C20.6 20.8 17.8 22.6 14.5 22.6S8.4 20.8 8 16.6Z" fill={color.white} />
    </Emoji>
  );
}
