/*
 * Shows the form for a member's emergency address and phone number. What it displays is made of
 * two layers: the changes in typed, which the owner keeps, laid over the member record read from
 * storage. Each keystroke goes out through onChange and comes back as a new typed, so the fields
 * hold no text of their own. Saving is possible once the record is read, the address is filled in
 * and the typed number has no fault.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SosIcon } from '../../assets/startup/shortcuts/SosIcon';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { text } from '../../core/theme/texts';
import { scale } from '../../core/theme/windowDimensions';
import { Divider } from '../../ui/basics/Divider';
import { LHStyledButton } from '../../ui/buttons/LHStyledButton';
import { InputTypes } from '../../ui/inputs/InputTypes';
import { LHInputs } from '../../ui/inputs/LHInputs';
import { DialogTitle } from '../../ui/layer/Dialog';
import { TextButton } from '../../ui/popups/TextButton';
import { useStoredMember } from '../member/useStoredMember';
import { phoneFault, type SosContactDetails } from './contactDetails';

type Props = {
  /** What the member has changed so far. */
  typed: Partial<SosContactDetails>;
  /**
   * Gets only the field that changed; the owner must merge it into typed, or a change to the phone
   * would drop a typed address.
   */
  onChange: (change: Partial<SosContactDetails>) => void;
  /**
   * Gets both fields in full, whether typed or stored, since saving writes the two together.
   */
  onSave: (contact: SosContactDetails) => void;
  /**
   * Leaves without saving. SosContact closes the sheet and keeps what was typed for the next
   * opening.
   */
  goBack: () => void;
};

/** New at each opening of the sheet: what is stored shows wherever nothing was typed. */
export function UpdateInfoSosView({ typed, onChange, onSave, goBack }: Props) {
  const { adherent } = useStoredMember();
  // A typed empty string counts as an answer, which is why this is ?? and not ||. With
  // '0611111111' stored and the field cleared, typed holds '' and the field stays empty; || would
  // bring the stored number back at once.
  const secondaryAddress = typed.secondaryAddress ?? adherent?.secondaryAddress ?? '';
  const secondaryPhone = typed.secondaryPhone ?? adherent?.secondaryPhone ?? '';
  // Only a typed number is checked. If the member leaves the stored one alone, phoneFault gets ''
  // and returns null, so an old number in another format doesn't block a change of address. A
  // cleared field passes as well, and the member's own phone number is refused.
  const fault = phoneFault(typed.secondaryPhone ?? '', adherent?.phone);
  // Unread, the number that the servers have would be overwritten with none.
  const isReady = adherent !== null && !fault && secondaryAddress.trim() !== '';
  // While isReady is false the button is grey and has no onPress. An address of spaces alone keeps
  // it so, but the trimming serves this check only: the address is saved as typed. A field gets
  // its green border as soon as typed holds it, even when it was emptied. The viewBox shows the 40
  // by 40 part of the icon that starts at 20, 9.
  return (
    <View style={styles.content}>
      <View style={styles.head}>
        <SosIcon viewBox="20 9 40 40" width={scale(60)} height={scale(60)} />
        <DialogTitle style={styles.title}>{translate('lumo_sos_popup_title')}</DialogTitle>
      </View>
      <Divider height={1} color={color.alto} />
      <Text style={styles.description}>{translate('lumo_sos_popup_description')}</Text>
      <View style={styles.fields}>
        <LHInputs
          type={InputTypes.defaultInput}
          label={translate('lumo_sos_popup_input_address_label')}
          value={secondaryAddress}
          onChange={(text) => onChange({ secondaryAddress: text })}
          greenBorder={typed.secondaryAddress !== undefined}
        />
        <LHInputs
          type={InputTypes.defaultInput}
          label={translate('lumo_sos_popup_input_phone_label')}
          placeholder={translate('lumo_sos_popup_input_phone_placeholder')}
          keyboardType="numeric"
          isPhoneNumber
          value={secondaryPhone}
          onChange={(text) => onChange({ secondaryPhone: text })}
          cancelButton
          deleteText={() => onChange({ secondaryPhone: '' })}
          inputError={fault}
          greenBorder={typed.secondaryPhone !== undefined}
        />
      </View>
      <LHStyledButton
        title={translate('lumo_sos_popup_submit')}
        titleColor={isReady ? color.white : color.mineShaft}
        backgroundColor={isReady ? color.forestGreen : color.lightSilver}
        borderColor={isReady ? color.forestGreen : color.lightSilver}
        height={scale(50)}
        onPress={isReady ? () => onSave({ secondaryAddress, secondaryPhone }) : undefined}
      />
      <View style={styles.later}>
        <TextButton
          label={translate('lumo_sos_popup_cancel_button_label')}
          labelStyle={styles.link}
          color={color.greyishBrown}
          onPress={goBack}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: scale(14), paddingHorizontal: scale(20), paddingBottom: scale(20) },
  head: { alignItems: 'center', gap: scale(8) },
  title: { textAlign: 'center', ...text.title },
  description: {
    textAlign: 'center',
    ...text.detail,
    lineHeight: scale(20),
  },
  fields: {
    gap: scale(14),
    padding: scale(14),
    borderWidth: 1,
    borderColor: color.gallery,
    borderRadius: scale(13),
  },
  later: { alignItems: 'center', paddingTop: scale(6) },
  link: { textDecorationLine: 'underline', fontSize: scale(14) },
});
