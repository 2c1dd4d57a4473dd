import type { Ref } from 'react';
import {
  type HostInstance,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { font } from '../../core/theme/fonts';
import { keepMarks, runsOf } from './runs';

type Props = Omit<TextProps, 'children'> & {
  ref?: Ref<HostInstance>;
  /** A dictionary text, a file name or a server's message; may hold inline tags. */
  text: string;
  /** Styles by tag name; b, i and u have one of their own. */
  tagStyles?: Record<string, StyleProp<TextStyle>>;
};

/** Shows a text with inline tags, such as "<b>…</b>". A tag without a style shows as plain text. */
export function StyledText({ text, tagStyles, ...props }: Props) {
  const styles: Props['tagStyles'] = { ...defaultStyles, ...tagStyles };
  return (
    <Text {...props}>
      {runsOf(keepMarks(text)).map(({ text: run, tag }, position) =>
        tag ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: runs have no other identity
          <Text key={position} style={styles[tag]}>
            {run}
          </Text>
        ) : (
          run
        ),
      )}
    </Text>
  );
}

const defaultStyles = StyleSheet.create({
  b: { ...font.bold },
  i: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
});
