/*
 * Draws the third step: a panel that sums up the beneficiary and the care, then the heading and
 * description of the documents, then the cards and button given as children. It takes a
 * `CheckedForm`, so the caller has to narrow the form with `isChecked` before it can show this
 * step.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { FormBody } from '../../../../ui/pages/FormBody';
import { FormPanel } from '../../../../ui/pages/FormPanel';
import { RecapRows } from '../../kit/recap/RecapRows';
import { BenifitLine } from './BenifitLine';
import { careEntries } from './careEntries';
import type { DepositKind } from './DepositKind';
import type { CheckedForm } from './depositForm';
import { stepStyles } from './stepStyles';

type Props = SummaryProps & {
  /** The cards of the documents, and the way on. */
  children: ReactNode;
};

/** The documents that go with the deposit, under what it says so far. */
export const DocumentsStep = ({ children, ...summary }: Props) => {
  // Everything but the children goes on to `Summary` as it is, so a prop added to `SummaryProps`
  // arrives there without a change here.
  const { id, documents } = summary.kind;
  return (
    <FormBody style={stepStyles.page}>
      <Summary {...summary} />
      <Text
        role="heading"
        style={[stepStyles.title, documents.titleStyle]}
        testID={`${id}_third_step_files_title`}
      >
        {translate(documents.title)}
      </Text>
      <Text style={stepStyles.text} testID={`${id}_third_step_files_description`}>
        {translate(documents.description)}
      </Text>
      {children}
    </FormBody>
  );
};

type SummaryProps = {
  form: CheckedForm;
  /** The member's photo, a base64 JPEG. */
  photo: string | null;
  kind: DepositKind;
};

function Summary({ form, photo, kind }: SummaryProps) {
  // Each inner array below is one line of two entries. With the kind id "x", the doctor's label
  // gets the id "x_third_step_medecin_label".
  const { doctor, date, nature, fees } = careEntries(kind, form, `${kind.id}_third_step`);
  return (
    <FormPanel>
      <BenifitLine benifit={form.selectedBenifit} photo={photo} kind={kind} step="third_step" />
      <RecapRows
        rows={[
          [doctor, date],
          [nature, fees],
        ]}
      />
    </FormPanel>
  );
}
