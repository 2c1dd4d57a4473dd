/*
 * Draws the fields for someone who asks about a product: the product, a name, a phone number, a
 * mail address and a message. It holds no state and checks nothing. Values come in through `form`,
 * and each change goes out through `onChange` with the name of its field, so the owner has to pass
 * the new form back for it to show.
 */
import { StyleSheet } from 'react-native';
import type { InputError } from '../../../core/forms/useForm';
import { translate } from '../../../core/i18n/translate';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { prospectingProducts } from '../../../shared/prospectingProducts';
import { ChoiceField } from '../../../ui/inputs/ChoiceField';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../ui/inputs/LHInputs';
import { FormPanel } from '../../../ui/pages/FormPanel';
import type { ProspectForm } from './prospectingRules';

type Props = {
  form: ProspectForm;
  /**
   * Looked up by the same names as `form`. The message field is given no error, so a rule on
   * `message` would stop the form without showing why.
   */
  inputError: InputError<ProspectForm>;
  /**
   * The type parameter ties the value to its field: with 'product' only a product's value
   * compiles, with 'mail' only that of `mail`. A field added to `ProspectForm` is accepted here
   * without a change to this type.
   */
  onChange: <Field extends keyof ProspectForm>(field: Field, value: ProspectForm[Field]) => void;
};

/** Which product, and who asks. */
export const ProspectingForm = ({ form, inputError, onChange }: Props) => (
  <FormPanel>
    <ChoiceField
      label={translate('prospecting_form_product')}
      choices={prospectingProducts}
      value={form.product}
      onChange={(code) => onChange('product', code)}
      sheetTitle={translate('prospecting_form_product')}
      inputError={inputError.product}
      testID="prospecting_form_product"
    />
    <LHInputs
      type={InputTypes.defaultInput}
      label={translate('prospecting_form_full_name')}
      value={form.fullName}
      onChange={(text) => onChange('fullName', text)}
      inputError={inputError.fullName}
      greenBorder
      accessibilityLabel="prospecting_form_full_name"
    />
    <LHInputs
      type={InputTypes.defaultInput}
      label={translate('prospecting_form_phone_number')}
      keyboardType="number-pad"
      value={form.phoneNumber}
      onChange={(text) => onChange('phoneNumber', text)}
      inputError={inputError.phoneNumber}
      greenBorder
      accessibilityLabel="prospecting_form_phone_number"
    />
    <LHInputs
      type={InputTypes.defaultInput}
      label={translate('prospecting_form_mail')}
      isEmail
      value={form.mail}
      onChange={(text) => onChange('mail', text)}
      inputError={inputError.mail}
      greenBorder
      accessibilityLabel="prospecting_form_mail"
    />
    <LHInputs
      type={InputTypes.defaultInput}
      label={translate('prospecting_form_message')}
      value={form.message}
      onChange={(text) => onChange('message', text)}
      multiline
      greenBorder
      style={styles.message}
      accessibilityLabel="prospecting_form_message"
    />
  </FormPanel>
);

/**
 * The message box has a set height, so a long text does not push the form's end further down.
 */
const styles = StyleSheet.create({
  message: { height: scale(120), ...font.medium, fontSize: scale(15) },
});
