/*
 * Draws the second step of a deposit: the chosen beneficiary, then the fields for nature, doctor,
 * date and fees. The fields are controlled: each shows its value from `journey.form`, reports a
 * change through `onChange` under the name of its form field, and finds its fault under the same
 * name in `inputError`. Texts and optional parts come from `kind`, so both deposits share this
 * view. The button to go on is passed in as children, since it depends on the journey of the
 * caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { scale } from '../../../../core/theme/windowDimensions';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import { ChoiceField } from '../../../../ui/inputs/ChoiceField';
import { InputTypes } from '../../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../../ui/inputs/LHInputs';
import { typedAmount } from '../../../../ui/inputs/typedAmount';
import { FormBody } from '../../../../ui/pages/FormBody';
import { FormPanel } from '../../../../ui/pages/FormPanel';
import { BenifitLine } from './BenifitLine';
import type { DepositKind } from './DepositKind';
import { stepStyles } from './stepStyles';
import type { Deposit } from './useDeposit';

type Props = {
  /**
   * Handed over apart from `deposit`, whose `form.selectedBenifit` may still be null. The caller
   * tests that first, so nothing here has to.
   */
  benifit: BenifitRecord;
  deposit: Deposit;
  kind: DepositKind;
  /** The way on. */
  children: ReactNode;
};

/** What the care was, who gave it, when, and what it costs. */
export function CareForm({ benifit, deposit, kind, children }: Props) {
  // The names given to `onChange` are keys of `DepositForm`. Fees pass through `typedAmount`
  // before they are stored, so the field shows what that returns and not the raw keystrokes.
  const { form, inputError, onChange } = deposit.journey;
  // A kind may lack `placeholders`: the `&&` then hands undefined to the field instead of reading
  // a key from nothing. `texts` keeps the rest, including `days`, which is a number and goes to
  // the date picker as `minDays`.
  const { placeholders, greenBorder, ...texts } = kind.form;
  // A kind with the id "x" gives "x_second_step_nature" for the choice and "x_second_step_frais"
  // for the fees. The choice takes it as a test id, the other inputs as their accessibility label.
  const id = `${kind.id}_second_step`;
  return (
    <FormBody inputError={inputError} style={stepStyles.page}>
      {texts.info && (
        <Text style={[stepStyles.text, styles.first]} testID={`${id}_text_info`}>
          {translate(texts.info)}
        </Text>
      )}
      <FormPanel>
        <BenifitLine
          benifit={benifit}
          photo={deposit.member.avatar}
          kind={kind}
          step="second_step"
        />
      </FormPanel>
      {texts.heading && (
        <>
          <Text
            role="heading"
            style={[stepStyles.title, stepStyles.smallCapitals]}
            testID={`${id}_form_title`}
          >
            {translate(texts.heading.title)}
          </Text>
          <Text style={stepStyles.text} testID={`${id}_form_description`}>
            {translate(texts.heading.description)}
          </Text>
        </>
      )}
      <FormPanel>
        <ChoiceField
          label={translate(texts.nature)}
          placeholder={placeholders && translate(placeholders.nature)}
          sheetTitle={translate(texts.natureSheet)}
          choices={kind.natures.map(({ code, label }) => ({ code, label: translate(label) }))}
          value={form.amcNature}
          onChange={(code) => onChange('amcNature', code)}
          inputError={inputError.amcNature}
          testID={`${id}_nature`}
        />
        <LHInputs
          type={InputTypes.defaultInput}
          label={translate('create-amc-second-step-type-doctor-label')}
          placeholder={placeholders && translate(placeholders.doctor)}
          value={form.medecin}
          onChange={(text) => onChange('medecin', text)}
          inputError={inputError.medecin}
          greenBorder={greenBorder}
          accessibilityLabel={`${id}_medecin`}
        />
        <LHInputs
          type={InputTypes.datePicker}
          label={translate('create-amc-second-step-type-consultation-date')}
          minDays={texts.days}
          value={form.dateConsultation}
          onChange={(text) => onChange('dateConsultation', text)}
          inputError={inputError.dateConsultation}
          greenBorder={greenBorder}
          accessibilityLabel={`${id}_consultation_date`}
        />
        <LHInputs
          type={InputTypes.defaultInput}
          label={translate(texts.fees)}
          placeholder={placeholders && translate(placeholders.fees)}
          keyboardType="numeric"
          isFrais
          value={form.frais}
          onChange={(text) => onChange('frais', typedAmount(text))}
          inputError={inputError.frais}
          greenBorder={greenBorder}
          accessibilityLabel={`${id}_frais`}
        />
      </FormPanel>
      {children}
    </FormBody>
  );
}

// Clear of the head's corner.
const styles = StyleSheet.create({ first: { marginEnd: scale(24) } });
