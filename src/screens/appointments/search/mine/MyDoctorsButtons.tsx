/*
 * Puts two icon buttons side by side, favourites and appointments, with a thin divider between
 * them. Which one looks open is decided by the caller through a single value, so both can't be lit
 * at once. The number of upcoming appointments goes into the second button's label and onto its
 * badge.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { Divider } from '../../../../ui/basics/Divider';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { CountBadge } from '../../../../ui/headers/CountBadge';
import type { IconName } from '../../../../ui/icon/glyphs';
import { Icon } from '../../../../ui/icon/Icon';

/** The lists that a member can open over the search. */
export type MyList = 'favourites' | 'appointments';

type Props = {
  /** The one that is open. */
  open: MyList | null;
  /** How many appointments are to come, once the servers have said so. */
  upcoming?: number;
  showFavourites: () => void;
  showAppointments: () => void;
};

/** At the end of the title bar, for members. */
export const MyDoctorsButtons = ({ open, upcoming, ...props }: Props) => (
  <View style={styles.row}>
    <ListButton
      icon="account-heart"
      label={translate('medical_appointment_favorite_title')}
      isOpen={open === 'favourites'}
      onPress={props.showFavourites}
    />
    <Divider width={1} height={scale(18)} color={color.white50Opacity} />
    <ListButton
      icon="calendar-month"
      label={translate('my_appointment_list_title', upcoming)}
      isOpen={open === 'appointments'}
      onPress={props.showAppointments}
      badge={upcoming}
    />
  </View>
);

type ButtonProps = {
  icon: IconName;
  label: string;
  isOpen: boolean;
  onPress: () => void;
  /**
   * Left out for favourites, and undefined for appointments until their number is known; both
   * count as 0.
   */
  badge?: number;
};

/**
 * The icon has no text beside it, so the label is there for screen readers. An open button swaps
 * its colours, green on a white tile instead of white on the bar.
 */
const ListButton = ({ icon, label, isOpen, onPress, badge = 0 }: ButtonProps) => (
  <Touchable onPress={onPress} style={reach} accessibilityLabel={label}>
    <View style={[styles.tile, isOpen && styles.openTile]}>
      <Icon name={icon} size={scale(22)} color={isOpen ? color.forestGreen : color.white} />
    </View>
    <CountBadge count={badge} />
  </Touchable>
);

/**
 * The padding belongs to the tile in both states, so opening a list changes the background without
 * moving the icons.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  tile: { padding: scale(3), borderRadius: scale(6) },
  openTile: { backgroundColor: color.white },
});
