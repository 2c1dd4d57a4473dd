/*
 * Draws the first step of the change of login: the present login as plain text, and an input for
 * the number that replaces it. No state is kept here; the value, the error and the handlers all
 * come from the `change` object of useChangeUserIds. The button and the input's submit both call
 * `sendCode`. As `canSend` is handed to FormStep alone, a submit from the input relies on the
 * validation within `sendCode`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { ZaziDorivInput } from '../../../ui/inputs/ZaziDorivInput';
import { StyledText } from '../../../ui/styledText/StyledText';
import { FormStep } from '../kit/page/FormStep';
import { NeedHelp } from '../kit/page/NeedHelp';
import type { HelpSheet } from '../kit/page/StepCard';
import type { UserIdsChange } from './useChangeUserIds';

/** Shows the login, and asks for the phone number that is to take its place. */
export const ChangeUserIdsForm = ({ change }: { change: UserIdsChange }) => (
  <>
    <FormStep
      title="change_ids_form_title"
      text="change_ids_form_subtitle"
      help={ChangeIdsInfoSheet}
      button="registration_confirm_datepicker"
      isReady={change.canSend}
      onPress={change.sendCode}
    >
      <CurrentId login={change.form.currentId} />
      <ZaziDorivInput
        type={InputTypes.defaultInput}
        isPhoneNumber
        autoComplete="tel"
        keyboardType="number-pad"
        label={translate('change_ids_form_new_id_label')}
        placeholder={translate('phone_number_placeholder')}
        value={change.form.newId}
        onChange={change.onChange}
        onSubmit={change.sendCode}
        inputError={change.inputError.newId}
      />
    </FormStep>
    <NeedHelp event={AnalyticsTags.changeIdsNeedHelp} />
  </>
);

/**
 * `login` is null until it has been read from the phone, and stays so when it can't be told. React
 * then draws no text, and the pill keeps its place thanks to its fixed height.
 */
const CurrentId = ({ login }: { login: string | null }) => (
  <View style={styles.current}>
    <StyledText
      text={translate('change_ids_form_id_label')}
      tagStyles={{ star: { color: color.red } }}
      style={styles.label}
    />
    <View style={styles.pill}>
      <Text style={styles.login}>{login}</Text>
    </View>
  </View>
);

/**
 * Stands below the form that uses it, which works because the form reads it on render, after the
 * whole module has been evaluated.
 */
const ChangeIdsInfoSheet: HelpSheet = {
  title: 'sign_up_account_creation_info_sheet_title',
  texts: [['text', 'change_ids_info_sheet_content']],
  height: verticalScale(400),
};

/**
 * The pill's radius is half its height, 20 to 40, which makes its ends round. Change both
 * together.
 */
const styles = StyleSheet.create({
  current: { gap: scale(14), marginBottom: scale(24) },
  label: {
    marginStart: scale(4),
    ...font.medium,
    fontSize: scale(12),
    color: color.forestGreen,
  },
  pill: {
    justifyContent: 'center',
    height: scale(40),
    paddingHorizontal: scale(16),
    borderRadius: scale(20),
    backgroundColor: color.lightGrey,
  },
  login: { ...font.semiBold, fontSize: scale(15), color: color.emperor },
});
