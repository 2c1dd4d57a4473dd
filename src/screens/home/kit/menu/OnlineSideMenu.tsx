/*
 * Draws a member's side drawer: the profile header on top, the scrolling entries in the middle and
 * the logout bar below them, outside the scroll view. The props come in flat and are spread over
 * the three parts, which take from them what they need. The body first binds the actions to the
 * drawer and to the dashboard with `sideDrawerCallBacks`, then hands them to
 * `menuListItemGenerator`, which picks the entries. No state is kept here: the owner decides
 * through `showSideDrawer` whether the drawer is open, and `closeDrawer` asks it to change that.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { translate } from '../../../../core/i18n/translate';
import type { Adherent } from '../../../../core/server/records/member';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { drawerActions } from '../../../../shared/menus/drawerActions';
import { MenuSections } from '../../../../shared/menus/MenuSections';
import { menuMargin } from '../../../../shared/menus/menuMargin';
import { ParagraphHeading } from '../../../../shared/menus/ParagraphHeading';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';
import { SideDrawer } from '../../../../ui/sideDrawer/SideDrawer';
import { CertificateButton } from '../dashboard/CertificateButton';
import { menuListItemGenerator } from './menuListItemGenerator';
import { ProfileHeader, type ProfileHeaderProps } from './ProfileHeader';
import { type HomeData, type ScreenCallbacks, sideDrawerCallBacks } from './sideDrawerCallBacks';

type Props = ProfileHeaderProps & {
  showSideDrawer: boolean;
  /** The dashboard under the drawer, and what the entries do there. */
  componentId: string;
  /**
   * Missing optional callbacks are tolerated: the entry behind one then closes the drawer and does
   * no more.
   */
  screen: ScreenCallbacks;
  userInfo: Adherent;
  /**
   * With null the entry for the bank account is left out; the rest of the menu does not depend on
   * it.
   */
  homeData: HomeData | null;
  /** Chooses the entries. */
  contractType: string;
  /**
   * Runs through `onceClosed`, so not in the same moment as the tap.
   */
  downloadLettreAffiliation: () => void;
  logOut: () => void;
  /**
   * Handed on to the help screen, which gets it as an input and can call it later.
   */
  reload: () => void;
};

/** The menu of a member. */
export const OnlineSideMenu = ({ showSideDrawer, ...props }: Props) => (
  <SideDrawer visible={showSideDrawer} onClose={props.closeDrawer}>
    <ProfileHeader {...props} />
    <Body {...props} />
    <LogoutBar {...props} />
  </SideDrawer>
);

/**
 * Builds the callbacks anew on each render, so that the entries carry the `homeData` and
 * `userInfo` of that render. Keeping them from an earlier one would open the bank account screen
 * with old data.
 */
function Body({ closeDrawer, homeData, ...props }: Omit<Props, 'showSideDrawer'>) {
  const { screen, componentId, userInfo, reload, contractType } = props;
  const member = { homeData, userInfo, reload };
  const callbacks = sideDrawerCallBacks(closeDrawer, componentId, screen, member);
  const { onceClosed } = drawerActions(closeDrawer);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
      <ParagraphHeading title={translate('side_drawer_membership_certificate_title')} />
      <View style={styles.certificate}>
        <CertificateButton
          onPress={onceClosed(AnalyticsTags.menuCertif, props.downloadLettreAffiliation)}
        />
      </View>
      <MenuSections sections={menuListItemGenerator(callbacks, homeData, contractType)} />
    </ScrollView>
  );
}

/**
 * Logs out through `onceClosed`, so the tag and the closing come first and `logOut` follows after
 * the wait. The bottom inset is added to the bar's own padding, which lets its background reach
 * the screen's edge while the label stays above the system's area: an inset of 34 gives 34 +
 * `scale(14)`.
 */
function LogoutBar({ closeDrawer, logOut }: Pick<Props, 'closeDrawer' | 'logOut'>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Touchable
      onPress={drawerActions(closeDrawer).onceClosed(AnalyticsTags.menuLogout, logOut)}
      style={[styles.logout, { paddingBottom: bottom + scale(14) }]}
    >
      <Icon name="power" size={scale(22)} color={color.yellow} />
      <Text style={styles.logoutLabel}>{translate('side_drawer_logout')}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  body: { paddingBottom: scale(20) },
  certificate: { marginTop: scale(14), marginHorizontal: menuMargin },
  logout: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    paddingTop: scale(14),
    paddingHorizontal: menuMargin,
    borderTopWidth: 1,
    borderTopColor: color.yellow,
    backgroundColor: color.flushOrangeWithOpacity,
  },
  logoutLabel: {
    ...font.bold,
    fontSize: scale(15),
    textTransform: 'uppercase',
    color: color.yellow,
  },
});
