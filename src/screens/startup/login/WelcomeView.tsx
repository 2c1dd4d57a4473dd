/*
 * Lays out the first view from top to bottom: the menu button, a greeting with the logo, the two
 * ways in, the shortcuts and the help. It has no state and decides nothing; each press goes to a
 * callback from its owner. Props it does not name itself travel on to `RaccourciesCard` unchanged.
 */
import type { ReactNode, Ref } from 'react';
import { type HostInstance, StyleSheet, Text, View } from 'react-native';
import { LogoIcon } from '../../../assets/brand/LogoIcon';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { reach } from '../../../ui/buttons/reach';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { HelpButton } from './HelpButton';
import { LoginButton, loginButtonTypes } from './LoginButton';
import { RaccourciesCard, type RaccourciesCardProps } from './RaccourciesCard';

/**
 * Built on the props of the shortcuts, so a new one there is asked of this view's owner and passed
 * through the rest spread. A new prop for this view itself has to be destructured, or it ends up
 * in the card.
 */
type Props = RaccourciesCardProps & {
  /**
   * Put on the heading, so that the owner can reach the title's native view.
   */
  titleRef: Ref<HostInstance>;
  openSideDrawer: () => void;
  signIn: () => void;
  signUp: () => void;
  onHelpButtonPress: () => void;
};

/** Meets everybody who is not logged in. */
export const WelcomeView = ({
  titleRef,
  openSideDrawer,
  signIn,
  signUp,
  onHelpButtonPress,
  ...shortcuts
}: Props) => (
  <View style={styles.view}>
    <Touchable onPress={openSideDrawer} style={styles.menu} accessibilityLabel={translate('menu')}>
      <Icon name="menu" size={scale(28)} color={color.white} />
    </Touchable>
    <View style={styles.greeting}>
      <Text ref={titleRef} role="heading" style={styles.title}>
        {translate('login_title')}
      </Text>
      <Text style={styles.description}>{translate('login_description')}</Text>
      <LogoIcon color={color.white} width={scale(150)} height={scale(58)} style={styles.logo} />
    </View>
    <View style={styles.ways}>
      <Way caption="login_connect_title">
        <LoginButton type={loginButtonTypes.signIn} callback={signIn} />
      </Way>
      <Way caption="login_subscribe_title">
        <LoginButton type={loginButtonTypes.signUp} callback={signUp} />
      </Way>
    </View>
    <RaccourciesCard {...shortcuts} />
    <View style={styles.help}>
      <HelpButton callback={onHelpButtonPress} />
    </View>
  </View>
);

/**
 * Takes the caption as a text key and translates it here. The button comes in as `children`, so
 * caption and button stay together with a smaller gap than the one between the two ways.
 */
const Way = ({ caption, children }: { caption: TextKey; children: ReactNode }) => (
  <View style={styles.way}>
    <Text style={styles.caption}>{translate(caption)}</Text>
    {children}
  </View>
);

/**
 * `space-between` shares out spare height among the five blocks, and `gap` keeps them apart when
 * there is none. `marginStart` overrides the start side of the margin that `reach` brings: if that
 * were −10, the button would stand at −13.5 at a scale of one.
 */
const styles = StyleSheet.create({
  view: { flexGrow: 1, justifyContent: 'space-between', gap: verticalScale(12) },
  // The lines of the drawing, not the room around them, stand on the margin.
  menu: { ...reach, alignSelf: 'flex-start', marginStart: reach.margin - scale(3.5) },
  greeting: { alignItems: 'center' },
  title: {
    ...font.bold,
    fontSize: scale(32),
    lineHeight: scale(40),
    color: color.white,
  },
  description: { textAlign: 'center', ...font.regular, fontSize: scale(16), color: color.white },
  logo: { marginTop: verticalScale(24) },
  ways: { gap: verticalScale(18) },
  way: { gap: scale(8) },
  caption: text.onColor,
  help: { alignItems: 'center' },
});
