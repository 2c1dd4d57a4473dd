export type InBothLanguages = { fr: string; ar: string };

/** One theme of the FAQ, in both languages side by side. */
export type Topic = {
  /** File name in the folder uploads. */
  icon: string;
  name: InBothLanguages;
  description?: InBothLanguages;
  questions: Question[];
};

type Question = {
  question: InBothLanguages;
  /** HTML. */
  answer: InBothLanguages;
  /** For both when absent. */
  audience?: 'members' | 'visitors';
  /** For members of every contract type when absent. */
  contractTypes?: string[];
};
