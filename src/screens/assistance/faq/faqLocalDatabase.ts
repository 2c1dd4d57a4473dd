import { type FaqContent, faqContent } from '../../../core/server/records/content';
import { database } from '../../../platform/database';

/** Only the last answer of the content server is kept, whatever its language. */
const recordId = 1;

/** The FAQ as it was last seen, for those without a network. */
export const faqLocalDatabase = {
  createOrUpdate: (content: FaqContent) => database.put(recordId, JSON.stringify(content)),

  /** Null without a copy that can be used. */
  async getRecords(): Promise<FaqContent | null> {
    try {
      return faqContent(JSON.parse((await database.get(recordId)) ?? 'null'));
    } catch {
      return null;
    }
  },

  deleteAllRecords: database.clear,
};
