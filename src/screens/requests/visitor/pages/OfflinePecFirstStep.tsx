/*
 * Collects the member's identity: a number of one of two kinds, the employer, the name and the
 * birth date. Nothing is stored here, as each field reads from and writes to `pec.journey` through
 * `textField` or `dateField`, which also bring its error. The refs serve the keyboard alone,
 * leading from the number to the company and on to the name. `StepForm` wraps the fields and is
 * told which step they belong to.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { Divider } from '../../../../ui/basics/Divider';
import { RadioOption } from '../../../../ui/buttons/RadioOption';
import { LHInputs } from '../../../../ui/inputs/LHInputs';
import { dateField, textField } from '../fields';
import { StepForm } from '../parts/StepForm';
import type { PecOffline } from '../usePecOffline';

/** Days: the dialog offers more than anybody needs. */
const earliestBirth = 365_100;

/** Who the member is. */
export function OfflinePecFirstStep({ pec }: { pec: PecOffline }) {
  const { journey } = pec;
  // One flag decides between the two kinds, so exactly one radio is chosen, and a new form starts
  // with the matricule.
  const { isAffiliationSelected } = journey.form;
  // Targets for the keyboard's submit key. A ref is null until its input is mounted, which is why
  // the calls use `?.`. The name field hands the focus to nothing, since a date picker follows.
  const company = useRef<TextInputInstance>(null);
  const name = useRef<TextInputInstance>(null);
  // Both labels are used twice: on the radio, and as the spoken name of the number field, which
  // has no visible label of its own and must follow the choice.
  const matricule = translate('sign-up-first-step-matricule-label');
  const affiliation = translate('sign-up-first-step-affiliation-number-label');
  // Changing the radio flips the flag and leaves the typed text alone. With "12" typed,
  // `requestOf` sends it as `hrNumber` under the matricule and as `affiliateNumber` once the other
  // radio is pressed; the visitor need not type it again.
  return (
    <StepForm pec={pec} step="identity" hintTestID="pec_offline_page_first_step_to_do">
      <View style={styles.identifier}>
        <View role="radiogroup" style={styles.choices}>
          <RadioOption
            label={matricule}
            isChosen={!isAffiliationSelected}
            onPress={() => journey.onChange('isAffiliationSelected', false)}
            testID="pec_offline_page_first_step_matricule_button"
            labelTestID="pec_offline_page_first_step_matricule_title"
          />
          <RadioOption
            label={affiliation}
            isChosen={isAffiliationSelected}
            onPress={() => journey.onChange('isAffiliationSelected', true)}
            testID="pec_offline_page_first_step_affiliation_button"
            labelTestID="pec_offline_page_first_step_affiliation_title"
          />
        </View>
        <LHInputs
          {...textField(journey, 'affiliationOrMatriculeValue')}
          aria-label={isAffiliationSelected ? affiliation : matricule}
          onSubmitEditing={() => company.current?.focus()}
          accessibilityLabel="pec_offline_page_first_step_affiliation_label"
        />
      </View>
      <Divider height={1} color={color.alto} />
      <LHInputs
        {...textField(journey, 'companyValue')}
        label={translate('pec_offline_page_first_step_company_name_label')}
        inputRef={company}
        onSubmitEditing={() => name.current?.focus()}
        accessibilityLabel="pec_offline_page_first_step_company_name_label"
      />
      <LHInputs
        {...textField(journey, 'benifitNameValue')}
        label={translate('pec_offline_page_first_step_benifit_name_label')}
        inputRef={name}
        accessibilityLabel="pec_offline_page_first_step_benifit_name_label"
      />
      <LHInputs
        {...dateField(journey, 'birthDateValue')}
        label={translate('sign-up-first-step-birth-date-label')}
        minDays={earliestBirth}
        accessibilityLabel="pec_offline_step_1_birthdate"
      />
    </StepForm>
  );
}

/**
 * `choices` wraps, so long translations put the second radio on its own row. The gap is set
 * between columns only and adds no space between such rows.
 */
const styles = StyleSheet.create({
  identifier: { gap: scale(8) },
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scale(20) },
});
