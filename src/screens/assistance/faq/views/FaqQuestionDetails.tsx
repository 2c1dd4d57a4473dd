/*
 * Shows one question as a title and, below a divider, its HTML answer in a card that scrolls when
 * it is too long for the screen. The HTML is laid out for a fixed width of 80% of the window, so
 * the card's margins and padding have to add up to the rest.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '../../../../core/theme/color';
import { text } from '../../../../core/theme/texts';
import { scale, windowDimensions } from '../../../../core/theme/windowDimensions';
import { Divider } from '../../../../ui/basics/Divider';
import { margin } from '../../../../ui/pages/margin';
import { keepMarks } from '../../../../ui/styledText/runs';
import { HtmlText } from '../../kit/html/HtmlText';
import type { HtmlTextProps } from '../../kit/html/HtmlTextProps';
import type { FaqQuestion } from '../FaqHelper';

/** A question with its answer. */
export function FaqQuestionDetails({ questionDetails }: { questionDetails: FaqQuestion }) {
  // Added to the card's lower margin, so that its end stays above the system's bar.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={[styles.card, { marginBottom: bottom + margin }]}
      contentContainerStyle={styles.content}
    >
      <Text style={styles.question}>{keepMarks(questionDetails.question)}</Text>
      <Divider height={1} color={color.alto} />
      <HtmlText
        html={questionDetails.reponse}
        width={windowDimensions.width * 0.8}
        ignoredStyles={ignoredStyles}
      />
    </ScrollView>
  );
}

/** Answers are set in the app's own letters. */
const ignoredStyles: HtmlTextProps['ignoredStyles'] = ['fontFamily', 'lineHeight'];

/**
 * Without growth, the card of a short answer ends where its text does. Each side takes margin + 1
 * of border + (margin - 1) of padding, which is exactly twice the margin; a thicker border needs
 * less padding.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    margin,
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: scale(13),
    backgroundColor: color.white,
  },
  // Leaves the answer four fifths of the window.
  content: { gap: scale(14), paddingVertical: scale(18), paddingHorizontal: margin - 1 },
  question: {
    ...text.pageTitle,
    lineHeight: scale(26),
  },
});
