/*
 * Draws one past request as a row of the history, and the whole row is one button. Colour, label
 * and outcome come from `ribStatusOf`, so a code unknown there reads as a waiting request. The age
 * comes from `mapDateToStatment`, which turns the date into today, yesterday, this week or older.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isRTL } from '../../../core/i18n/i18n';
import { translate } from '../../../core/i18n/translate';
import type { RibDemande } from '../../../core/server/records/rib';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { ribStatusOf } from '../kit/rib/ribStatus';
import { StatusLine } from '../kit/rib/StatusLine';
import { Value } from '../kit/Value';
import { mapDateToStatment } from './mapDateToStatment';

type Props = { demande: RibDemande; onPress: () => void };

/** A past request. A press leads to its page. */
export function HistoriquesCard({ demande, onPress }: Props) {
  const { codeStatus, rib, ribBank, transactionDate } = demande;
  const status = ribStatusOf(codeStatus);
  // Undefined for a day still to come. The text is then empty but still drawn, which keeps the
  // chevron at the far end of its row.
  const day = mapDateToStatment(transactionDate);
  // The bank is named for 'V' only; other requests show their status alone. The chevron points
  // left where the language runs from right to left.
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        <View style={styles.status}>
          <StatusLine
            color={status.color}
            label={status.label}
            text={codeStatus === 'V' ? ribBank : null}
          />
        </View>
        <Value label="pec_ref_number">{rib}</Value>
      </View>
      <Text style={styles.outcome}>{translate(status.outcome)}</Text>
      <View style={styles.row}>
        <Text style={styles.day}>{day && translate(day)}</Text>
        <Icon
          name={isRTL() ? 'chevron-left' : 'chevron-right'}
          size={scale(22)}
          color={color.grey}
        />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: scale(10),
    marginHorizontal: scale(20),
    paddingVertical: scale(16),
    borderBottomWidth: 1,
    borderColor: color.gallery,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(12) },
  status: { flex: 1 },
  outcome: {
    ...font.regular,
    fontSize: scale(13),
    lineHeight: scale(18),
    color: color.emperor,
  },
  day: { ...font.semiBold, fontSize: scale(13), color: color.grey },
});
