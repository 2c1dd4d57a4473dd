/*
 * Turns the form into the labelled cells of the recap, as rows of one or two. Values are shown as
 * the form holds them, except that names are shortened and a null becomes an empty text, so a cell
 * never vanishes for want of a value. The form keeps only the code of the chosen service, so
 * `serviceRows` looks its name up in the loaded list; a code that isn't there gives an empty
 * value.
 */
import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { OfflinePecForm } from '../../../../core/server/records/pec';
import { sliceName } from '../../../../ui/basics/shortNames';
import type { RecapEntryProps } from '../../kit/recap/RecapEntry';
import type { RecapRowsProps } from '../../kit/recap/RecapRows';
import { type OfflineForm, patientOf } from '../offlineRequest';

type Rows = RecapRowsProps['rows'];

/** A text of the dictionary over a value; names are cut where they share a line. */
const entry = (label: TextKey, value: string | null, testID: string): RecapEntryProps => ({
  label: translate(label),
  value: value ?? '',
  testIDs: { label, value: testID },
});

/**
 * The null is replaced before the cut, so that `sliceName` is given a string.
 */
const nameEntry = (label: TextKey, name: string | null, testID: string) =>
  entry(label, sliceName(name ?? '', 14), testID);

const dateEntry = (label: TextKey, date: string | null, testID: string): RecapEntryProps => ({
  ...entry(label, date, testID),
  icon: 'calendar-month',
});

/** The member. The number comes first, if there is one. */
export function identityRows(form: OfflineForm): Rows {
  // Null and an empty text both count as no number.
  const number = form.affiliationOrMatriculeValue;
  // Built with `entry`, not `nameEntry`, so the employer is not shortened.
  const employer = entry(
    'pec_offline_page_recap_employer_label',
    form.companyValue,
    'pec_offline_page_recap_employer_value',
  );
  const name = nameEntry(
    'pec_offline_page_recap_benifit_name_label',
    form.benifitNameValue,
    'pec_offline_page_recap_benifit_name_value',
  );
  // The test ID depends on the number because the date's place does: beside the name with one,
  // alone in its row without.
  const birth = dateEntry(
    'pec_offline_page_recap_benifit_birth_date_label',
    form.birthDateValue,
    number
      ? 'pec_offline_recap_birth_date_value'
      : 'pec_offline_page_recap_benifit_birth_date_value',
  );
  // Without a number the employer and the name move up together, which leaves the date by itself
  // instead of a gap in the first row.
  if (!number) return [[employer, name], [birth]];
  // Not built with `entry`, which would use the label's key as its test ID: here the label varies
  // with the kind of number, and the ID has to stay the same.
  const identifier: RecapEntryProps = {
    label: translate(
      form.isAffiliationSelected
        ? 'sign-up-first-step-affiliation-number-label'
        : 'sign-up-first-step-matricule-label',
    ),
    value: number,
    testIDs: {
      label: 'pec_offline_page_recap_affiliation_label',
      value: 'pec_offline_page_recap_affiliation_value',
    },
  };
  return [
    [identifier, employer],
    [name, birth],
  ];
}

/** The care. */
export const serviceRows = (form: OfflineForm, services: OfflinePecForm['services']): Rows => [
  [
    nameEntry(
      'pec_offline_page_second_step_benifit_select',
      patientOf(form),
      'pec_offline_page_second_step_benifit_value',
    ),
    entry(
      'pec_offline_page_second_step_prestation_type_sheet_title',
      services.find(({ serviceTypeCode }) => serviceTypeCode === form.prestationType)
        ?.serviceType ?? null,
      'pec_offline_page_second_step_prestation_type_sheet_value',
    ),
  ],
  [
    entry(
      'pec_offline_page_recap_devis_label',
      form.engagedFees,
      'pec_offline_page_recap_devis_value',
    ),
    dateEntry(
      'pec_offline_page_consultation_date_label',
      form.consultationDate,
      'pec_offline_page_recap_consultation_date_value',
    ),
  ],
];
