/*
 * Draws one claim of the list as a card that opens its details when pressed. The mobile status
 * sets the colour, the icon, the heading and which amount is shown, while the more detailed status
 * code decides whether a badge is added. Fields that the server left out do not stop the card: it
 * falls back to a default icon, an empty text or a dash for the amount. The card holds no state
 * and reports a press through showDetails.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CalendarIcon } from '../../../../assets/icons/CalendarIcon';
import { InprogressAmcIcon } from '../../../../assets/status/AmcIcons';
import { isRTL } from '../../../../core/i18n/i18n';
import { dirhams } from '../../../../core/i18n/money';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { AmcListItem } from '../../../../core/server/records/folders';
import { entryOf } from '../../../../core/tables/entryOf';
import { folderStatus } from '../../../../core/tables/folders';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import {
  colorStatus,
  mobileStatusCodeToNameMapping,
} from '../../../../shared/status/AmcStatusMapping';
import { sliceName } from '../../../../ui/basics/shortNames';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';
import { folderIcons } from './StatusDrawing';

/**
 * The memo compares both props by reference. A claim that is changed in place would therefore not
 * be redrawn; the list has to supply a new object.
 */
type Props = {
  data: AmcListItem;
  /** Stays the same: else every card is drawn again whenever the list moves on. */
  showDetails: (claim: AmcListItem) => void;
};

/** The insurer has to know more before it decides. */
const needsInformation: AmcListItem['statutCode'][] = [
  folderStatus.againstVisit,
  folderStatus.clientAdditionalInformationRequested,
  folderStatus.doctorAdditionalInformationRequested,
];

/** A complementary claim. */
export const ElementCard = memo(({ data, showDetails }: Props) => {
  const { statutMobile } = data;
  // Chooses the label and the amount together, so they cannot disagree: a reimbursed claim with
  // fees of 300 and a settlement of 240 shows 240 under the reimbursed label, while other statuses
  // show 300 as fees.
  const isReimbursed = statutMobile === folderStatus.reimbursedMobile;
  // One colour ties the card together: the bar, the status name, the badge and the amount all take
  // it.
  const statusColor = colorStatus(statutMobile);
  // A missing or unknown status has no entry among the icons and gets the one for claims in
  // progress.
  const StatusIcon = entryOf(folderIcons, statutMobile) ?? InprogressAmcIcon;
  // The badge needs both a status code from needsInformation and a text. The double negation turns
  // an empty text into false, since React Native does not accept a bare string outside a Text. The
  // row mirrors itself in right-to-left languages but the chevron glyph does not, so its direction
  // is chosen by hand.
  return (
    <Touchable onPress={() => showDetails(data)} style={styles.card}>
      <View style={[styles.bar, { backgroundColor: statusColor }]} />
      <StatusIcon small width={scale(13)} height={scale(13)} />
      <View style={styles.content}>
        <View style={styles.head}>
          <Text style={[styles.status, { color: statusColor }]}>
            {mobileStatusCodeToNameMapping(statutMobile)}
          </Text>
          {needsInformation.includes(data.statutCode) && !!data.statut && (
            <Text style={[styles.badge, { backgroundColor: statusColor }]}>{data.statut}</Text>
          )}
        </View>
        <View style={styles.columns}>
          <View style={styles.column}>
            <Labelled
              label={
                isReimbursed
                  ? 'amc_repayment_list_first_element_case_2'
                  : 'amc_repayment_list_first_element'
              }
            >
              <Text style={[styles.value, { color: statusColor }]}>
                {dirhams(isReimbursed ? data.decompte : data.frais)}
              </Text>
            </Labelled>
            <Labelled label="amc_repayment_list_third_element">
              <Text style={styles.value}>{data.numeroDeclaration}</Text>
            </Labelled>
          </View>
          <View style={styles.column}>
            <Labelled label="amc_repayment_list_second_element">
              <View style={styles.date}>
                <CalendarIcon width={scale(12)} height={scale(12)} color={color.emperor} />
                <Text style={styles.value}>{data.dateReception}</Text>
              </View>
            </Labelled>
            <Labelled label="amc_repayment_list_fourth_element">
              <Text style={styles.value}>{sliceName(data.malade ?? '', 10)}</Text>
            </Labelled>
          </View>
        </View>
      </View>
      <Icon
        name={isRTL() ? 'chevron-left' : 'chevron-right'}
        size={scale(30)}
        color={color.greyishBrown}
      />
    </Touchable>
  );
});

/**
 * The children may be a text or, for the date, a row with an icon, so the styling of the value is
 * left to the caller.
 */
const Labelled = ({ label, children }: { label: TextKey; children: ReactNode }) => (
  <View style={styles.labelled}>
    <Text style={styles.label}>{translate(label)}</Text>
    {children}
  </View>
);

/**
 * In the head the status name keeps its width and the badge gives way, though not below its
 * minimum of 170. The negative margin of 25 uses up the gap of 8 before the chevron and then 17 of
 * the chevron's 30, so these numbers have to be changed together.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    marginTop: scale(12),
    marginHorizontal: scale(16),
    paddingVertical: scale(14),
    borderWidth: 1,
    borderColor: color.greyishBrownWithOpacity,
    borderRadius: scale(13),
    backgroundColor: color.white,
  },
  bar: {
    width: scale(7),
    height: scale(46),
    borderTopEndRadius: scale(7),
    borderBottomEndRadius: scale(7),
  },
  content: { flex: 1, gap: scale(8) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(8),
    // The badge reaches over the chevron.
    marginEnd: scale(-25),
  },
  status: { flexShrink: 0, ...font.bold, fontSize: scale(15), fontVariant: ['small-caps'] },
  badge: {
    flexShrink: 1,
    minWidth: scale(170),
    paddingHorizontal: scale(10),
    paddingVertical: scale(2),
    borderRadius: scale(10),
    textAlign: 'center',
    textTransform: 'uppercase',
    ...font.bold,
    fontSize: scale(10),
    color: color.white,
  },
  columns: { flexDirection: 'row', gap: scale(8) },
  column: { flex: 1, gap: scale(8) },
  labelled: { alignItems: 'flex-start', gap: scale(2) },
  label: { ...font.semiBold, fontSize: scale(11), color: color.grey },
  // A long number breaks at the end of its column.
  value: { maxWidth: '100%', ...font.bold, fontSize: scale(15), color: color.greyishBrown },
  date: { flexDirection: 'row', alignItems: 'center', gap: scale(5) },
});
