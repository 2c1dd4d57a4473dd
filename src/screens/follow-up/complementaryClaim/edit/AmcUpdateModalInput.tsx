/*
 * Asks for one typed value of a claim, its date or its fees, on a card in a layer. It keeps no
 * text of its own: each change goes up to the parent and comes back through input, and a null
 * input closes the layer. The back action and the cancel button both lead to resetUpdate, so
 * leaving in either way gives up the value.
 */
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { InputTypes } from '../../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../../ui/inputs/LHInputs';
import { typedAmount } from '../../../../ui/inputs/typedAmount';
import { Layer } from '../../../../ui/layer/Layer';
import { ValueCard } from '../../../../ui/popups/ValueCard';
import type { TypedField } from './amcEdit';

/** What a value is called, on its card and here. */
export const fieldLabels: Record<TypedField, TextKey> = {
  consultationDate: 'create-amc-third-step-consultation-date-label',
  engagedFees: 'amc_repayment_list_first_element',
};

type InputProps = {
  field: TypedField;
  value: string;
  inputError: string | null;
  /** Runs with each letter: the card behind shows what the member types. */
  onChange: (text: string) => void;
  saveUpdate: () => void;
};

/**
 * The handlers name the field each time, so the parent can serve both values with the same three
 * functions.
 */
type Props = {
  /** Null while nothing is asked for. */
  input: Pick<InputProps, 'field' | 'value' | 'inputError'> | null;
  onChange: (field: TypedField, text: string) => void;
  saveUpdate: (field: TypedField) => void;
  resetUpdate: (field: TypedField) => void;
};

/** Asks for a value of the claim. */
export const AmcUpdateModalInput = ({ input, onChange, saveUpdate, resetUpdate }: Props) => (
  <Layer visible={input !== null} onBack={() => input && resetUpdate(input.field)}>
    {input && (
      <ValueCard
        title={fieldLabels[input.field]}
        onSave={() => saveUpdate(input.field)}
        onCancel={() => resetUpdate(input.field)}
      >
        <InputToShow
          {...input}
          onChange={(text) => onChange(input.field, text)}
          saveUpdate={() => saveUpdate(input.field)}
        />
      </ValueCard>
    )}
  </Layer>
);

/**
 * Fees pass through typedAmount before the parent gets them, and the keyboard's submit key saves
 * just as the card's button does. A date is passed on as the picker gives it, and is saved from
 * the card alone.
 */
const InputToShow = ({ field, onChange, saveUpdate, ...input }: InputProps) =>
  field === 'engagedFees' ? (
    <LHInputs
      {...input}
      type={InputTypes.defaultInput}
      isFrais
      autoFocus
      keyboardType="numeric"
      placeholder={translate('create-amc-form-frais-placeholder')}
      onChange={(text) => onChange(typedAmount(text))}
      onSubmitEditing={saveUpdate}
    />
  ) : (
    <LHInputs {...input} type={InputTypes.datePicker} minDays={179} onChange={onChange} />
  );
