/*
 * Gathers the three input families, `LHInputs`, `ZaziDorivInput` and `SanteInput`, in their
 * various types and states. Each group is a component with its own state, so typing in one doesn't
 * render the others again. The fields are controlled: they get a value and hand changes back
 * through a setter. Some share one value on purpose or show an error at all times, so that several
 * looks can be seen without typing.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../core/i18n/translate';
import { color } from '../core/theme/color';
import { SanteInput } from '../screens/requests/kit/SanteInput';
import type { BottomSheetHandle } from '../ui/bottomSheet/BottomSheet';
import { Touchable } from '../ui/buttons/Touchable';
import { Icon } from '../ui/icon/Icon';
import { InputTypes } from '../ui/inputs/InputTypes';
import { LHInputs } from '../ui/inputs/LHInputs';
import { ZaziDorivInput } from '../ui/inputs/ZaziDorivInput';

/**
 * Feeds both dropdowns. Labels double as the identity of a choice, compared with the chosen
 * motive, so they must be unique.
 */
const motives = ['Radiologie', 'Analyses', 'Consultation', 'Hospitalisation', 'Optique', 'Soins'];

export default function Inputs() {
  return (
    <>
      <Text style={styles.heading}>LHInputs</Text>
      <TextFields />
      <DateFields />
      <PasswordFields />
      <DropdownFields />
      <TextArea />
      <Text style={styles.heading}>ZaziDorivInput</Text>
      <AccountFields />
      <Text style={styles.heading}>SanteInput</Text>
      <RequestFields />
    </>
  );
}

function TextFields() {
  // Two fields use this value, the doctor one and the search one with the magnifier, so typing in
  // either changes both. Typing exactly `x` brings up the error on the first; `xy` removes it
  // again.
  const [doctor, setDoctor] = useState<string | null>(null);
  // Starts filled in, and its field shows its error whatever the value is. Deleting sets an empty
  // string, whereas null is the state of a field not yet touched.
  const [fees, setFees] = useState<string | null>('350.50');
  // Bound to the multiline field, whose height is fixed at 110 and which is limited to 500
  // characters.
  const [message, setMessage] = useState<string | null>(null);
  return (
    <>
      <LHInputs
        type={InputTypes.defaultInput}
        label={translate('create-amc-second-step-type-doctor-label')}
        placeholder={translate('medical_appointment_doctor_list_search')}
        value={doctor}
        onChange={setDoctor}
        greenBorder
        cancelButton
        deleteText={() => setDoctor('')}
        inputError={doctor === 'x' ? translate('input_error_is_empty') : null}
        accessibilityLabel="doctor"
      />
      <LHInputs
        type={InputTypes.defaultInput}
        label={translate('create-amc-second-step-frais')}
        value={fees}
        onChange={setFees}
        keyboardType="numeric"
        isFrais
        cancelButton
        deleteText={() => setFees('')}
        inputError={translate('input_error_invalid_engaged_fees')}
        accessibilityLabel="fees"
      />
      <LHInputs
        type={InputTypes.defaultInput}
        placeholder={translate('app_faq_page_search_bar_placeholder')}
        value={doctor}
        onChange={setDoctor}
        LeftIcon={<Icon name="magnify" size={18} color={color.grey} />}
      />
      <LHInputs
        type={InputTypes.defaultInput}
        label={translate('help_section_first_message_input')}
        value={message}
        onChange={setMessage}
        multiline
        maxLength={500}
        style={{ height: 110 }}
        greenBorder
        accessibilityLabel="message"
      />
      <LHInputs
        type={InputTypes.defaultInput}
        label="Lecture seule"
        value="D-2026-0457"
        onChange={() => undefined}
        editable={false}
      />
    </>
  );
}

function DateFields() {
  // Starts without a date, to show the empty look, while the birth date below starts filled and
  // has a permanent error.
  const [care, setCare] = useState<string | null>(null);
  // Passed and stored as text, in the same form as this start value; no conversion to a `Date`
  // happens here.
  const [birth, setBirth] = useState<string | null>('05-03-1984');
  return (
    <>
      <LHInputs
        type={InputTypes.datePicker}
        label={translate('create-amc-second-step-type-consultation-date')}
        value={care}
        onChange={setCare}
        minDays={89}
        greenBorder
        accessibilityLabel="care_date"
      />
      <LHInputs
        type={InputTypes.datePicker}
        value={birth}
        onChange={setBirth}
        minDays={365100}
        inputError={translate('input_invalid_date')}
        accessibilityLabel="birth_date"
      />
    </>
  );
}

function PasswordFields() {
  const [password, setPassword] = useState<string | null>('Soleil2026');
  // Goes unchanged into `showInputValue`, and `showInputText` flips it.
  const [isMasked, setMasked] = useState(true);
  // Spread into both password fields, so they share one value and one mask: typing in or unmasking
  // one does the same to the other. They differ only in the props written after the spread, and
  // those would win over a prop of the same name here.
  const common = {
    type: InputTypes.password,
    label: translate('change_temporary_password_create_password'),
    value: password,
    onChange: setPassword,
    showInputValue: isMasked,
    // Reads the value of the current render, which is enough because `common` is rebuilt on each
    // one.
    showInputText: () => setMasked(!isMasked),
    isNew: true,
  };
  return (
    <>
      <LHInputs {...common} accessibilityLabel="new" />
      <LHInputs {...common} inputError={translate('input_error_invalid_confirm_password')} />
    </>
  );
}

