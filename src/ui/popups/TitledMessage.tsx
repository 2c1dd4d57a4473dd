/*
 * Lays out a title, a thin line and a scrolling text as siblings in a fragment, so the card around
 * them arranges them. The title goes through `keepMarks` here; the message gets the same treatment
 * inside `StyledText`, which then splits it at its tags.
 */
import { ScrollView, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { verticalScale } from '../../core/theme/windowDimensions';
import { BorderDivider } from '../basics/BorderDivider';
import { DialogTitle } from '../layer/Dialog';
import { keepMarks } from '../styledText/runs';
import { StyledText } from '../styledText/StyledText';

export type TitledMessageProps = {
  title: string;
  /** May hold inline tags; scrolls when the window is too low for it. */
  message: string;
  /**
   * Concerns the message alone, which also changes from the medium font to the regular one; the
   * title is centred either way.
   */
  isCentred?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  titleTestID?: string;
  messageTestID?: string;
};

/** What a card says: a title, a line, a text. */
export function TitledMessage({
  title,
  message,
  isCentred,
  titleStyle,
  ...ids
}: TitledMessageProps) {
  return (
    <>
      <DialogTitle style={[styles.title, titleStyle]} testID={ids.titleTestID}>
        {keepMarks(title)}
      </DialogTitle>
      <BorderDivider borderBottomWidth={1} borderBottomColor={color.alto} height={1} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.messageArea}>
        <StyledText
          text={message}
          tagStyles={tags}
          style={[styles.message, isCentred && styles.centred]}
          testID={ids.messageTestID}
        />
      </ScrollView>
    </>
  );
}

/**
 * Both names lead to one style, so `<bold>a</bold>` and `<boldText>a</boldText>` look alike. They
 * add to the b, i and u of `StyledText`.
 */
const tags = { bold: font.bold, boldText: font.bold };

/**
 * `flexGrow: 0` keeps the scrolling area from growing beyond a short message.
 */
const styles = StyleSheet.create({
  title: {
    marginTop: verticalScale(14),
    marginBottom: verticalScale(16),
    textAlign: 'center',
    ...font.medium,
    fontSize: verticalScale(16),
    color: color.black,
  },
  scroll: { flexGrow: 0 },
  messageArea: { paddingTop: verticalScale(21), paddingBottom: verticalScale(33) },
  message: {
    ...font.medium,
    fontSize: verticalScale(14),
    lineHeight: verticalScale(20),
    color: color.emperor,
  },
  centred: { ...font.regular, textAlign: 'center' },
});
