/*
 * Puts the menu together inside a side drawer: a top with the logo, then a scrolling body with the
 * sections, the video banner and the social networks. It holds no state; the screen that renders
 * it decides through showSideDrawer whether it is open. The same closeDrawer goes to the drawer,
 * to its top and to the entries, which close the menu as part of their action.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { LogoIcon } from '../../../../assets/brand/LogoIcon';
import { VideoLibraryBanner } from '../../../../assets/startup/VideoLibraryBanner';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale, windowDimensions } from '../../../../core/theme/windowDimensions';
import { drawerActions } from '../../../../shared/menus/drawerActions';
import { MenuSections } from '../../../../shared/menus/MenuSections';
import { MenuTop } from '../../../../shared/menus/MenuTop';
import { ParagraphHeading } from '../../../../shared/menus/ParagraphHeading';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { SideDrawer } from '../../../../ui/sideDrawer/SideDrawer';
import { FollowView } from './FollowView';
import { offlineMenuListItemGenerator, sideDrawerOfflineCallBacks } from './offlineMenu';

/**
 * What the entries lead to belongs to the login screen, so it comes in as callbacks; componentId
 * is needed for the entries that push a screen of their own.
 */
type Props = {
  showSideDrawer: boolean;
  closeDrawer: () => void;
  /** The screen under the drawer. */
  componentId: string;
  showOnboardingHelp: () => void;
  showProspecting: () => void;
  onPressVideoTheque: () => void;
};

/** The menu of the login screen, for everybody. */
export function OfflineSideMenu({ showSideDrawer, ...props }: Props) {
  return (
    <SideDrawer visible={showSideDrawer} onClose={props.closeDrawer}>
      <MenuTop closeDrawer={props.closeDrawer}>
        <View style={styles.logo}>
          <LogoIcon color={color.white} width={scale(154)} height={scale(60)} />
        </View>
      </MenuTop>
      <Body {...props} />
    </SideDrawer>
  );
}

/**
 * Takes the props without showSideDrawer, since visibility is settled one level up.
 */
function Body({ closeDrawer, ...props }: Omit<Props, 'showSideDrawer'>) {
  // The arguments go by position, and three of them have the same type: the compiler would not
  // notice if showOnboardingHelp and showProspecting changed places.
  const callbacks = sideDrawerOfflineCallBacks(
    closeDrawer,
    props.componentId,
    props.showOnboardingHelp,
    props.showProspecting,
  );
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
      <MenuSections sections={offlineMenuListItemGenerator(callbacks)} />
      <VideoLibrary closeDrawer={closeDrawer} onPress={props.onPressVideoTheque} />
      <FollowView closeDrawer={closeDrawer} />
    </ScrollView>
  );
}

function VideoLibrary({ closeDrawer, onPress }: { closeDrawer: () => void; onPress: () => void }) {
  // Used twice: as the heading, and as the label of the banner, which is a picture and has no text
  // of its own to be read out.
  const title = translate('side_drawer_user_guide_title');
  return (
    <View>
      <ParagraphHeading title={title} />
      <Touchable
        onPress={drawerActions(closeDrawer).atOnce(AnalyticsTags.menuVideos, onPress)}
        style={styles.banner}
        accessibilityLabel={title}
      >
        <VideoLibraryBanner
          width={windowDimensions.width * 0.78}
          height={windowDimensions.width * 0.2}
        />
      </Touchable>
    </View>
  );
}

/**
 * flexGrow on the content lets the body fill the drawer when the entries are short, which gives
 * FollowView spare height to grow into. With longer content it simply scrolls.
 */
const styles = StyleSheet.create({
  logo: { alignSelf: 'center' },
  body: { flexGrow: 1, paddingTop: scale(16) },
  banner: { alignSelf: 'center', marginVertical: scale(11) },
});
