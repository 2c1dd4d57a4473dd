import type { FaqContent } from '../../../core/server/records/content';
import { database } from '../../../platform/database';

/** Only the last answer of the content server is kept, whatever its language. */
const recordId = 1;

/** What anything can be shown of. */
export const isFaqContent = (content: Partial<FaqContent> | null): content is FaqContent =>
  Array.isArray(content?.data);

/** The FAQ as it was last seen, for those without a network. */
export const faqLocalDatabase = {
  createOrUpdate: (content: FaqContent) => database.put(recordId, JSON.stringify(content)),

  /** Null without a copy that can be used. */
  async getRecords(): Promise<FaqContent | null> {
    try {
      const content = JSON.parse((await database.get(recordId)) ?? 'null');
      return isFaqContent(content) ? content : null;
    } catch {
      return null;
    }
  },

  deleteAllRecords: database.clear,
};
