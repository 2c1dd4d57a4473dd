/*
 * Shows the FAQ as three exchangeable views under one search field, with an answer laid over them.
 * useFaq holds the state and the actions; the components here only choose what to draw from it.
 * Content starts the loading once when it mounts, Questions picks the themes, one theme's
 * questions or the search results, and Answer covers them while questionDetails is set. The list
 * stays mounted below the answer, so its scroll position survives.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type HostInstance, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { focusTitle, keepFocus } from '../../../platform/focus';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { ErrorApiModal } from '../../../ui/errors/ErrorApiModal';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { LHHeader } from '../../../ui/headers/LHHeader';
import { Covered } from '../../../ui/layer/Covered';
import { Settling } from '../../../ui/layer/Settling';
import { useTitleFocus } from '../../../ui/layer/useTitleFocus';
import { FormBody } from '../../../ui/pages/FormBody';
import { loadHtml } from '../kit/html/HtmlText';
import { type FaqScreenProps, useFaq } from './useFaq';
import { CategoriesList } from './views/CategoriesList';
import { FaqQuestionDetails } from './views/FaqQuestionDetails';
import { FaqSearchBar } from './views/FaqSearchBar';
import { HorizontalCategoriesList } from './views/HorizontalCategoriesList';
import { ImportantToKnow } from './views/ImportantToKnow';
import { Or } from './views/Or';
import { QuestionsList } from './views/QuestionsList';
import { StickyFaqHeader } from './views/StickyFaqHeader';

/**
 * Taken from the hook itself, so a field added to what useFaq returns reaches every part below
 * without a second declaration.
 */
type Faq = ReturnType<typeof useFaq>;

/** Answers what members and visitors often ask, also without a network. */
export function FaqScreen(props: FaqScreenProps) {
  // Outside the gate: its back button works during a maintenance, too.
  const faq = useFaq(props);
  return (
    <ModuleGate module={maintenanceModuleNames.faq} componentId={props.componentId}>
      <Content faq={faq} />
    </ModuleGate>
  );
}

function Content({ faq }: { faq: Faq }) {
  const { questionDetails, errorApiResponse } = faq;
  // Lets the effect below run only on mount and still call the open of the latest render, without
  // naming it as a dependency.
  const open = useEffectEvent(faq.open);
  useEffect(() => {
    open();
    // The first answer shows at once then, even if the connection is lost by that time.
    void loadHtml();
  }, []);
  const isCovered = questionDetails !== null;
  // A layout effect runs before the passive effect in which Answer moves the focus to its title.
  // So keepFocus is called while the focus has not yet been moved there. What it returns is
  // React's cleanup for when the answer closes.
  useLayoutEffect(() => (isCovered ? keepFocus() : undefined), [isCovered]);

  return (
    <View style={styles.screen}>
      {/* It stays as it is under an answer: the reader comes back to where he was. */}
      <Covered isCovered={isCovered} style={styles.screen}>
        <View>
          <StickyFaqHeader popToPreviousPage={faq.back} />
          {/* Its arrow leads from a theme to all themes, and from there out of the screen. */}
          <Settling key={faq.selectedCategory?.id} />
        </View>
        <LoadingIndicator isLoading={faq.isLoading}>
          <Questions faq={faq} />
        </LoadingIndicator>
      </Covered>
      {questionDetails && <Answer faq={faq} />}
      {faq.survey}
      <ErrorApiModal
        errorApiResponse={errorApiResponse}
        show={errorApiResponse.showAlert}
        callback={faq.closeError}
      />
    </View>
  );
}

/** The search field stays while the lists below it change: typing goes on. */
function Questions({ faq }: { faq: Faq }) {
  const { faqCategories, faqSearchingValue, selectedCategory, getQuestionByCategories } = faq;
  // A chosen theme wins over a search. Null and an emptied field both lead back to the themes.
  const view = selectedCategory ? 'category' : faqSearchingValue ? 'results' : 'categories';
  // Finer than the view: going from theme 3 to theme 4 keeps the view at 'category' but changes
  // the place from 3 to 4, so the page scrolls to its top again. Further letters in a search leave
  // it at 'results', and the scroll position is not touched.
  const place = selectedCategory?.id ?? view;
  const scroller = useRef<ScrollViewInstance>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each list begins at its top
  useEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [place]);
  const titleRef = useTitleFocus(view);

  // Only the list of a theme is handed the title's ref. The results get none, since they change
  // while the reader is still typing in the field.
  const questions = (ref?: typeof titleRef) => (
    <QuestionsList
      titleRef={ref}
      faqQuestions={faq.faqQuestions}
      questionsLength={faq.questionsLength}
      page={faq.page}
      faqSearchingValue={faqSearchingValue}
      getQuestionDetails={faq.getQuestionDetails}
      nextPage={faq.nextPage}
    />
  );
  const themes = { faqCategories, getQuestionByCategories };

  return (
    <FormBody scroller={scroller} style={styles.page}>
      <FaqSearchBar
        faqSearchingValue={faqSearchingValue}
        onChangeSearchbarValue={faq.onChangeSearchbarValue}
      />
      <View style={styles.lists}>
        {view === 'categories' && (
          <>
            <Or />
            <CategoriesList {...themes} />
            <ImportantToKnow />
          </>
        )}
        {view === 'category' && (
          <>
            <HorizontalCategoriesList {...themes} selectedCategoryId={selectedCategory?.id} />
            {questions(titleRef)}
          </>
        )}
        {view === 'results' && (
          <>
            {questions()}
            <HorizontalCategoriesList {...themes} />
          </>
        )}
        <Settling key={place} />
      </View>
    </FormBody>
  );
}

/**
 * Mounted afresh for each answer, since the list below it is covered until this one closes. That
 * is why focusing the title once, on mount, is enough.
 */
function Answer({ faq }: { faq: Faq }) {
  // At most one of the two names the header: choosing a theme sets the search to null, and typing
  // sets the theme to null.
  const { faqSearchingValue, selectedCategory, questionDetails } = faq;
  const title = useRef<HostInstance>(null);
  useEffect(() => (title.current ? focusTitle(title.current) : undefined), []);
  return (
    <View style={styles.answer}>
      <LHHeader
        title={faqSearchingValue || selectedCategory?.name}
        titleRef={title}
        leftIcons={<BackArrow size={22} onPress={faq.back} />}
      />
      {questionDetails && <FaqQuestionDetails questionDetails={questionDetails} />}
      <Settling />
    </View>
  );
}

/**
 * The answer fills the whole screen and needs its own background, because the list is still drawn
 * underneath.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  page: { gap: scale(20), paddingTop: scale(20) },
  lists: { gap: scale(20) },
  answer: { ...StyleSheet.absoluteFill, backgroundColor: color.white },
});
