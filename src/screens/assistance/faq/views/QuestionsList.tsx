/*
 * Lists the questions found, page by page, with their number as a heading, and offers the rest
 * through a row at the end. The pages come ready made from FaqHelper; useFaq decides how many of
 * them are open, and this list only joins them. Tapping a question hands it back to be opened,
 * tapping the last row asks for one more page. An empty list shows a message instead of heading
 * and rows.
 */
import type { Ref } from 'react';
import { type HostInstance, StyleSheet, Text, View } from 'react-native';
import { isRTL } from '../../../../core/i18n/i18n';
import { translate } from '../../../../core/i18n/translate';
import { faqQuestionsLength } from '../../../../core/tables/faq';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { NoResult } from '../../../../ui/basics/NoResult';
import { sliceName } from '../../../../ui/basics/shortNames';
import { useAnnouncement } from '../../../../ui/basics/useAnnouncement';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';
import { Settling } from '../../../../ui/layer/Settling';
import { keepMarks } from '../../../../ui/styledText/runs';
import type { FaqQuestion, FaqQuestionPage } from '../FaqHelper';
import { BetweenLines } from './BetweenLines';
import { listTitle } from './listTitle';
import { markedWords } from './markedWords';

type Props = {
  /** Of a title that the reader is led to. */
  titleRef?: Ref<HostInstance>;
  /** The whole list, and how many questions it holds. */
  faqQuestions: FaqQuestionPage[];
  /**
   * Counts all pages and not just the rows on screen, since the heading and the number of
   * questions left are both built on it.
   */
  questionsLength: number;
  /** How many of its pages are shown. */
  page: number;
  /** What was looked for stands out. */
  faqSearchingValue: string | null;
  getQuestionDetails: (question: FaqQuestion) => void;
  nextPage: () => void;
};

/** The questions of a theme or of a search, ten more at a time. */
export function QuestionsList({ faqQuestions, questionsLength, page, ...props }: Props) {
  const isEmpty = faqQuestions.length === 0;
  // Worked out before the early return below, because the announcement is a hook and has to run in
  // every render, also for an empty list.
  const title = isEmpty ? '' : translate('app_faq_page_question_results', questionsLength);
  useAnnouncement(title, Boolean(props.titleRef));
  if (isEmpty) {
    return <NoResult text={translate('app_faq_page_no_results_found')} />;
  }
  // Pages add up and do not replace each other. Of 23 questions in pages of 10, page 2 shows the
  // first 20 and the last row counts 23 - 2 × 10 = 3 more; on page 3 that row is gone.
  const shown = faqQuestions.slice(0, page).flatMap(({ list }) => list);
  return (
    <View>
      <Text ref={props.titleRef} role="heading" aria-live="polite" style={listTitle}>
        {title}
      </Text>
      {shown.map((question, position) => (
        <QuestionRow
          // A question stands here once for each of its themes.
          // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows at its end
          key={`${position} ${question.id}`}
          question={question.question}
          faqSearchingValue={props.faqSearchingValue}
          onPress={() => props.getQuestionDetails(question)}
        />
      ))}
      {page !== faqQuestions.length && (
        <More
          count={questionsLength - page * faqQuestionsLength.paginationLength}
          onPress={props.nextPage}
        />
      )}
      <Settling key={page} />
    </View>
  );
}

type RowProps = { question: string; faqSearchingValue: string | null; onPress: () => void };

/**
 * The question passes through sliceName before it is split into words, so only words in the
 * shortened text can be marked. Each word is a text of its own inside one parent, which lets them
 * wrap as a single sentence, and the space after each word keeps them apart. The arrow turns round
 * for languages read from right to left.
 */
const QuestionRow = ({ question, faqSearchingValue, onPress }: RowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text style={styles.question}>
      {markedWords(keepMarks(sliceName(question, 65)), faqSearchingValue).map(
        ({ word, isMarked }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: words have no other identity
          <Text key={position} style={isMarked && font.bold}>
            {`${word} `}
          </Text>
        ),
      )}
    </Text>
    <Icon
      name={isRTL() ? 'chevron-left' : 'chevron-right'}
      size={scale(22)}
      color={color.greyishBrown}
    />
  </Touchable>
);

/**
 * The count is of all questions still hidden, which can be more than the next tap brings.
 */
const More = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.more}>
    <BetweenLines text={translate('app_faq_nex_page', count)} style={styles.moreText} />
    <Icon name="chevron-down" size={scale(22)} color={color.forestGreen} />
  </Touchable>
);

/**
 * The question takes all the width that is left, which holds the arrows in one column at the edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    minHeight: scale(52),
    paddingVertical: scale(12),
    borderBottomWidth: 1,
    borderColor: color.gallery,
  },
  question: {
    flex: 1,
    ...font.regular,
    fontSize: scale(15),
    lineHeight: scale(21),
    color: color.mineShaft,
  },
  more: { alignItems: 'center', paddingVertical: scale(14) },
  moreText: { ...font.semiBold, fontSize: scale(14), color: color.forestGreen },
});
