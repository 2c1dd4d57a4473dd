/** Who reads the FAQ. */
export const faqMode = {
  connected: 'connected',
  anonymous: 'anonymous',
} as const;

export const faqQuestionsLength = { paginationLength: 10 } as const;
