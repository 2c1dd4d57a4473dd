/** Encrypted texts. Operations take effect in the order in which they were asked for. */
export type SecureStore = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};
