/*
 * Turns the checked details of the care into labelled entries for the summaries. `natureOf` finds
 * the label of the chosen code in `kind.natures`, which must contain that code: without a match,
 * reading the label would throw.
 */
import { dirhams } from '../../../../core/i18n/money';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { sliceName } from '../../../../ui/basics/shortNames';
import type { IconName } from '../../../../ui/icon/glyphs';
import type { RecapEntryProps } from '../../kit/recap/RecapEntry';
import type { DepositKind } from './DepositKind';
import type { CheckedForm } from './depositForm';

/** How a deposit calls the chosen nature of the care. */
export const natureOf = ({ natures }: DepositKind, { amcNature }: CheckedForm) =>
  translate(natures.find(({ code }) => code === amcNature)!.label);

/** The details of the care, as typed, where two of them share a line. `id` begins their ids. */
export function careEntries(kind: DepositKind, form: CheckedForm, id: string) {
  // The icon's id is made even for an entry that has no icon.
  const entry = (
    name: string,
    label: TextKey,
    value: string,
    icon?: IconName,
  ): RecapEntryProps => ({
    label: translate(label),
    value,
    icon,
    testIDs: {
      label: `${id}_${name}_label`,
      icon: `${id}_${name}_icon`,
      value: `${id}_${name}_value`,
    },
  });
  // The doctor's name goes through `sliceName` with 22 and the fees through `dirhams`, while the
  // date stays as stored, such as "05-03-2026".
  return {
    doctor: entry('medecin', 'create-amc-third-step-medcin-label', sliceName(form.medecin, 22)),
    date: entry(
      'consultation_date',
      'create-amc-third-step-consultation-date-label',
      form.dateConsultation,
      'calendar-month',
    ),
    nature: entry('nature', 'create-amc-third-step-nature-amc-label', natureOf(kind, form)),
    fees: entry('engaged_fees', 'dossier_detail_engaged_fees', dirhams(form.frais)),
  };
}
