/*
 * Draws the first card of the profile: portrait, name and a part that folds out with the personal
 * details. The fold state lives in `IdentityCard`, and `PersonalInfos` is mounted only while it is
 * open. The rows come ready from `profileDetailListItemGenerator`, already shortened and with a
 * mark for unknown values, so `Cell` only chooses between a date box and plain text.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import type { Adherent } from '../../../core/server/records/member';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { DateBox } from '../../../ui/basics/DateBox';
import { Divider } from '../../../ui/basics/Divider';
import { useFold } from '../../../ui/basics/useFold';
import { benifitsInfo } from '../../../ui/beneficiaries/benifitsInfo';
import { PortraitButton } from '../../../ui/beneficiaries/PortraitButton';
import type { BenifitRecord } from '../../../ui/beneficiaries/reorderBenifits';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { ProfileCard } from '../kit/ProfileCard';
import { Value } from '../kit/Value';
import { profileDetailListItemGenerator } from './detailRows';

type Props = {
  /** Null for a contract that lists no active one: the member's own record says enough. */
  mainBenifit: BenifitRecord | null;
  userInfo: Adherent;
  /**
   * Passed on to the portrait as it is, null included; this card picks no replacement itself.
   */
  avatar: string | null;
  changeAvatar: () => void;
};

/** The member's face and name, and what the insurer knows of him. */
export function IdentityCard({ mainBenifit, userInfo, avatar, changeAvatar }: Props) {
  const fold = useFold();
  // The fallback carries the three fields that the portrait and the heading need: name, sex and
  // type. The type is set to the principal beneficiary, since the member himself stands in. If the
  // portrait comes to need another field, it must be added here too.
  const person = mainBenifit ?? {
    name: userInfo.name,
    sex: userInfo.sex,
    type: benifitsInfo.principalBenifit,
  };
  // The label under the head is fixed text for the principal beneficiary and does not depend on
  // `person.type`.
  return (
    <ProfileCard>
      <View style={styles.head}>
        <PortraitButton benifit={person} photo={avatar} onPress={changeAvatar} />
        <View style={styles.texts}>
          <Text role="heading" style={styles.name}>
            {person.name}
          </Text>
          <Touchable onPress={fold.toggle} aria-expanded={fold.isOpen} style={styles.fold}>
            <Text style={styles.foldText}>
              {translate(fold.isOpen ? 'profil_details_see_less' : 'profil_details_see_more')}
            </Text>
            <Icon
              name={fold.isOpen ? 'chevron-up' : 'chevron-down'}
              size={scale(20)}
              color={color.forestGreen}
            />
          </Touchable>
        </View>
      </View>
      <Text style={styles.type}>{translate('create-amc-first-step-principal-benifit')}</Text>
      {fold.isOpen && <PersonalInfos userInfo={userInfo} />}
    </ProfileCard>
  );
}

/**
 * `firstKey` serves as React key, so no two rows may begin with the same label. The divider is
 * inside the fragment, above its row, which also parts the heading from the first row.
 */
const PersonalInfos = ({ userInfo }: Pick<Props, 'userInfo'>) => (
  <>
    <Text role="heading" style={styles.title}>
      {translate('profil_details_personnal_infos_title')}
    </Text>
    {profileDetailListItemGenerator(userInfo).map((row) => (
      <Fragment key={row.firstKey}>
        <Divider height={1} color={color.gallery} />
        <View style={styles.row}>
          <Cell label={row.firstKey} value={row.firstValue} isDate={row.withCalendarIcon} />
          <Cell label={row.secondKey} value={row.secondValue} isDate={row.withCalendarIcon} />
        </View>
      </Fragment>
    ))}
  </>
);

/**
 * `isDate` comes from the row and not from the value: both cells of a row share it, so a date must
 * be paired with another date. An unknown date arrives as the mark '-' and is handed to `DateBox`
 * like any other.
 */
type CellProps = { label: TextKey; value: string; isDate: boolean };

/**
 * The wrapper gives both cells an equal half of the row, whatever the length of their values, so
 * the columns line up from row to row.
 */
const Cell = ({ label, value, isDate }: CellProps) => (
  <View style={styles.cell}>
    <Value label={label}>{isDate ? <DateBox date={value} /> : value}</Value>
  </View>
);

/**
 * The fold button keeps a minimum height of 44 without scaling, so that it stays easy to touch on
 * small screens. On the type label, `overflow: 'hidden'` is what lets iOS clip a text's background
 * to its rounded corners.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(14) },
  texts: { flex: 1, alignItems: 'flex-start' },
  name: text.title,
  fold: { flexDirection: 'row', alignItems: 'center', gap: scale(4), minHeight: 44 },
  foldText: { ...font.semiBold, fontSize: scale(14), color: color.forestGreen },
  type: {
    paddingVertical: scale(6),
    borderRadius: scale(6),
    overflow: 'hidden',
    textAlign: 'center',
    ...font.semiBold,
    fontSize: scale(13),
    color: color.greyishBrown,
    backgroundColor: color.wildSand,
  },
  title: text.subheading,
  row: { flexDirection: 'row', gap: scale(12) },
  cell: { flex: 1 },
});
