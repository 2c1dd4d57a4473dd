/*
 * Puts crosses for eyes and a flat mouth on the shared face, as one path.
 */
import type { SvgProps } from 'react-native-svg';
import { Emoji, EmojiLine } from './Emoji';

/** A file could not be handled. */
export function ErrorEmoji(props: SvgProps) {
  return (
    <Emoji {...props}>
      <EmojiLine d="M7.8 9.6L11.6 13.4M11.6 9.6L7.8 13.4M17.4 9.6L21.2 13.4M21.2 9.6L17.4 13.4M10 20H19" />
    </Emoji>
  );
}
