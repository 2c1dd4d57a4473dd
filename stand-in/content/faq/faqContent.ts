/*
 * Builds the FAQ answer for one language from the bilingual topics. Each call walks the topics and
 * their questions in array order, deriving ids and Order from the positions, and returns new
 * objects. An absent audience sets both connected and anonymous to true; 'members' clears
 * anonymous and 'visitors' clears connected. An absent description becomes null, and absent
 * contract types become the full list.
 */
import type { ContentNames, FaqContent } from '../../../src/core/server/records/content.ts';
import { contractTypes } from '../contractTypes.ts';
import { media } from '../media.ts';
import { account } from './account.ts';
import { complementary } from './complementary.ts';
import { contract } from './contract.ts';
import { priorApprovals } from './priorApprovals.ts';
import { quotes } from './quotes.ts';
import { reimbursements } from './reimbursements.ts';
import { services } from './services.ts';

/**
 * The order here fixes the ids: the topic id is its position from 1, and a question's id is that
 * number times 100 plus its index from 0. The second question of quotes, the third topic, gets 301
 * and Order 2. Moving a topic renumbers it and its questions. A topic can hold 100 questions
 * before its ids run into those of the next one.
 */
const topics = [reimbursements, priorApprovals, quotes, complementary, contract, account, services];

/**
 * Wraps each name in the nested shape of a content relation. An empty list gives empty data, not
 * all types: the fallback to contractTypes happens at the call, through ??, and only for a missing
 * list.
 */
const names = (list: string[]): ContentNames => ({
  data: list.map((name) => ({ attributes: { name } })),
});

/** The FAQ as the content server sends it. */
export const faqContent = (language: 'fr' | 'ar'): FaqContent => ({
  data: topics.map((topic, topicIndex) => ({
    id: topicIndex + 1,
    attributes: {
      name: topic.name[language],
      description: topic.description?.[language] ?? null,
      icon: media(topic.icon),
      faq_questions: {
        data: topic.questions.map((one, index) => ({
          id: (topicIndex + 1) * 100 + index,
          attributes: {
            question: one.question[language],
            reponse: one.answer[language],
            connected: one.audience !== 'visitors',
            anonymous: one.audience !== 'members',
            Order: index + 1,
            faq_contract_types: names(one.contractTypes ?? contractTypes),
          },
        })),
      },
    },
  })),
});
