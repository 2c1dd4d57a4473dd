/** Who reads the FAQ. */
export const faqMode = {
  connected: 'connected',
  anonymous: 'anonymous',
} as const;

/**
 * Made from the values above, so a new mode joins by itself.
 */
export type FaqMode = (typeof faqMode)[keyof typeof faqMode];

export const faqQuestionsLength = { paginationLength: 10 } as const;
