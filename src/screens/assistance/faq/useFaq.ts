import { useReducer } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { storedMember } from '../../../core/session/memberRecord';
import { satisfaction } from '../../../core/tables/satisfaction';
import { useSurvey } from '../../../shared/survey/useSurvey';
import { type FaqCategory, FaqHelper, type FaqQuestion, type FaqQuestionPage } from './FaqHelper';
import { faqLocalDatabase } from './faqLocalDatabase';

export type FaqScreenProps = ScreenProps<'FaqScreen'>;

type FaqState = {
  faqCategories: FaqCategory[];
  /** Null while nothing is looked for, empty once the field has been emptied. */
  faqSearchingValue: string | null;
  /** The one whose questions are shown. */
  selectedCategory: FaqCategory | null;
  /** The list of a category or of a search, and how many questions it holds. */
  faqQuestions: FaqQuestionPage[];
  questionsLength: number;
  /** How many of its pages are shown. */
  page: number;
  /** The one whose answer lies over the list. */
  questionDetails: FaqQuestion | null;
};

const initialState: FaqState = {
  faqCategories: [],
  faqSearchingValue: null,
  selectedCategory: null,
  faqQuestions: [],
  questionsLength: 0,
  page: 1,
  questionDetails: null,
};

/** The FAQ of one reader: its themes, the questions of a theme or of a search, an answer. */
export function useFaq({ componentId, data: mode }: FaqScreenProps) {
  const [state, change] = useReducer(
    (before: FaqState, changes: Partial<FaqState>) => ({ ...before, ...changes }),
    initialState,
  );
  const { load, pending, errorApiResponse, hideError } = useRequests();
  const { offer, survey } = useSurvey(satisfaction.faq);
  const helper = FaqHelper.getInstance();
  const { faqCategories, faqSearchingValue, selectedCategory, questionDetails } = state;

  const showCategories = () => change({ faqCategories: helper.getCategories() });

  function fetchContent() {
    load('content', fetchFaq, showCategories, (_, alert) => {
      if (!helper.getFaqData()) alert();
    });
  }

  const showList = (faqQuestions: FaqQuestionPage[], changes: Partial<FaqState>) =>
    change({ faqQuestions, questionsLength: helper.questionsLength, page: 1, ...changes });

  function back() {
    if (questionDetails) {
      fireTag(AnalyticsTags.faqGoBackToResponse);
      return change({ questionDetails: null });
    }
    if (selectedCategory) return change({ selectedCategory: null });
    fireTag(AnalyticsTags.faqGoBackToHome);
    pop(componentId);
  }
  useBackButton(back);

  return {
    ...state,
    isLoading: pending.has('content') && faqCategories.length === 0,
    errorApiResponse,
    survey,
    back,

    /** What the phone keeps shows at once, what the content server has as soon as it comes. */
    open() {
      load('local copy', readLocalCopy, () => {
        showCategories();
        fetchContent();
      });
    },

    getQuestionByCategories(category: FaqCategory) {
      fireTag(`${AnalyticsTags.faqCategory}_${category.id}`);
      showList(helper.getQuestionsByCategory(category.id, mode), {
        selectedCategory: category,
        faqSearchingValue: null,
      });
    },

    onChangeSearchbarValue(text: string) {
      fireTag(AnalyticsTags.faqSearch);
      const changes = { faqSearchingValue: text, selectedCategory: null };
      if (text === '') change(changes);
      else showList(helper.searchQuestions(text, mode), changes);
    },

    nextPage() {
      fireTag(AnalyticsTags.faqSeeMore);
      change({ page: Math.min(state.page + 1, state.faqQuestions.length) });
    },

    getQuestionDetails(question: FaqQuestion) {
      const isFound = faqSearchingValue !== null;
      const event = isFound ? AnalyticsTags.faqSearchQuestion : AnalyticsTags.faqCategoryQuestion;
      fireTag(`${event}_${question.id}`);
      change({ questionDetails: question });
      offer();
    },

    /** Without any question there is nothing to do here. */
    closeError() {
      hideError();
      pop(componentId);
    },
  };
}

async function readLocalCopy(): Promise<void> {
  const helper = FaqHelper.getInstance();
  const member = await storedMember();
  if (member?.adherent) helper.setContractType(member.adherent.contractType);
  const copy = await faqLocalDatabase.getRecords();
  if (copy) helper.setFaqData(copy);
}

/** Serves the next opening even when nobody has waited for the answer. */
async function fetchFaq(): Promise<void> {
  const { data } = await fetchData.getFaq();
  faqLocalDatabase.createOrUpdate(data).catch(() => undefined);
  FaqHelper.getInstance().setFaqData(data);
}
