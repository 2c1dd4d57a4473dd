/** Texts of any length by their id, kept on the phone. What fails is a rejected promise. */
export type Database = {
  /** Null when there is none. */
  get: (id: number) => Promise<string | null>;
  /** Takes the place of the one before. */
  put: (id: number, text: string) => Promise<void>;
  clear: () => Promise<void>;
};
