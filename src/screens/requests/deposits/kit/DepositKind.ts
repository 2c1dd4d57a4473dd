import type { StyleProp, TextStyle } from 'react-native';
import type { TextKey } from '../../../../core/i18n/translate';
import type { CareNatureRequest } from '../../../../core/server/records/folders';

/** Texts, limits and looks in which the deposit of a claim and that of a quote differ. */
export type DepositKind = {
  /** Begins the identifiers of all parts. */
  id: string;
  /** What is deposited: stands over the title of each step. */
  line: TextKey;
  titles: Record<'benifit' | 'form' | 'documents', TextKey>;

  benifit: {
    instruction: TextKey;
    list: TextKey;
    /** Of the sheet that wants the choice confirmed; the whole name is its placeholder. */
    info: TextKey;
    sheetHeight: number;
  };

  form: {
    /** How many days before today the consultation may lie. */
    days: number;
    /** Stands over the beneficiary. */
    info?: TextKey;
    /** Stands over the fields. */
    heading?: { title: TextKey; description: TextKey };
    nature: TextKey;
    natureSheet: TextKey;
    fees: TextKey;
    placeholders?: Record<'nature' | 'doctor' | 'fees', TextKey>;
    /** Fields show when they are filled. */
    greenBorder?: boolean;
  };
  natures: readonly { code: CareNatureRequest; label: TextKey }[];

  /** Stand over the cards. */
  documents: { title: TextKey; titleStyle: TextStyle; description: TextKey };

  /** Asks whether the deposit is to be given up. */
  giveUp: { id: string; title: TextKey; text: TextKey; button: TextKey };

  success: {
    statement: TextKey;
    delay: TextKey;
    /** Its placeholder is the number that the deposit got. */
    reference: TextKey;
    tagStyles: Record<string, StyleProp<TextStyle>>;
    button: TextKey;
    ids: Record<'statement' | 'delay' | 'reference' | 'button', string>;
  };
};
