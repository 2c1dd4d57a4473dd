/*
 * Shown when the phone number typed already has an account. The visitor can log in, reset the
 * password, or go back to the phone step and give another number; login and reset both receive the
 * number from the form. The last item depends on the journey: during an edit it is a link that
 * drops the edit, otherwise a button that opens the help. Login replaces the navigation root,
 * while the reset is pushed over this screen, so the request is still there on return.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LogoIcon } from '../../../../assets/brand/LogoIcon';
import { KnownClientPicture } from '../../../../assets/requests/KnownClientPicture';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { OnboardingHelp } from '../../../../shared/onboardingHelp/OnboardingHelp';
import { Divider } from '../../../../ui/basics/Divider';
import { GreenButton } from '../../../../ui/buttons/GreenButton';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';
import { FormBody } from '../../../../ui/pages/FormBody';
import { StyledText } from '../../../../ui/styledText/StyledText';
import { accountActions } from '../goToLogin';
import { OfflinePecHeader } from '../parts/OfflinePecHeader';
import type { PecOffline } from '../usePecOffline';

type Props = { journey: PecOffline['journey']; componentId: string };

/** The phone number has an account: whose it is can log in, another one gives another number. */
export function ExistedClient({ journey, componentId }: Props) {
  // The form types the number as nullable, and `accountActions` wants a text, hence the fallback.
  // Both actions are made anew on each render, so they carry the number that the form holds now.
  const { GoTologin, resetPassword } = accountActions(
    componentId,
    journey.form.benifitphoneNumberValue ?? '',
  );
  // The header names the phone step instead of using `journey.back`, so it does not depend on
  // where this page stands in the list of steps. `goTo` leaves a running edit open: the number can
  // be corrected and the recap is still remembered. `leaveEdit` goes further, as it puts back the
  // fields and files from before the edit and then shows the recap.
  return (
    <OfflinePecHeader
      popToPreviousPage={() => journey.goTo('phone')}
      popTestID="pec_offline_allready_existed_account_go_back"
    >
      <FormBody style={styles.page}>
        <View style={styles.pictures}>
          <LogoIcon width={scale(140)} height={scale(55)} />
          <KnownClientPicture width={scale(200)} height={scale(170)} />
        </View>
        <Text
          ref={journey.titleRef}
          role="heading"
          style={styles.title}
          testID="pec_offline_allready_existed_account_title"
        >
          {translate('pec_offline_allready_existed_account_title')}
        </Text>
        <StyledText
          text={translate('pec_offline_allready_existed_account_textInfo')}
          tagStyles={{ boldText: font.bold }}
          style={styles.text}
          testID="pec_offline_allready_existed_account_textInfo"
        />
        <View style={styles.line}>
          <Text
            style={styles.text}
            testID="pec_offline_allready_existed_account_password_forgotten"
          >
            {translate('pec_offline_allready_existed_account_password_forgotten')}
          </Text>
          <Link
            text="pec_offline_allready_existed_account_reset"
            tint={color.carnation}
            onPress={resetPassword}
          />
        </View>
        <GreenButton
          title={translate('pec_offline_allready_existed_account_i_connect')}
          onPress={GoTologin}
          testID="pec_offline_allready_existed_account_i_connect"
        />
        {journey.isUpdating ? (
          <Link
            text="pec_offline_allready_existed_account_cancel_update"
            tint={color.greyishBrown}
            onPress={journey.leaveEdit}
          />
        ) : (
          <Help />
        )}
      </FormBody>
    </OfflinePecHeader>
  );
}

type LinkProps = {
  /**
   * These are translation keys, not words to display. The union makes the compiler refuse a key
   * that is not listed, so a new link starts here.
   */
  text:
    | 'pec_offline_allready_existed_account_reset'
    | 'pec_offline_allready_existed_account_cancel_update';
  tint: string;
  onPress: () => void;
};

/**
 * One key does three jobs: it is translated for the label, is the test ID of the text, and with
 * "_button" added that of the touchable. Renaming a key therefore changes both IDs. Inside this
 * component `text` is the prop and hides the imported text styles of the same name.
 */
const Link = ({ text, tint, onPress }: LinkProps) => (
  <Touchable onPress={onPress} style={[reach, styles.link]} testID={`${text}_button`}>
    <Text style={[styles.linkText, { color: tint }]} testID={text}>
      {translate(text)}
    </Text>
  </Touchable>
);

/** Leads to the call centre. */
function Help() {
  // Kept here because nothing else on the page needs it. An edit shows the cancel link in place of
  // this component, so the state does not exist then.
  const [isOpen, setOpen] = useState(false);
  // `OnboardingHelp` stays mounted beside the button and is shown or hidden by `show`; its
  // callback has to set the state back, or a second press would change nothing.
  return (
    <>
      <Touchable
        onPress={() => setOpen(true)}
        style={[styles.line, styles.help]}
        testID="pec_offline_allready_existed_account_help_button"
      >
        <Icon name="headset" size={scale(22)} color={color.forestGreen} />
        <Divider width={1} height={scale(18)} color={color.silver} />
        <Text style={styles.helpText} testID="pec_offline_allready_existed_account_login_text">
          {translate('login_help')}
        </Text>
      </Touchable>
      <OnboardingHelp show={isOpen} callback={() => setOpen(false)} />
    </>
  );
}

/**
 * `line` serves both the forgotten password row and the help button, so a change to it moves both.
 * It wraps, which lets the reset link drop below a long sentence. The automatic top margin of
 * `help` takes up whatever height is left and pushes the button to the bottom. Its minimum height
 * is a plain number, unlike the scaled sizes around it, to keep the button large enough to touch
 * on small screens.
 */
const styles = StyleSheet.create({
  page: { gap: scale(16) },
  pictures: { alignItems: 'center', gap: scale(12) },
  title: { textAlign: 'center', ...font.bold, fontSize: scale(24), color: color.mineShaft },
  text: {
    textAlign: 'center',
    ...text.label,
    lineHeight: scale(21),
  },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(8),
  },
  link: { alignSelf: 'center' },
  linkText: { ...font.semiBold, fontSize: scale(15), textDecorationLine: 'underline' },
  help: { alignSelf: 'center', minHeight: 44, marginTop: 'auto', paddingHorizontal: scale(12) },
  helpText: { ...font.semiBold, fontSize: scale(15), color: color.greyishBrown },
});
