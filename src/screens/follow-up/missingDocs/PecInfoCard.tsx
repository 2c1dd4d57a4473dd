/*
 * Lays out a folder as a card: speciality, doctor and date beside a yellow bar, then the
 * beneficiary and the reference in two columns. It keeps no state and formats no text itself: a
 * null or absent value leaves its line empty while the labels stay. PecMissingDocsScreen hands the
 * card to MissingDocsPage as it is, and RepayementMissingDocsScreen wraps it to add a label over
 * the date.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import { DateBox } from '../../../ui/basics/DateBox';
import { cardStyles } from '../../../ui/documents/missingDocs/cardStyles';
import { DocInfoButton } from '../../../ui/documents/missingDocs/DocInfoButton';

/** Texts as the servers send them. */
export type PecInfoCardProps = {
  /**
   * A prior approval puts libelleTypePrestataire here, a claim its pathologie.
   */
  doctorSpecialite?: string | null;
  /**
   * Filled from medecin by both screens.
   */
  doctorName?: string | null;
  /** "DD/MM/YYYY". */
  dateDemande?: string | null;
  /**
   * Filled from malade, the patient of the folder.
   */
  benificiaire?: string | null;
  /**
   * The numeroDeclaration that came with the detail, not the one the page was opened with.
   */
  reference?: string | null;
};

/**
 * Kept out of PecInfoCardProps because MissingDocsPage spreads only the loaded folder on its card.
 * A screen that wants the label has to wrap the card.
 */
type Props = PecInfoCardProps & {
  /** Stands over the date. */
  dateLabel?: string;
};

/** The prior approval that the documents are for. */
export const PecInfoCard = (props: Props) => (
  <View style={[cardStyles.card, cardStyles.column, styles.card]}>
    <View style={styles.head}>
      <View style={styles.bar} />
      <View style={styles.names}>
        <Text style={styles.speciality}>{props.doctorSpecialite}</Text>
        <Text style={styles.doctor}>{props.doctorName}</Text>
        <View style={styles.date}>
          {props.dateLabel && <Text style={styles.label}>{props.dateLabel}</Text>}
          <DateBox date={props.dateDemande} />
        </View>
      </View>
      <DocInfoButton type={1} />
    </View>
    <View style={styles.columns}>
      <View style={styles.benificiaire}>
        <Text style={styles.label}>{translate('pec_missing_docs_benificiaire')}</Text>
        <Text style={styles.value}>{props.benificiaire}</Text>
      </View>
      <View style={styles.reference}>
        <Text style={styles.label}>{translate('pec_missing_docs_reference')}</Text>
        <Text style={styles.value}>{props.reference}</Text>
      </View>
    </View>
  </View>
);

/**
 * The columns share the width 3 to 2: of 300 points the beneficiary gets 180, 8 of them padding,
 * and the reference 120. The half-window limit on the speciality is worked out once, when the
 * module loads.
 */
const styles = StyleSheet.create({
  card: { gap: scale(16) },
  head: { flexDirection: 'row', gap: scale(12) },
  bar: { width: scale(4), borderRadius: scale(2), backgroundColor: color.yellow },
  names: { flex: 1, alignItems: 'flex-start', gap: scale(4) },
  speciality: {
    maxWidth: windowDimensions.width / 2,
    ...text.heading,
  },
  doctor: text.detail,
  date: { alignItems: 'flex-start', gap: scale(4), marginTop: scale(4) },
  columns: { flexDirection: 'row' },
  benificiaire: { flex: 3, alignItems: 'flex-start', gap: scale(2), paddingEnd: scale(8) },
  reference: { flex: 2, alignItems: 'flex-start', gap: scale(2) },
  label: text.caption,
  value: { ...font.semiBold, fontSize: scale(14), color: color.mineShaft },
});