function DropdownFields() {
  // Given as `selectRef` to the first dropdown only. The second opens the same sheet, because
  // `openTypeList` comes to it through `common`.
  const sheet = useRef<BottomSheetHandle>(null);
  const [motive, setMotive] = useState<string | null>(null);
  // Counts selections, not changes: choosing `Soins` twice leaves the motive as it is but raises
  // the count by 2.
  const [choices, setChoices] = useState(0);
  // Rebuilt on each render so that the items follow the motive. With `Analyses` chosen, the second
  // of the six items has `value` true and the others false; before a choice, all are false.
  const common = {
    type: InputTypes.dropdown,
    label: translate('create-amc-second-step-type-input-label'),
    placeholder: 'Sélectionner',
    selectedType: motive,
    selectTitle: 'Nature du soin',
    selectItems: motives.map((label) => ({ label, value: label === motive })),
    openTypeList: () => sheet.current?.open(),
    // Only records the choice; closing the sheet is not done here, unlike in `RequestFields`,
    // where the handler closes it itself.
    select(label: string) {
      setMotive(label);
      setChoices((count) => count + 1);
    },
  };
  return (
    <>
      <LHInputs {...common} selectRef={sheet} accessibilityLabel="care" />
      <Text>Choix : {choices}</Text>
      <LHInputs
        {...common}
        selectedIcon={<Icon name="phone" size={18} color={color.grey} />}
        inputError={translate('input_error_is_empty')}
      />
    </>
  );
}

/**
 * Starts at null, so the placeholder has an empty field to appear in.
 */
function TextArea() {
  const [comment, setComment] = useState<string | null>(null);
  return (
    <LHInputs
      type={InputTypes.textArea}
      value={comment}
      onChange={setComment}
      placeholder={translate('csat_and_nps_text_area_placeholder')}
    />
  );
}

function AccountFields() {
  // The error depends on the whole text: `1` shows it, while `12` clears it. That lets both looks
  // be reached with a key press or two.
  const [phone, setPhone] = useState<string | null>(null);
  const [birth, setBirth] = useState<string | null>(null);
  // Shared by both password fields below, together with the mask. One shows its error text and the
  // other has `hideErrorLabel`, so the same state can be compared with and without the message.
  const [password, setPassword] = useState<string | null>('Soleil2026');
  const [isMasked, setMasked] = useState(true);
  return (
    <View>
      <ZaziDorivInput
        type={InputTypes.defaultInput}
        label={translate('login_keycloak_username')}
        placeholder={translate('phone_number_placeholder')}
        value={phone}
        onChange={setPhone}
        keyboardType="numeric"
        maxLength={10}
        inputError={phone === '1' ? translate('input_error_invalid_gsm_phone_number') : null}
        accessibilityLabel="account_phone"
        errorAccessibilityLabel="account_phone_error"
      />
      <ZaziDorivInput
        type={InputTypes.datePicker}
        label={translate('sign-up-first-step-birth-date-label')}
        value={birth}
        onChange={setBirth}
        accessibilityLabel="account_birth"
      />
      <ZaziDorivInput
        type={InputTypes.password}
        label={translate('login_keycloak_password')}
        value={password}
        onChange={setPassword}
        showInputValue={isMasked}
        showInputText={() => setMasked(!isMasked)}
        inputError={translate('input_error_invalid_password_regex')}
        accessibilityLabel="account_password"
      />
      <ZaziDorivInput
        type={InputTypes.password}
        value={password}
        onChange={setPassword}
        showInputValue={isMasked}
        showInputText={() => setMasked(!isMasked)}
        inputError="Une erreur"
        hideErrorLabel
      />
    </View>
  );
}

function RequestFields() {
  // Tied to the dropdown through `selectRef`, while the line that shows the motive opens it. The
  // two are separate elements, so the ref is their only link.
  const sheet = useRef<BottomSheetHandle>(null);
  // Starts on an entry of `motives`, so the sheet has a marked item from the start. A start value
  // outside that list would mark none.
  const [motive, setMotive] = useState<string | null>('Analyses');
  // Null at first, which doesn't count as an error; only a cleared date does.
  const [date, setDate] = useState<string | null>(null);
  // Shared by the plain field and the one in error, so an edit in either appears in both.
  const [amount, setAmount] = useState<string | null>('1200');
  return (
    <>
      <SanteInput
        title={translate('create_pec_amount_input')}
        value={amount}
        onChange={setAmount}
        keyboardType="numeric"
        rightText={translate('currency_type')}
        accessibilityLabel="request_amount"
      />
      <SanteInput title="En erreur" value={amount} onChange={setAmount} displayError />
      <SanteInput
        type={InputTypes.datePicker}
        title={translate('create_pec_consultation_date_input')}
        value={date}
        onChange={setDate}
        displayError={date === ''}
        accessibilityLabel="request_date"
      />
      <Touchable onPress={() => sheet.current?.open()}>
        <Text style={styles.heading}>Motif : {motive}</Text>
      </Touchable>
      <SanteInput
        type={InputTypes.dropdown}
        selectRef={sheet}
        selectTitle={translate('cancel_pec_choose_motif')}
        items={motives.map((label) => ({ label, value: label === motive }))}
        select={(label) => {
          setMotive(label);
          // Needed here because the choice itself only updates the motive; the optional call
          // covers a sheet that isn't mounted.
          sheet.current?.close();
        }}
        accessibilityLabel="request_motive"
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { fontFamily: 'Barlow-Bold', fontSize: 20, paddingVertical: 8 },
});
