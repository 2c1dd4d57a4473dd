import { type ReactNode, useEffect, useRef } from 'react';
import { type HostInstance, ScrollView, StatusBar, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { text } from '../../core/theme/texts';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { focusTitle } from '../../platform/focus';
import { BackgroundImage } from '../basics/BackgroundImage';
import { Corner } from './Corner';
import { margin } from './margin';

type Props = {
  /** Stands over the title, on green. */
  drawing: ReactNode;
  title: string;
  titleTestID?: string;
  /** What the member is to know now, in the styles of `successTexts`. */
  children: ReactNode;
  /** The only way on: it stays at the bottom. */
  button: ReactNode;
};

/** Takes the place of a screen whose request has been accepted. */
export function SuccessPage(props: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const title = useRef<HostInstance>(null);
  useEffect(() => (title.current ? focusTitle(title.current) : undefined), []);
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <BackgroundImage />
      <ScrollView
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        bounces={false}
      >
        <View style={[styles.head, { paddingTop: top + verticalScale(50) }]}>
          {props.drawing}
          <Text ref={title} role="heading" style={styles.title} testID={props.titleTestID}>
            {props.title}
          </Text>
          <Corner />
        </View>
        <View style={styles.texts}>{props.children}</View>
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + scale(20) }]}>{props.button}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: { flexGrow: 1 },
  head: {
    gap: scale(16),
    paddingHorizontal: margin,
    paddingBottom: scale(36),
    backgroundColor: color.forestGreen,
  },
  title: { ...font.extraBold, fontSize: scale(30), color: color.white },
  texts: {
    gap: scale(14),
    paddingTop: scale(36),
    paddingHorizontal: margin,
    paddingBottom: scale(16),
  },
  foot: { paddingTop: scale(16), paddingHorizontal: margin },
});

/** The paragraphs of such a page: the first one says most. */
export const successTexts = StyleSheet.create({
  statement: {
    ...text.pageTitle,
    lineHeight: scale(27),
  },
  text: {
    ...text.label,
    lineHeight: scale(21),
  },
});
