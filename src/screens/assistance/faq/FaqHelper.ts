/*
 * Turns the nested FAQ records of the content server into flat questions and categories, and picks
 * and pages those a reader may see. Content goes in through setFaqData and the contract type
 * through setContractType; both are needed before a connected reader gets a list. A category
 * choice or a search gathers questions, filters them by mode, sorts them and cuts them into pages.
 * That last step also sets questionsLength, so a caller reads it right after asking for a list,
 * before the next request overwrites it.
 */
import { mediaUrl } from '../../../core/server/mediaUrl';
import type { ContentNames, FaqContent } from '../../../core/server/records/content';
import { type FaqMode, faqMode, faqQuestionsLength } from '../../../core/tables/faq';

export type FaqCategory = {
  id: number;
  name: string;
  description?: string | null;
  /** Address of its picture. */
  icon?: string;
};

export type FaqQuestion = {
  id: number;
  question: string;
  /** HTML. */
  reponse: string;
  connected: boolean;
  anonymous: boolean;
  order: number;
  faqContractTypes: string[];
};

/** Counted from 1. */
export type FaqQuestionPage = { list: FaqQuestion[]; page: number };

type CategoryEntry = FaqContent['data'][number];
type QuestionEntry = NonNullable<CategoryEntry['attributes']['faq_questions']>['data'][number];

/** Finds in the FAQ what its reader is to see. It keeps the content while the app runs. */
export class FaqHelper {
  private static instance?: FaqHelper;

  private faqData: FaqContent | null = null;
  /** Of the member who is logged in. */
  private contractType: string | null = null;
  /** How many questions the last list held, on all its pages. */
  questionsLength = 0;

  private constructor() {}

  static getInstance(): FaqHelper {
    // One shared instance, so content set by one opening of the screen is still there for the
    // next.
    FaqHelper.instance ??= new FaqHelper();
    return FaqHelper.instance;
  }

  getFaqData(): FaqContent | null {
    return this.faqData;
  }

  setFaqData(faqData: FaqContent): void {
    this.faqData = faqData;
  }

  getContractType(): string | null {
    return this.contractType;
  }

  setContractType(contractType: string): void {
    this.contractType = contractType;
  }

  getCategories(): FaqCategory[] {
    return this.entries().map(({ id, attributes }) => ({
      id,
      name: attributes.name,
      description: attributes.description,
      icon: mediaUrl(attributes.icon),
    }));
  }

  getQuestionsByCategory(categoryId: number, mode: FaqMode | undefined): FaqQuestionPage[] {
    // An id that is not in the content leaves no category, and so a list without pages.
    const category = this.entries().filter(({ id }) => id === categoryId);
    return this.pagesOf(category.flatMap(questionsOf), mode);
  }

  /** Looks for the text as it is, accents and blanks included, in the questions and their answers. */
  searchQuestions(text: string, mode: FaqMode | undefined): FaqQuestionPage[] {
    const wanted = text.toLowerCase();
    const found = this.getAllQuestions().filter(
      ({ question, reponse }) =>
        question.toLowerCase().includes(wanted) || reponse.toLowerCase().includes(wanted),
    );
    return this.pagesOf(found, mode);
  }

  /**
   * A question filed under two categories comes out twice, as nothing here removes duplicates.
   */
  getAllQuestions(): FaqQuestion[] {
    return this.entries().flatMap(questionsOf);
  }

  private entries(): CategoryEntry[] {
    // Before any content has been set, categories and questions are simply empty.
    return this.faqData?.data ?? [];
  }

  private pagesOf(questions: FaqQuestion[], mode: FaqMode | undefined): FaqQuestionPage[] {
    const shown = this.getQuestionsByMode(questions, mode);
    return this.splitArrayIntoChunksOfLen(shown, faqQuestionsLength.paginationLength);
  }

  /** Those that are meant for the reader, in the publisher's order. */
  getQuestionsByMode(questions: FaqQuestion[], mode: FaqMode | undefined): FaqQuestion[] {
    // The filter makes a new array, so the sort leaves the caller's list alone. Questions without
    // an order count as 0, and equal ones keep the order of the content.
    return questions
      .filter((question) => this.isMeantFor(mode, question))
      .sort((one, other) => one.order - other.order);
  }

  private isMeantFor(mode: FaqMode | undefined, question: FaqQuestion): boolean {
    // Anonymous readers are judged by the question's flag alone. Connected ones also need a
    // contract type that the question lists; with no mode, or no contract type yet, nothing is
    // shown.
    if (mode === faqMode.anonymous) return question.anonymous;
    const { contractType } = this;
    if (mode !== faqMode.connected || contractType === null) return false;
    return question.connected && question.faqContractTypes.includes(contractType);
  }

  splitArrayIntoChunksOfLen(questions: FaqQuestion[], length: number): FaqQuestionPage[] {
    this.questionsLength = questions.length;
    // With 23 questions and a length of 10 this makes ceil(2.3) = 3 pages, the last one holding 3.
    // No questions make no pages at all.
    return Array.from({ length: Math.ceil(questions.length / length) }, (_, index) => ({
      list: questions.slice(index * length, (index + 1) * length),
      page: index + 1,
    }));
  }
}

const questionsOf = ({ attributes }: CategoryEntry): FaqQuestion[] =>
  (attributes.faq_questions?.data ?? []).map(createQuestion);

const createQuestion = ({ id, attributes }: QuestionEntry): FaqQuestion => ({
  id,
  question: attributes.question ?? '',
  reponse: attributes.reponse ?? '',
  connected: attributes.connected,
  anonymous: attributes.anonymous,
  order: attributes.Order ?? 0,
  faqContractTypes: createContratsList(attributes.faq_contract_types),
});

const createContratsList = (types?: ContentNames | null) =>
  (types?.data ?? []).map(({ attributes }) => attributes.name);
