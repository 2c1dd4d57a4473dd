/** All values that the publisher has set, by key: today's, never those of an earlier fetch. */
export type FetchRemoteValues = () => Promise<Partial<Record<string, string>>>;
