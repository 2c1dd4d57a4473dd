/*
 * Draws the fields of the care step from the journey's form and sends each edit back to it,
 * keeping no state of its own. The choice fields hand over a code, while the typed fields are tied
 * to the form by `textField` and `dateField`. `needsName` decides whether the name field is there,
 * and the validator asks the same function, so no name is demanded while its field is hidden.
 * `StepForm` adds the hint and the button, whose press runs the rules and fills `inputError`.
 */
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { ChoiceField } from '../../../../ui/inputs/ChoiceField';
import { LHInputs } from '../../../../ui/inputs/LHInputs';
import { typedAmount } from '../../../../ui/inputs/typedAmount';
import { dateField, textField } from '../fields';
import type { BenifitType } from '../offlineRequest';
import { StepForm } from '../parts/StepForm';
import { consultationWindow, needsName } from '../pecOfflineValidator';
import type { PecOffline } from '../usePecOffline';

/**
 * Dictionary keys, not texts, so that translation happens at render. A further code would be asked
 * for a name under the child's label: `needsName` exempts only `myself` and null, and the label
 * singles out only `conjoint`.
 */
const benifitTypes: [code: BenifitType, label: TextKey][] = [
  ['myself', 'pec_offline_page_second_step_benifit_myself_type'],
  ['conjoint', 'pec_offline_page_second_step_benifit_conjoint_type'],
  ['child', 'pec_offline_page_second_step_benifit_childs_type'],
];

/** For whom the care is, and what it is. */
export function OfflinePecSecondStep({ pec }: { pec: PecOffline }) {
  // An empty list, not null, until the form has loaded, so it can be mapped without a check.
  const { journey, services } = pec;
  const { form, inputError, onChange, isUpdating } = journey;
  // The amount's own `onChange` has to stay after the spread: the later prop wins, and so the text
  // passes through `typedAmount` before the form gets it. The date field takes the same
  // `consultationWindow` as the rule, which keeps the two in step.
  return (
    <StepForm pec={pec} step="service" hintTestID="pec_offline_page_second_step_to_do">
      <ChoiceField
        label={translate('pec_offline_page_second_step_benifit_label')}
        sheetTitle={translate('pec_offline_page_second_step_benifit_select')}
        choices={benifitTypes.map(([code, label]) => ({ code, label: translate(label) }))}
        value={form.benifitType}
        onChange={pec.selectBenifitType}
        inputError={inputError.benifitType}
        testID="pec_offline_page_second_step_benifit_label"
      />
      {needsName(form) && (
        <LHInputs
          {...textField(journey, 'childName')}
          label={translate(
            form.benifitType === 'conjoint'
              ? 'pec_offline_page_second_step_conjoint_name_label'
              : 'pec_offline_page_second_step_child_name_label',
          )}
          accessibilityLabel={
            isUpdating
              ? 'pec_offline_page_second_step_benifit_conjoint_type_first_input'
              : 'pec_offline_page_second_step_benifit_type_second_input'
          }
        />
      )}
      <ChoiceField
        label={translate('pec_offline_page_second_step_prestation_type_label')}
        sheetTitle={translate('pec_offline_page_second_step_prestation_type_sheet_title')}
        choices={services.map((service) => ({
          code: service.serviceTypeCode,
          label: service.serviceType,
        }))}
        value={form.prestationType}
        onChange={(code) => onChange('prestationType', code)}
        inputError={inputError.prestationType}
        testID="pec_offline_page_second_step_prestation_type_label"
      />
      <LHInputs
        {...dateField(journey, 'consultationDate')}
        label={translate('create_pec_consultation_date_input')}
        minDays={consultationWindow}
        accessibilityLabel="pec_offline_page_second_step_consultation_date_input"
      />
      <LHInputs
        {...textField(journey, 'engagedFees')}
        label={translate('pec_offline_page_second_step_costs_label')}
        keyboardType="numeric"
        isFrais
        onChange={(text) => onChange('engagedFees', typedAmount(text))}
        accessibilityLabel="pec_offline_page_second_step_costs_label"
      />
    </StepForm>
  );
}
