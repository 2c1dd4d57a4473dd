/*
 * Shows who is remembered: a photo or a drawn avatar, the name, the phone number if there is one,
 * and a cross to forget the member. It holds no state and deletes nothing itself; the cross only
 * calls `onRemoveStoredData`.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { AvatarDisc } from '../../../ui/beneficiaries/AvatarDisc';
import { benifitsInfo } from '../../../ui/beneficiaries/benifitsInfo';
import { getBeneficiaryIconName } from '../../../ui/beneficiaries/getBeneficiaryIconName';
import { reach } from '../../../ui/buttons/reach';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import type { LoginForm } from './loginState';

/**
 * Picked from `LoginForm`, so the card follows when a type changes there. `avatar` is bare base64,
 * as the `data:image/jpeg` prefix is put before it here; when it is null or empty the avatar disc
 * is drawn.
 */
type Props = Pick<LoginForm, 'adherentName' | 'adherentSexe' | 'adherentPhoneNumber' | 'avatar'> & {
  onRemoveStoredData: () => void;
};

/** The remembered member, who only has to type the password. */
export const SavedUserCard = (props: Props) => (
  <View style={styles.card}>
    {props.avatar ? (
      <Image source={{ uri: `data:image/jpeg;base64,${props.avatar}` }} style={styles.photo} />
    ) : (
      <AvatarDisc
        reference={getBeneficiaryIconName(
          props.adherentSexe ?? undefined,
          benifitsInfo.principalBenifit,
        )}
        ground={color.white}
        size={avatarSize}
      />
    )}
    <View style={styles.texts}>
      <Text style={styles.name}>{props.adherentName}</Text>
      {props.adherentPhoneNumber && (
        <View style={styles.phone}>
          <Icon name="phone" size={scale(14)} color={color.white} />
          <Text style={styles.number}>{props.adherentPhoneNumber}</Text>
        </View>
      )}
    </View>
    <Touchable
      onPress={props.onRemoveStoredData}
      style={reach}
      accessibilityLabel={translate('login_forget_member')}
    >
      <Icon name="close-circle" size={scale(24)} color={color.white50Opacity} />
    </Touchable>
  </View>
);

/**
 * Used by the component above, which works because that reads it only when rendering, after the
 * module has run. Rounding gives photo and disc the same whole size: a scaled 57.2 becomes 57, and
 * the photo's radius 28.5.
 */
const avatarSize = Math.round(scale(52));

/**
 * `flex: 1` on the texts pushes the cross to the far end and makes a long name wrap instead of
 * pushing it out.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  photo: {
    width: avatarSize,
    height: avatarSize,
    borderRadius: avatarSize / 2,
    backgroundColor: color.white,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: scale(2) },
  name: {
    ...font.bold,
    fontSize: scale(17),
    color: color.white,
  },
  phone: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  number: text.onColor,
});
