/*
 * Puts together the login form on its dark ground: back arrow, logo, title, the panel with the
 * fields, and the links for help and a forgotten password. It keeps no state; presses go out
 * through the callbacks, and what the panel needs passes through untouched.
 */
import type { Ref } from 'react';
import { type HostInstance, StyleSheet, Text, View } from 'react-native';
import { LogoIcon } from '../../../assets/brand/LogoIcon';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { ForgetedPasswordButton } from './ForgetedPasswordButton';
import { HelpButton } from './HelpButton';
import { LoginPanel, type LoginPanelProps } from './LoginPanel';

/**
 * Extends the panel's own props, so a prop added to `LoginPanel` reaches it through the spread
 * without a change here. `titleRef` is taken out first and goes to the title, which lets the owner
 * reach that element.
 */
type Props = LoginPanelProps & {
  titleRef: Ref<HostInstance>;
  onBackPressed: () => void;
  onHelpButtonPress: () => void;
  changePwd: () => void;
};

/** Where a member types the phone number and the password, or only the password. */
export const KeycloakView = ({ titleRef, ...props }: Props) => (
  <View style={styles.view}>
    <View style={styles.back}>
      <BackArrow onPress={props.onBackPressed} size={28} isOnMargin />
    </View>
    <LogoIcon color={color.white} width={scale(150)} height={scale(58)} style={styles.logo} />
    <View>
      <Text ref={titleRef} role="heading" style={styles.title}>
        {translate('login_keycloak_title')}
      </Text>
      <Text style={styles.description}>{translate('login_keycloak_description')}</Text>
    </View>
    <LoginPanel {...props} />
    <View style={styles.foot}>
      <HelpButton callback={props.onHelpButtonPress} />
      <ForgetedPasswordButton callback={props.changePwd} />
    </View>
  </View>
);

/**
 * The foot may wrap: when long translations or large letters don't fit side by side, the second
 * link moves to a line of its own.
 */
const styles = StyleSheet.create({
  view: { gap: verticalScale(24) },
  back: { alignSelf: 'flex-start' },
  logo: { alignSelf: 'center' },
  title: {
    ...font.bold,
    fontSize: scale(28),
    lineHeight: scale(36),
    color: color.white,
  },
  description: { ...font.regular, fontSize: scale(15), color: color.white },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: scale(16),
  },
});
