/*
 * Turns a member's record into four rows of two labelled texts, ready to display. Every value goes
 * through `shown`, which marks what is missing and shortens what is too long, so the view needs no
 * checks of its own.
 */
import type { TextKey } from '../../../core/i18n/translate';
import type { Adherent } from '../../../core/server/records/member';
import { nullableText } from '../../../ui/basics/nullableText';
import { sliceName } from '../../../ui/basics/shortNames';

type Fact = string | number | null | undefined;

/** Two facts of the personal information, side by side. */
type DetailRow = {
  firstKey: TextKey;
  firstValue: string;
  secondKey: TextKey;
  secondValue: string;
  /**
   * Holds for both values of the row, not just the first.
   */
  withCalendarIcon: boolean;
};

/** What half a row holds. */
const longestValue = 13;

/**
 * `?? null` folds undefined into null before the unknown mark is chosen, and `String` lets numbers
 * such as 1001 be cut like texts. The mark comes first, so it passes through the cut as well.
 */
const shown = (fact: Fact) => sliceName(String(nullableText(fact ?? null)), longestValue);

const row = (
  firstKey: TextKey,
  first: Fact,
  secondKey: TextKey,
  second: Fact,
  withCalendarIcon = false,
): DetailRow => ({
  firstKey,
  firstValue: shown(first),
  secondKey,
  secondValue: shown(second),
  withCalendarIcon,
});

/**
 * Empty parts are dropped before the join, so no stray slash is left: 'A1' and 77100 give
 * 'A1/77100', 77100 alone gives '77100', and neither gives an empty text, shown as '-'. The
 * explicit tests keep a 0, which a plain truth test would drop.
 */
export function profileDetailListItemGenerator(userInfo: Adherent): DetailRow[] {
  const { birthDate, adhesionDate, adherentNumber, client, intermediate, email, phone } = userInfo;
  const contract = [userInfo.category, userInfo.contractNumber]
    .filter((part) => part != null && part !== '')
    .join('/');
  return [
    row(
      'profil_details_birthday',
      birthDate,
      'profil_details_affiliation_date',
      adhesionDate,
      true,
    ),
    row(
      'profil_details_affiliation_number',
      adherentNumber,
      'profil_details_contract_number',
      contract,
    ),
    row('profil_details_employer', client, 'profil_details_insurer', intermediate),
    row('profil_details_email', email, 'profil_details_phone_number', phone),
  ];
}
