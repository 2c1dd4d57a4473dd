/*
 * Draws the green bar over a dashboard: the menu button on one side, the logo in the middle,
 * notifications and logout on the other. It keeps no state and decides nothing itself; a press
 * goes straight to the callback given for it. The three buttons share one small component, which
 * sets the touch area, the icon's size and the count.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LogoIcon } from '../../../../assets/brand/LogoIcon';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { CountBadge } from '../../../../ui/headers/CountBadge';
import type { IconName } from '../../../../ui/icon/glyphs';
import { Icon } from '../../../../ui/icon/Icon';
import { pageMargin } from './pageMargin';

type Props = {
  /**
   * While this is null the menu button is left out, but its side of the bar keeps its width, so
   * the logo doesn't jump when the record arrives.
   */
  benifit: BenifitRecord | null;
  /** How many notifications the member has not seen. */
  badge: number;
  openMenu: () => void;
  showNotif: () => void;
  logout: () => void;
};

/** The bar that stays at the top of a dashboard. */
export function Header({ benifit, badge, openMenu, showNotif, logout }: Props) {
  // The height that the status bar or a notch takes. It becomes padding inside the bar, so the
  // green reaches the window's upper edge while the buttons stay below it.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.side}>
        {benifit && (
          <HeaderButton
            icon="menu"
            label={translate('menu')}
            onPress={openMenu}
            testID="menu_button"
          />
        )}
      </View>
      <LogoIcon color={color.white} width={scale(84)} height={scale(33)} />
      <View style={[styles.side, styles.end]}>
        <HeaderButton
          icon="bell-outline"
          label={`${translate('home_notification_title')} ${badge || ''}`.trim()}
          onPress={showNotif}
          testID="notification_button"
          badge={badge}
        />
        <HeaderButton
          icon="power"
          label={translate('side_drawer_logout')}
          onPress={logout}
          testID="logout_button"
        />
      </View>
    </View>
  );
}

type ButtonProps = {
  icon: IconName;
  /**
   * Names the button for screen readers, as it shows an icon and no words. The bell adds its
   * count: with 3 the title is followed by "3", with 0 the count becomes an empty string and
   * `trim` drops the space before it.
   */
  label: string;
  onPress: () => void;
  testID: string;
  /**
   * Given for the bell only; the other buttons fall back to 0.
   */
  badge?: number;
};

const HeaderButton = ({ icon, label, onPress, testID, badge = 0 }: ButtonProps) => (
  <Touchable onPress={onPress} style={reach} accessibilityLabel={label} testID={testID}>
    <Icon name={icon} size={scale(24)} color={color.white} />
    <CountBadge count={badge} />
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // What takes the touches of its buttons stays in the window.
    paddingHorizontal: Math.max(pageMargin, reach.padding),
    borderBottomStartRadius: scale(13),
    borderBottomEndRadius: scale(13),
    backgroundColor: color.forestGreen,
  },
  // Equal sides keep the logo in the middle.
  side: { flexDirection: 'row', alignItems: 'center', width: scale(72), height: scale(53) },
  end: { justifyContent: 'space-between' },
});
