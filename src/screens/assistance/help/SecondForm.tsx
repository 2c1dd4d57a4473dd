/*
 * Lets the member choose phone, e-mail or both, and shows the number and address that would be
 * used. The ticks come from `form`, the values from `contact`. The mail channel alone has a
 * replacement, `AddMail`, for a member without an address. Both pencils and `AddMail` end in
 * `showUpdateFormInput`, while ticks go through `onChange`.
 */
import { StyleSheet, Text } from 'react-native';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { Divider } from '../../../ui/basics/Divider';
import { GreenButton } from '../../../ui/buttons/GreenButton';
import { FormPanel } from '../../../ui/pages/FormPanel';
import { AddMail, Channel } from './Channel';
import { type contactOf, type HelpForm, step2StatesNotEmpty } from './helpRules';
import type { InputToUpdate } from './UpdateModal';

type Props = {
  form: HelpForm;
  /**
   * What was entered for this request goes before the record: with '0700000000' in the form and
   * '0600000001' on record, the first is shown. Null if neither has a value.
   */
  contact: ReturnType<typeof contactOf>;
  /**
   * The two ticks are independent: both together become 'BOTH' in `channelOf`, and with neither
   * `step2StatesNotEmpty` keeps the button from being ready.
   */
  onChange: (channel: 'isPhoneSelected' | 'isMailSelected', isSelected: boolean) => void;
  /** Asks for another number or address. */
  showUpdateFormInput: (input: InputToUpdate) => void;
  onButtonPress: () => void;
};

/** How the member wants to be answered. */
export const SecondForm = ({ form, contact, onChange, showUpdateFormInput, ...props }: Props) => (
  <>
    <FormPanel>
      <Text style={styles.title}>{translate('help_section_contact_by_title')}</Text>
      <Divider height={1} color={color.alto} />
      <Channel
        icon="phone"
        caption="help_section_contact_by_phone"
        value={contact.phoneNumber}
        isSelected={form.isPhoneSelected}
        onChange={(isSelected) => onChange('isPhoneSelected', isSelected)}
        update={showUpdateFormInput}
        events={{
          untick: AnalyticsTags.helpSectionPhoneSelected,
          edit: AnalyticsTags.helpSectionEditPhone,
        }}
      />
      <Divider height={1} color={color.alto} />
      <Channel
        icon="email-outline"
        caption="help_section_contact_by_mail"
        value={contact.mail}
        isSelected={form.isMailSelected}
        onChange={(isSelected) => onChange('isMailSelected', isSelected)}
        update={showUpdateFormInput}
        events={{
          untick: AnalyticsTags.helpSectionEmailSelected,
          edit: AnalyticsTags.helpSectionEditMail,
        }}
        missing={<AddMail update={showUpdateFormInput} />}
      />
    </FormPanel>
    <GreenButton
      title={translate('help_section_send_button')}
      isReady={step2StatesNotEmpty(form)}
      onPress={props.onButtonPress}
      testID="help_section_send"
    />
  </>
);

const styles = StyleSheet.create({
  title: text.entry,
});
