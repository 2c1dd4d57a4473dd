/*
 * Draws the top of the member's menu: portrait, name and contact lines, with a profile icon in the
 * end slot of `MenuTop`. Two ways lead to the profile: the icon opens it plainly, and the portrait
 * opens it on the choice of a picture. The icon is wrapped in a tooltip whose visibility comes
 * from `useProfileHint`, so the hint's timing and its stored mark stay out of this component.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { translate } from '../../../../core/i18n/translate';
import type { Adherent } from '../../../../core/server/records/member';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { drawerActions } from '../../../../shared/menus/drawerActions';
import { MenuTop } from '../../../../shared/menus/MenuTop';
import { PortraitButton } from '../../../../ui/beneficiaries/PortraitButton';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import type { IconName } from '../../../../ui/icon/glyphs';
import { Icon } from '../../../../ui/icon/Icon';
import { LHTooltip } from '../../../../ui/tooltip/LHTooltip';
import { useProfileHint } from './useProfileHint';

export type ProfileHeaderProps = {
  mainBenifit: BenifitRecord;
  /**
   * Narrowed to the two contact fields, so a caller needs no complete `Adherent`.
   */
  userInfo: Pick<Adherent, 'phone' | 'email'>;
  /** The member's photo, a base64 JPEG. */
  avatar: string | null;
  closeDrawer: () => void;
  /** With `showEditPhoto` the profile opens on the choice of another picture. */
  showProfilDetails: (showEditPhoto?: boolean) => void;
};

/** Who is logged in, and the ways to his profile. */
export function ProfileHeader({ closeDrawer, showProfilDetails, ...member }: ProfileHeaderProps) {
  // The hint shows from 500 to 5000 ms after the storage has answered, unless it was marked as
  // seen before. `hide` takes it off the screen early, but the mark is still written at 5000 ms.
  const { isShown, hide } = useProfileHint();
  // `atOnce` counts the tap, closes the drawer and acts without a wait. The arrow function passed
  // to it below calls `showProfilDetails` without arguments, so nothing that a press hands over
  // can be taken for `showEditPhoto`.
  const { atOnce } = drawerActions(closeDrawer);
  const profile = (
    <LHTooltip
      toolTipVisible={isShown}
      description={translate('side_drawer_tooltip')}
      placement="bottom"
      showButton={false}
      hideToolTip={hide}
    >
      <Touchable
        onPress={atOnce(AnalyticsTags.menuProfil, () => showProfilDetails())}
        style={reach}
        accessibilityLabel={translate('side_drawer_tooltip')}
      >
        <Icon name="account-circle-outline" size={scale(26)} color={color.white} />
      </Touchable>
    </LHTooltip>
  );
  // The portrait's press calls `showProfilDetails(true)` directly, not through `drawerActions`.
  // The phone line is drawn without a condition, the email line only when there is an address.
  const { mainBenifit, userInfo, avatar } = member;
  return (
    <MenuTop closeDrawer={closeDrawer} end={profile}>
      <View style={styles.member}>
        <PortraitButton
          benifit={mainBenifit}
          photo={avatar}
          onPress={() => showProfilDetails(true)}
        />
        <Text style={styles.name}>{mainBenifit.name}</Text>
        <Contact icon="phone" text={userInfo.phone} />
        {userInfo.email && <Contact icon="email-outline" text={userInfo.email} />}
      </View>
    </MenuTop>
  );
}

/**
 * The `text` prop hides the imported text styles inside this component; `styles.contactText` below
 * still takes its look from the import.
 */
const Contact = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.contact}>
    <Icon name={icon} size={scale(15)} color={color.white} />
    <Text style={styles.contactText}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  member: { alignItems: 'center', gap: scale(4) },
  name: {
    marginTop: scale(6),
    textAlign: 'center',
    ...font.bold,
    fontSize: scale(18),
    color: color.white,
  },
  contact: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  contactText: text.onColor,
});
