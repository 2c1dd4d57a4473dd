/*
 * Tests how the FAQ helper filters, sorts, pages and searches questions. The helper is a single
 * shared instance: each test replaces its themes, but a contract type stays set for the tests that
 * follow. The first test therefore has to run before anything else sets one.
 */
import type { FaqContent, FaqQuestionAttributes } from '../../../core/server/records/content';
import { FaqHelper, type FaqQuestionPage } from './FaqHelper';

type Attributes = Partial<FaqQuestionAttributes>;

/**
 * Visible to members and visitors alike unless a test says otherwise, and ordered by its id.
 */
const question = (id: number, attributes: Attributes) => ({
  id,
  attributes: {
    connected: true,
    anonymous: true,
    Order: id,
    ...attributes,
  } as FaqQuestionAttributes,
});
const types = (...names: string[]) => ({
  data: names.map((name) => ({ attributes: { name } })),
});
const theme = (id: number, ...questions: ReturnType<typeof question>[]) => ({
  id,
  attributes: { name: `Thème ${id}`, faq_questions: { data: questions } },
});
/**
 * Keeps the pages apart, so an expected [[4, 1]] means one page with two questions.
 */
const idsOf = (pages: FaqQuestionPage[]) => pages.map(({ list }) => list.map(({ id }) => id));

const helper = FaqHelper.getInstance();
const setThemes = (...data: FaqContent['data']) => helper.setFaqData({ data });

test('members see the questions for their contract, visitors those for everybody', () => {
  setThemes(
    theme(
      1,
      question(1, { Order: 3, anonymous: false, faq_contract_types: types('PDH', 'AMC CNOPS') }),
      question(2, { Order: 1, anonymous: false, faq_contract_types: types('AMC AMO') }),
      question(3, { Order: 2, connected: false, faq_contract_types: types('PDH') }),
      question(4, { Order: null, faq_contract_types: types('PDH') }),
      question(5, { Order: 1 }),
    ),
  );
  // Nobody has logged in yet.
  expect(idsOf(helper.getQuestionsByCategory(1, 'connected'))).toEqual([]);
  helper.setContractType('PDH');
  // Question 2 is for another contract, 3 isn't for members and 5 names no contract. Of the two
  // left, 4 has no order and comes before 1, whose order is 3.
  expect(idsOf(helper.getQuestionsByCategory(1, 'connected'))).toEqual([[4, 1]]);
  // Contracts don't matter to visitors: 4 has no order, 5 has 1 and 3 has 2.
  expect(idsOf(helper.getQuestionsByCategory(1, 'anonymous'))).toEqual([[4, 5, 3]]);
  expect(idsOf(helper.getQuestionsByCategory(1, undefined))).toEqual([]);
  expect(helper.questionsLength).toBe(0);
});

test('a long list comes in pages of ten', () => {
  setThemes(theme(1, ...Array.from({ length: 25 }, (_, index) => question(index + 1, {}))));
  const pages = helper.getQuestionsByCategory(1, 'anonymous');
  expect(pages.map(({ page, list }) => [page, list.length])).toEqual([
    [1, 10],
    [2, 10],
    [3, 5],
  ]);
  // The total over all pages, not the length of the last one.
  expect(helper.questionsLength).toBe(25);
});

test('a search reads questions and answers as they are written', () => {
  const twice = question(1, { question: 'Mon DÉLAI de remboursement' });
  setThemes(
    theme(1, twice, question(2, { reponse: '<table><tr><td>Délai </td></tr></table>' })),
    theme(2, twice, question(3, { question: null, reponse: null })),
  );
  const find = (text: string) => idsOf(helper.searchQuestions(text, 'anonymous')).flat();
  // Case is ignored, and a question that stands in two themes is found twice.
  expect(find('délai')).toEqual([1, 1, 2]);
  // Accents count, and so does a trailing space in the next search. The last one shows that the
  // tags of an answer are searched as well.
  expect(find('delai')).toEqual([]);
  expect(find('remboursement ')).toEqual([]);
  expect(find('table')).toEqual([2]);
});

test('a theme without a picture or questions is a theme', () => {
  setThemes({ id: 1, attributes: { name: 'Nouveau', icon: { data: null } } });
  // toEqual passes over undefined properties, so an icon left undefined would match too.
  expect(helper.getCategories()).toEqual([{ id: 1, name: 'Nouveau' }]);
  expect(helper.getQuestionsByCategory(1, 'anonymous')).toEqual([]);
});
