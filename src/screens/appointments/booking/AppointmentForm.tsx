/*
 * Draws the visitor's or member's details under the slot they have chosen. The form's state lives
 * in `booking`: each field reads from `form`, writes through `onChange` by name and shows its own
 * entry of `inputError`. The button is ready when `statesNotEmpty(form)` says so, and sends with
 * `booking.onSend`. The choice of a reason and the legal notice appear only where they apply.
 */
import { useRef } from 'react';
import { StyleSheet, Text, type TextInputInstance, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { DoctorProfile } from '../../../core/server/records/appointments';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { LegalNoticeAcceptance } from '../../../ui/consent/LegalNoticeAcceptance';
import { ChoiceField } from '../../../ui/inputs/ChoiceField';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../ui/inputs/LHInputs';
import { FormBody } from '../../../ui/pages/FormBody';
import { FormPanel } from '../../../ui/pages/FormPanel';
import { MainButton } from '../kit/MainButton';
import { type Slot, statesNotEmpty } from './bookingRules';
import { ChosenSlot } from './ChosenSlot';
import type { Booking } from './useCreateAppointment';

/**
 * `doctor` and `slot` come apart from `booking`, where they can still be null: `CreateAppointment`
 * draws this form only when it has both. `componentId` is needed just for the legal notice.
 */
type Props = { booking: Booking; doctor: DoctorProfile; slot: Slot; componentId: string };

/** Who comes, and why. */
export function AppointmentForm({ booking, doctor, slot, componentId }: Props) {
  // Clearing the name stores null, while clearing the phone number stores an empty string.
  // Whatever reads `form.fullName` must therefore take null as well as text.
  const { form, inputError, onChange } = booking;
  // The submit key of the name field moves on to the phone number through this ref. The number pad
  // of that second field is given no submit handler.
  const phoneField = useRef<TextInputInstance>(null);
  // A doctor without a list and one with an empty list are treated alike: the choice of a reason
  // is left out. Otherwise the name is both the code and the label, so a reason called "A" becomes
  // `{ code: "A", label: "A" }` and `selectedReason` holds "A" itself. Names must differ for the
  // choices to be told apart.
  const reasons = doctor.reasons ?? [];
  return (
    <FormBody inputError={inputError} style={styles.content}>
      <ChosenSlot slot={slot} />
      <Text style={styles.description}>{translate('doctor_detail_screen_form_description')}</Text>
      <FormPanel>
        <LHInputs
          type={InputTypes.defaultInput}
          label={translate('doctor_detail_screen_form_full_name')}
          value={form.fullName}
          onChange={(text) => onChange('fullName', text)}
          cancelButton
          deleteText={() => onChange('fullName', null)}
          inputError={inputError.fullName}
          onSubmitEditing={() => phoneField.current?.focus()}
          greenBorder
        />
        <LHInputs
          type={InputTypes.defaultInput}
          label={translate('doctor_detail_screen_form_phone')}
          value={form.phoneNumber}
          onChange={(text) => onChange('phoneNumber', text)}
          cancelButton
          deleteText={() => onChange('phoneNumber', '')}
          inputError={inputError.phoneNumber}
          inputRef={phoneField}
          isPhoneNumber
          keyboardType="number-pad"
          greenBorder
        />
        {reasons.length > 0 && (
          <ChoiceField
            label={translate('doctor_detail_screen_form_reason')}
            choices={reasons.map(({ name }) => ({ code: name, label: name }))}
            value={form.selectedReason}
            onChange={(name) => onChange('selectedReason', name)}
            placeholder={translate('doctor_detail_screen_form_reason_placeholder')}
            sheetTitle={translate('doctor_detail_screen_form_reason_placeholder')}
            inputError={inputError.selectedReason}
          />
        )}
        <View>
          <LHInputs
            type={InputTypes.defaultInput}
            label={translate('doctor_detail_screen_form_comment')}
            value={form.comment}
            onChange={(text) => onChange('comment', text)}
            multiline
            greenBorder
            style={styles.comment}
          />
          {/* Brings its own distance. */}
          {!booking.isConnectedUser && (
            <LegalNoticeAcceptance
              componentId={componentId}
              acceptedLegalNotice={form.acceptedLegalNotice}
              onChange={onChange}
              checkBoxOnly
            />
          )}
        </View>
      </FormPanel>
      <View style={styles.button}>
        <MainButton
          title="doctor_detail_screen_form_confirm_button"
          isReady={statesNotEmpty(form)}
          onPress={booking.onSend}
        />
      </View>
    </FormBody>
  );
}

/**
 * The order within an entry matters: `lineHeight` and `fontSize` come after the spread so that
 * they replace what the shared text or font may bring.
 */
const styles = StyleSheet.create({
  content: { gap: scale(20), paddingTop: scale(20) },
  description: {
    ...text.label,
    lineHeight: scale(21),
  },
  comment: { height: scale(110), ...font.medium, fontSize: scale(15) },
  button: { alignItems: 'center' },
});
