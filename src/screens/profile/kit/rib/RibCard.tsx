/*
 * Draws a bank account or a request as a card with its title, bank, status, number, date and
 * holder. The status code picks the title, colour and label through `ribStatusOf`, so an unknown
 * code looks like a waiting request. The same code decides on the pencil.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import type { RibDemande } from '../../../../core/server/records/rib';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { DateBox } from '../../../../ui/basics/DateBox';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';
import { ProfileCard } from '../ProfileCard';
import { Value } from '../Value';
import { ribStatusOf } from './ribStatus';
import { StatusLine } from './StatusLine';

/**
 * `RibBlock` spreads these on to the card, except for `text`, `reason` and `document`, which it
 * keeps for itself; a new field under one of those names would not arrive here.
 */
export type RibCardProps = {
  codeStatus: RibDemande['codeStatus'];
  /**
   * When it is empty or null, the status line shows its label alone.
   */
  ribValue?: string | null;
  ribBanque?: string | null;
  /**
   * Without a date the label goes, too. `RibScreen` gives none for the account in use.
   */
  date?: string | null;
  /** The holder, once the phone has said who that is. */
  mainBenifit: BenifitRecord | null;
  /** The pencil, which only an account in use has. */
  navigateToRibForm?: () => void;
};

/** A bank account, or what was asked for in its place. */
export function RibCard({ codeStatus, ...props }: RibCardProps) {
  const { cardTitle, ...status } = ribStatusOf(codeStatus);
  // While `mainBenifit` is null, the holder's label stands with nothing under it.
  return (
    <ProfileCard>
      <View>
        <View style={styles.row}>
          <Text style={styles.title}>{translate(cardTitle)}</Text>
          {codeStatus === 'V' && (
            <Touchable
              onPress={props.navigateToRibForm}
              style={reach}
              accessibilityLabel={translate('profil_details_edit_rib')}
            >
              <Icon name="pencil-outline" size={scale(22)} color={color.forestGreen} />
            </Touchable>
          )}
        </View>
        <Text style={styles.bank}>{props.ribBanque}</Text>
      </View>
      <View style={styles.row}>
        <StatusLine color={status.color} label={status.label} text={props.ribValue} />
        {!!props.date && (
          <Value label="rib_page_my_bank_account_card_last_update_date_label">
            <DateBox date={props.date} />
          </Value>
        )}
      </View>
      <Value label="rib_page_my_bank_account_card_bnifit_label">
        {props.mainBenifit?.completName}
      </Value>
    </ProfileCard>
  );
}

/**
 * The title may shrink, so a long one wraps and leaves room for the pencil.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(8) },
  title: { flexShrink: 1, ...text.heading },
  bank: { ...font.medium, fontSize: scale(14), color: color.grey },
});
