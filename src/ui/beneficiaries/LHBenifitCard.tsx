/*
 * Shows a beneficiary, or the whole family, as a card. `LHBenifitCard` picks one of three variants
 * from its props; the two that can be chosen share `ChoiceCard`, which makes them radio buttons,
 * while the read-only one is a plain view with the same style. All three fill `CardContent` and
 * differ in avatar, date and test identifiers. Whether a card is selected comes from the caller;
 * nothing is stored here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { FadingTouchable } from '../buttons/FadingTouchable';
import type { Identified } from '../partIds';
import { AvatarDisc } from './AvatarDisc';
import { BenifitAvatar } from './BenifitAvatar';
import { CardContent } from './CardContent';
import { getColor } from './getColor';
import type { BenifitRecord } from './reorderBenifits';
import { SelectionCheck } from './SelectionCheck';

type Choice = { isSeleted?: boolean; select?: () => void };

/**
 * `benifit?: undefined` marks this variant, so that the missing record alone is enough to
 * recognise it.
 */
type AllProps = Choice & Identified & { benifit?: undefined };

type SelectableProps = Choice & {
  benifit: BenifitRecord;
  isTouchable: true;
  /** Hides the birth date. */
  noDate?: boolean;
  /** The member's photo, for the principal's card only. */
  avatar?: string | null;
};

/**
 * `isTouchable` may be left out here, whereas a selectable card must set it to true; this
 * separates the two types.
 */
type ReadOnlyProps = {
  benifit: BenifitRecord;
  isTouchable?: false;
  /** Shows the birth date: the opposite of what it does on a selectable card. */
  noDate?: boolean;
};

/** One beneficiary, to choose or to read; without `benifit`, all of them as one choice. */
export function LHBenifitCard(props: AllProps | SelectableProps | ReadOnlyProps) {
  // This test must come first: the other two variants both need a record, and `isTouchable` tells
  // only them apart.
  if (!props.benifit) return <AllCard {...props} />;
  return props.isTouchable ? <SelectableCard {...props} /> : <ReadOnlyCard {...props} />;
}

/**
 * `accessibilityLabel` ends up as the test identifier of the card, not as a spoken label. Without
 * a `reference` the disc shows the whole family.
 */
const AllCard = ({ accessibilityLabel = 'benifit_card_button', ...choice }: AllProps) => (
  <ChoiceCard {...choice} testID={accessibilityLabel}>
    <CardContent
      avatar={
        <>
          <AvatarDisc size={avatarSize} ground={color.silver} />
          {choice.isSeleted && <SelectionCheck testID="benifit_card_checked" />}
        </>
      }
      name={translate('pec_beneficiary_filter_all')}
      testIDs={{ avatar: 'benifit_card_icon', name: 'benifit_card_name' }}
    />
  </ChoiceCard>
);

/**
 * The check is drawn by `BenifitAvatar`, so it covers photo, initial and drawing alike. A photo
 * takes precedence over the other two.
 */
const SelectableCard = ({ benifit, noDate, avatar, isSeleted, select }: SelectableProps) => (
  <ChoiceCard isSeleted={isSeleted} select={select} testID="benifit_card_button_2">
    <CardContent
      avatar={
        <BenifitAvatar
          benifit={benifit}
          photo={avatar}
          size={avatarSize}
          ground={getColor(benifit)}
          slicedNameFS={scale(30)}
          selected={isSeleted}
        />
      }
      name={benifit.name}
      birth={noDate ? undefined : benifit.birth}
      testIDs={{
        row: 'benifit_card_avatar',
        avatar: 'benifit_card_icon_2',
        name: 'benifit_card_name_2',
        birth: 'benifit_card_birthdate',
      }}
    />
  </ChoiceCard>
);

/**
 * Takes no photo: the avatar is the initial or the drawing. The date appears when `noDate` is
 * true, the reverse of `SelectableCard`.
 */
const ReadOnlyCard = ({ benifit, noDate }: ReadOnlyProps) => (
  <View style={styles.card}>
    <CardContent
      avatar={
        <BenifitAvatar
          benifit={benifit}
          size={avatarSize}
          ground={getColor(benifit)}
          slicedNameFS={scale(40)}
        />
      }
      name={benifit.name}
      birth={noDate ? benifit.birth : undefined}
      testIDs={{
        row: 'benifit_card_icon_3',
        avatar: 'benifit_card_icon_4',
        name: 'benifit_card_name_3',
        birth: 'benifit_card_birthdate_2',
      }}
    />
  </View>
);

type ChoiceCardProps = Choice & { testID: string; children: ReactNode };

/**
 * The default keeps `aria-checked` a boolean, so an unselected card is announced as unchecked
 * rather than without a state. The rest props carry the test identifier and the content.
 */
const ChoiceCard = ({ isSeleted = false, select, ...props }: ChoiceCardProps) => (
  <FadingTouchable
    accessibilityRole="radio"
    aria-checked={isSeleted}
    onPress={select}
    style={styles.card}
    {...props}
  />
);

/**
 * Has to match the fixed size of `SelectionCheck`, also `scale(45)`, or the check no longer covers
 * the avatar exactly.
 */
const avatarSize = scale(45);

const styles = StyleSheet.create({
  card: {
    marginBottom: scale(9),
    borderWidth: scale(1),
    borderColor: color.lightGrey,
    borderRadius: scale(4),
    paddingTop: scale(9),
    paddingStart: scale(9),
  },
});
