/*
 * Draws one card in two forms: the details of a claim, or a text saying that there is none.
 * NotQualifiedFolderCard chooses by whether it was given a claim and puts either form in the same
 * box. Both forms build on the same row with a coloured bar at its start, green for a claim and
 * silver for none. Everything shown comes from the props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { dirhams } from '../../../../core/i18n/money';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { NotQualifiedFile } from '../../../../core/server/records/member';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { DateBox } from '../../../../ui/basics/DateBox';
import { Divider } from '../../../../ui/basics/Divider';
import { card } from '../../kit/dashboard/card';

/**
 * Null asks for the empty form. The prop must still be passed, so a caller has to say outright
 * that there is no claim.
 */
type Props = { notQualifiedFolder: NotQualifiedFile | null };

/** A claim that has arrived and that nobody has looked at yet, or the word that there is none. */
export const NotQualifiedFolderCard = ({ notQualifiedFolder }: Props) => (
  <View style={[card.box, styles.card]}>
    {notQualifiedFolder ? <Folder {...notQualifiedFolder} /> : <NoFolder />}
  </View>
);

/**
 * The claim is spread into props, so its fields are read straight from the argument. The doctor's
 * Text is drawn even without a name: only its ground turns transparent, which keeps cards side by
 * side in a slider alike in height.
 */
const Folder = (folder: NotQualifiedFile) => (
  <>
    <View style={styles.head}>
      <Text style={card.title}>{translate('dashboard_not_qualified_folder_card_title')}</Text>
      <Text style={[styles.doctor, !folder.doctor && styles.unknown]}>{folder.doctor}</Text>
    </View>
    <View style={styles.row}>
      <View style={[styles.bar, styles.greenBar]} />
      <View style={styles.rest}>
        <Text style={styles.fees}>{dirhams(folder.fees)}</Text>
        <Text style={styles.label}>{translate('dossier_detail_engaged_fees')}</Text>
      </View>
      <View style={styles.reception}>
        <Text style={styles.label}>{translate('repayement_missing_docs_received_in')}</Text>
        <DateBox date={folder.receptionDate} />
      </View>
    </View>
    <Divider height={1} color={color.alto} />
    <View style={styles.row}>
      <Value label="pec_beneficiary" value={folder.adherentName} share={2.7} />
      <Value label="pec_ref_number" value={folder.declarationNumber} share={1.5} />
    </View>
  </>
);

/** `share`: of the width. */
type ValueProps = { label: TextKey; value?: string | number | null; share: number };

/**
 * The shares weigh against each other: 2.7 and 1.5 make 4.2, so the beneficiary gets about 64 % of
 * the width left after the gap and the number about 36 %. A missing value leaves its caption above
 * an empty Text, and the columns stay where they are.
 */
const Value = ({ label, value, share }: ValueProps) => (
  <View style={{ flex: share }}>
    <Text style={styles.label}>{translate(label)}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/**
 * Uses the bar without greenBar, so the silver of the base style shows. The text takes the
 * remaining width through `rest`, as the fees do in the other form.
 */
const NoFolder = () => (
  <>
    <Text style={[card.title, styles.centred]}>
      {translate('dashboard_empty_not_qualified_folder_card_title')}
    </Text>
    <View style={styles.row}>
      <View style={styles.bar} />
      <Text style={[styles.rest, styles.none]}>
        {translate('dashboard_empty_not_qualified_folder_card_text')}
      </Text>
    </View>
  </>
);

/**
 * The bar undoes the padding of the box by a negative margin taken from card.box.padding. That
 * value must therefore stay a single number: with separate paddings per side the bar would lose
 * its place at the edge.
 */
const styles = StyleSheet.create({
  card: { gap: scale(14) },
  head: { alignItems: 'flex-start', gap: scale(6) },
  doctor: {
    paddingHorizontal: scale(8),
    paddingVertical: scale(3),
    borderRadius: scale(4),
    ...font.bold,
    fontSize: scale(12),
    color: color.grey,
    backgroundColor: color.wildSand,
  },
  // It keeps its room, but draws no ground for nothing.
  unknown: { backgroundColor: color.transparent },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  rest: { flex: 1 },
  // From the edge of the card.
  bar: {
    alignSelf: 'stretch',
    width: scale(5),
    minHeight: scale(40),
    marginStart: -card.box.padding,
    borderTopEndRadius: scale(5),
    borderBottomEndRadius: scale(5),
    backgroundColor: color.silver,
  },
  greenBar: { backgroundColor: color.forestGreen },
  fees: { ...font.bold, fontSize: scale(18), color: color.forestGreen },
  reception: { alignItems: 'flex-start', gap: scale(4) },
  label: text.caption,
  value: { ...font.semiBold, fontSize: scale(14), color: color.mineShaft },
  centred: { textAlign: 'center' },
  none: { ...font.medium, fontSize: scale(14), color: color.silver },
});
