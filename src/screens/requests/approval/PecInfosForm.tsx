/*
 * Collects the contact details, the practitioner, the date, the kind of provider and the amount
 * for a request. The values belong to the caller: each edit goes up through onChange with the name
 * of its field and returns in form. Errors arrive the same way, and FormBody gets them whole while
 * each field is told only whether it has one. The keyboard's key leads from one field to the next,
 * and the continue button works once canProgressToThirdStep accepts the form.
 */
import { useRef } from 'react';
import { Keyboard, StyleSheet, Text, type TextInputInstance, View } from 'react-native';
import type { InputError } from '../../../core/forms/useForm';
import { translate } from '../../../core/i18n/translate';
import type { FormPEC } from '../../../core/server/records/pec';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { BenifitPortrait } from '../../../ui/beneficiaries/BenifitPortrait';
import type { BenifitRecord } from '../../../ui/beneficiaries/reorderBenifits';
import { LightGreenButton } from '../../../ui/buttons/LightGreenButton';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { typedAmount } from '../../../ui/inputs/typedAmount';
import { FormBody } from '../../../ui/pages/FormBody';
import { SanteChoice } from '../kit/SanteChoice';
import { SanteInput } from '../kit/SanteInput';
import { cards } from './cards';
import { canProgressToThirdStep, type PecForm } from './pecRules';

type Props = {
  /**
   * Already chosen at this point: the card at the top reads the name and the birth date without a
   * check for null.
   */
  selectedBenifit: BenifitRecord;
  /** The member's photo, a base64 JPEG. */
  avatar: string | null;
  /** The kinds of provider. */
  items: FormPEC['prestataires'];
  /**
   * Passed whole to canProgressToThirdStep on each render, so the button follows every edit at
   * once and needs no state of its own.
   */
  form: PecForm;
  /**
   * Keyed by the fields of PecForm. The amount is the one field that also shows its message here;
   * the others are only marked.
   */
  inputError: InputError<PecForm>;
  onChange: <Field extends keyof PecForm>(field: Field, value: PecForm[Field]) => void;
  continuePress: () => void;
};

/** The sheet of the providers is still on its way down when one is chosen. */
const sheetTime = 400;

/** How to reach the member, and what care he asks for. */
export function PecInfosForm({ form, inputError, onChange, ...props }: Props) {
  const { selectedBenifit } = props;
  // These three refs make up the order of entry: phone to e-mail, e-mail to practitioner, where
  // the keyboard closes. The date and the kind of provider are picked, not typed, and choosing the
  // kind leads on to the amount. A field added in between has to be linked into this chain by its
  // onSubmit.
  const emailRef = useRef<TextInputInstance>(null);
  const nameRef = useRef<TextInputInstance>(null);
  const fraisRef = useRef<TextInputInstance>(null);
  // Asks for a string and not for a truthy value, so a field counts as faulty as soon as it has a
  // message, and one with undefined does not.
  const hasFault = (field: keyof PecForm) => typeof inputError[field] === 'string';

  return (
    <FormBody inputError={inputError} style={styles.page}>
      <View style={[cards.card, cards.benifit]} testID="create_pec_form_benefit">
        <View aria-hidden>
          <BenifitPortrait benifit={selectedBenifit} photo={props.avatar} />
        </View>
        <View style={cards.texts}>
          <Text style={cards.name}>{selectedBenifit.completName}</Text>
          <Text style={cards.detail}>
            {translate('create_pec_select_benifit_birth', selectedBenifit.birth)}
          </Text>
        </View>
      </View>
      <Text style={styles.instruction}>{translate('create_pec_form_info')}</Text>

      <Text role="heading" style={styles.section}>
        {translate('create_pec_benifits_infos_title')}
      </Text>
      <View style={cards.card}>
        <SanteInput
          title={translate('create_pec_phone_input')}
          keyboardType="number-pad"
          isPhoneNumber
          value={form.benifitPhoneNumber}
          onChange={(text) => onChange('benifitPhoneNumber', text)}
          onSubmit={() => emailRef.current?.focus()}
          displayError={hasFault('benifitPhoneNumber')}
          accessibilityLabel="create_pec_phone_input"
        />
        <SanteInput
          title={translate('pec_detail_mail')}
          keyboardType="email-address"
          getRef={emailRef}
          value={form.benifitEmail}
          onChange={(text) => onChange('benifitEmail', text.replace(/\s/g, ''))}
          onSubmit={() => nameRef.current?.focus()}
          displayError={hasFault('benifitEmail')}
          accessibilityLabel="pec_detail_mail"
        />
      </View>

      <Text role="heading" style={styles.section}>
        {translate('create_pec_service')}
      </Text>
      <View style={cards.card}>
        <SanteInput
          title={translate('create_pec_practitioner_name_input')}
          getRef={nameRef}
          value={form.docterName}
          onChange={(text) => onChange('docterName', text)}
          onSubmit={Keyboard.dismiss}
          displayError={hasFault('docterName')}
          accessibilityLabel="create_pec_practitioner_name_input"
        />
        <SanteInput
          type={InputTypes.datePicker}
          title={translate('create_pec_consultation_date_input')}
          value={form.consultationDate}
          onChange={(text) => onChange('consultationDate', text)}
          displayError={hasFault('consultationDate')}
          accessibilityLabel="create_pec_consultation_date_input"
        />
        <SanteChoice
          title={translate('create_pec_service_type')}
          sheetTitle={translate('create_pec_choose_type')}
          choices={props.items.map(({ codeTypePrestataire, typePrestataire }) => ({
            code: codeTypePrestataire,
            label: typePrestataire,
          }))}
          value={form.prestationType}
          onChange={(code) => {
            // The choice is stored at once; only the move to the next field waits.
            onChange('prestationType', code);
            // Focusing straight away would raise the keyboard while the sheet is still closing, so
            // the move waits 400 ms. If the form has been unmounted by then, the ref is null and
            // the optional call does nothing.
            setTimeout(() => fraisRef.current?.focus(), sheetTime);
          }}
          testID="create_pec_service_dropdown_button"
          sheetTestID="create_pec_form_choose_type"
        />
        <SanteInput
          title={translate('create_pec_amount_input')}
          keyboardType="numeric"
          getRef={fraisRef}
          value={form.frais}
          onChange={(text) => onChange('frais', typedAmount(text))}
          onSubmit={Keyboard.dismiss}
          rightText={translate('currency_type')}
          displayError={hasFault('frais')}
          errorText={inputError.frais}
          accessibilityLabel="create_pec_amount_input"
        />
      </View>
      <LightGreenButton
        title={translate('continue')}
        onPress={canProgressToThirdStep(form) ? props.continuePress : undefined}
        testID="create_pec_form_continue_button"
      />
    </FormBody>
  );
}

/**
 * Order matters around the spreads: lineHeight comes after smallParagraph and so replaces any
 * value set there, while marginTop comes before cardTitle and would give way to one.
 */
const styles = StyleSheet.create({
  page: { gap: scale(16), paddingTop: scale(24) },
  instruction: {
    ...text.smallParagraph,
    lineHeight: scale(20),
  },
  section: { marginTop: scale(4), ...text.cardTitle },
});
