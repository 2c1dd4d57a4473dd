/*
 * Puts the chosen beneficiary and the details of the care together in one panel, with nothing to
 * edit.
 */
import { View } from 'react-native';
import { FormPanel } from '../../../ui/pages/FormPanel';
import { RecapRows } from '../journey/recap/RecapRows';
import type { CheckedForm } from './amcDepositFormValidator';
import { BenifitLine } from './BenifitLine';
import { careEntries } from './careEntries';
import type { DepositWords } from './DepositWords';

type Props = {
  /** The member's photo, a base64 JPEG. */
  photo: string | null;
  /**
   * Already checked, so the beneficiary is read without a test for null.
   */
  form: CheckedForm;
  words: DepositWords;
};

/** What the deposit says so far, over its documents. */
export function DepositSummary({ photo, form, words }: Props) {
  // The same prefix goes to the line and to the entries, so their ids share the step's name.
  const id = `${words.id}_third_step`;
  const { doctor, date, nature, fees } = careEntries(words, form, id);
  return (
    <FormPanel>
      <BenifitLine benifit={form.selectedBenifit} photo={photo} accessibilityLabel={id} />
      <View>
        <RecapRows
          rows={[
            [doctor, date],
            [nature, fees],
          ]}
        />
      </View>
    </FormPanel>
  );
}
