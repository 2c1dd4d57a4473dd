import type { Ref } from 'react';
import { type HostInstance, StyleSheet, Text, View } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';

type Props = {
  /** `titleRef` of the journey. */
  ref?: Ref<HostInstance>;
  /** What the request is, in small letters above. */
  line: string;
  /** What this step is for. */
  title: string;
  /** Real capitals, unless told otherwise. */
  letters?: 'capitals' | 'smallCapitals' | 'asWritten';
  testIDs?: { line?: string; title?: string };
};

/** Stands on the green of a step's head. */
export const JourneyTitle = ({ ref, line, title, letters = 'capitals', testIDs }: Props) => (
  <View>
    <Text style={styles.line} testID={testIDs?.line}>
      {line}
    </Text>
    <Text ref={ref} role="heading" style={[styles.title, styles[letters]]} testID={testIDs?.title}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { ...font.regular, fontSize: scale(15), color: color.white },
  title: {
    marginTop: scale(4),
    ...font.extraBold,
    fontSize: scale(24),
    lineHeight: scale(30),
    color: color.white,
  },
  // Of the style alone: a screen reader may spell what is written in capitals.
  capitals: { textTransform: 'uppercase' },
  smallCapitals: { fontVariant: ['small-caps'] },
  asWritten: {},
});
