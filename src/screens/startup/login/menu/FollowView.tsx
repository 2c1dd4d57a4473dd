/*
 * Draws the last block of the menu: a heading and a row of icon buttons over a picture that fills
 * the block. The buttons come from one table, whose icon names serve both as glyph and as key of
 * the link to open. A press goes through the drawer actions, so it is tagged and closes the drawer
 * before the page opens.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { appFollowLink } from '../../../../core/i18n/publisher';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale, windowDimensions } from '../../../../core/theme/windowDimensions';
import { openUrl } from '../../../../platform/links';
import { drawerActions } from '../../../../shared/menus/drawerActions';
import { ParagraphHeading } from '../../../../shared/menus/ParagraphHeading';
import { BackgroundImage } from '../../../../ui/basics/BackgroundImage';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';

/**
 * The const assertion keeps the icon names literal, so that they can index appFollowLink; as plain
 * strings they would not fit a lookup with fixed keys.
 */
const networks = [
  { icon: 'linkedin', name: 'LinkedIn' },
  { icon: 'facebook', name: 'Facebook' },
  { icon: 'youtube', name: 'YouTube' },
  { icon: 'instagram', name: 'Instagram' },
] as const;

/** The publisher's pages on social networks, at the foot of the menu. */
export function FollowView({ closeDrawer }: { closeDrawer: () => void }) {
  const { atOnce } = drawerActions(closeDrawer);
  // The larger of the two paddings wins, they are not added: with an inset of 34 and scale(16) at
  // 16 the padding is 34, with no inset it is 16.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.block, { paddingBottom: Math.max(bottom, scale(16)) }]}>
      <View style={styles.picture}>
        <BackgroundImage />
      </View>
      <ParagraphHeading title={translate('side_drawer_follow_us_title')} />
      <View style={styles.row}>
        {networks.map(({ icon, name }) => (
          <Touchable
            key={icon}
            onPress={atOnce(
              AnalyticsTags.menuSocialNetwork,
              () => void openUrl({ page: appFollowLink[icon] }),
            )}
            style={styles.button}
            accessibilityLabel={name}
          >
            <Icon name={icon} size={scale(22)} color={color.greyishBrown} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The block grows into the height left over in the menu. The picture has the size of the whole
 * window but hangs from the bottom of the block, and the hidden overflow cuts off what sticks out
 * above. Buttons don't shrink below 44: if scale(44) gave 40, they would still measure 44.
 */
const styles = StyleSheet.create({
  block: { flexGrow: 1, overflow: 'hidden' },
  // Its lower end, where the hills are.
  picture: { position: 'absolute', bottom: 0, start: 0, ...windowDimensions },
  row: { flexDirection: 'row', justifyContent: 'space-around', paddingHorizontal: scale(10) },
  button: {
    width: Math.max(scale(44), 44),
    height: Math.max(scale(44), 44),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
