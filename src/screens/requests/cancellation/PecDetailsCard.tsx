/*
 * Shows the prior approval that the member is about to cancel: the beneficiary on top, then three
 * rows of two entries, inside a card that carries its own explanation. Values come straight from
 * the record and pass through `shown`, except for the fees, which `dirhams` formats. Nothing is
 * loaded or changed here; the sex and the photo are handed in, since the record is not where they
 * are read from.
 */
import { StyleSheet, Text, View } from 'react-native';
import { dirhams } from '../../../core/i18n/money';
import { translate } from '../../../core/i18n/translate';
import type { Sex } from '../../../core/server/records/member';
import type { PecDetail } from '../../../core/server/records/pec';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { nullableText } from '../../../ui/basics/nullableText';
import { BenifitPortrait } from '../../../ui/beneficiaries/BenifitPortrait';
import { RecapEntry, type RecapEntryProps } from '../kit/recap/RecapEntry';
import { ExplainedCard } from './Card';

/**
 * The sex can be undefined as well as null: useCancelPec starts without one and fills it in when
 * its lookup resolves, so the card has to draw in both states.
 */
type Props = {
  data: PecDetail;
  /** Missing for a beneficiary whom the phone doesn't know. */
  beneficiarySexe?: Sex | null;
  /** The member's photo, a base64 JPEG. */
  avatar: string | null;
};

/** The prior approval that is to be cancelled. */
export const PecDetailsCard = ({ data, beneficiarySexe, avatar }: Props) => (
  <ExplainedCard
    title="pec_detail_benefit_title"
    info={{
      title: 'cancel_pec_info_sheet_title',
      height: verticalScale(480),
      texts: [
        ['text', 'cancel_pec_info_sheet_first_Text'],
        ['heading', 'help_cancel_step_know_everything_about_pec_online_title'],
        ['text', 'cancel_pec_info_sheet_treatment_dead_line_info'],
        ['heading', 'help_cancel_step_know_everything_about_pec_accord_title'],
        ['text', 'cancel_pec_info_cant_be_canceled_text'],
      ],
    }}
  >
    <View style={styles.benifit}>
      <View aria-hidden>
        <BenifitPortrait
          benifit={{ name: data.malade, sex: beneficiarySexe, type: data.rang }}
          photo={avatar}
        />
      </View>
      <Text style={styles.label}>{translate('pec_detail_beneficiary_name')}</Text>
      <Text style={styles.name}>{data.malade}</Text>
    </View>
    <PecDetailsElement
      first={{
        label: translate('cancel_pec_details_pec_type_label'),
        value: shown(data.libelleTypePrestataire),
      }}
      second={{
        label: translate('pec_detail_demande_date_key'),
        value: shown(data.dateDemande),
        icon: 'calendar-month',
      }}
    />
    <PecDetailsElement
      first={{
        label: translate('cancel_pec_details_pec_applicant_label'),
        value: shown(data.name),
      }}
      second={{ label: translate('pec_detail_phone_key'), value: shown(data.telephone) }}
    />
    <PecDetailsElement
      first={{ label: translate('pec_ref_number'), value: shown(data.numeroDeclaration) }}
      second={{
        label: translate('cancel_pec_details_pec_devis_label'),
        value: dirhams(data.frais),
      }}
    />
  </ExplainedCard>
);

/**
 * Brings a field of the record to the string that an entry displays. An undefined field takes the
 * default null, so nullableText sees one kind of absent value instead of two. The String call then
 * turns a number into text, as 12 into "12".
 */
const shown = (value: string | number | null = null) => String(nullableText(value));

/**
 * A divider with two entries side by side below it. The line comes first, so each row is parted
 * from what stands above it, the first one from the beneficiary's name, and nothing is drawn after
 * the last.
 */
const PecDetailsElement = (row: { first: RecapEntryProps; second: RecapEntryProps }) => (
  <>
    <Divider height={1} color={color.alto} />
    <View style={styles.row}>
      <View style={styles.first}>
        <RecapEntry {...row.first} />
      </View>
      <View style={styles.second}>
        <RecapEntry {...row.second} />
      </View>
    </View>
  </>
);

/**
 * The widths of `first` and `second` add up to 100%, so the columns line up from row to row;
 * changing one means changing the other. The padding at the end of `first` keeps a long value off
 * the second column.
 */
const styles = StyleSheet.create({
  benifit: { alignItems: 'center', gap: scale(4) },
  label: text.caption,
  name: { ...text.heading, textAlign: 'center' },
  row: { flexDirection: 'row' },
  first: { width: '60%', paddingEnd: scale(12) },
  second: { width: '40%' },
});
