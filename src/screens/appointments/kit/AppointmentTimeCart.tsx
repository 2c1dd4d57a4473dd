/*
 * Draws a calendar icon, a thin line and, beside them, the time above the written-out day. The
 * words come ready-made in a `CalendarDay`, so no date is parsed here; the comma and the status
 * chip are worked out while drawing. A null or empty status gives no chip.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CalendarIcon } from '../../../assets/icons/CalendarIcon';
import { isRTL } from '../../../core/i18n/i18n';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { appointmentStatusMapping } from './appointmentStatus';
import type { CalendarDay } from './days';

type Props = {
  /** "HH:mm" */
  time: string;
  /**
   * Already in the app's language; its parts are joined to a line such as "Lundi, 21 Décembre
   * 2026".
   */
  date: CalendarDay;
  /** Without one, the appointment is still being made. */
  status?: string | null;
};

/** When an appointment is, and what has become of it. */
export const AppointmentTimeCart = ({ time, date, status }: Props) => (
  <View style={styles.row}>
    <CalendarIcon width={scale(26)} height={scale(26)} />
    <Divider width={1} height={scale(34)} color={color.lightGrey} />
    <View style={styles.lines}>
      <View style={styles.line}>
        <Text style={styles.time}>{time}</Text>
        {!!status && <Chip status={status} />}
      </View>
      <Text style={styles.date}>
        {`${date.dayName}${comma()} ${date.dayDay} ${date.nameMonth} ${date.dayYear}`}
      </Text>
    </View>
  </View>
);

/**
 * A function and not a constant, so the writing direction is asked for at each render. It can
 * stand below its use because it is first called when a card renders, after the module has loaded.
 */
const comma = () => (isRTL() ? '،' : ',');

/**
 * Takes the raw code, such as "CO", and looks up its colour and name; an unknown code gets the
 * yellow chip of an appointment in progress.
 */
function Chip({ status }: { status: string }) {
  const { statusColor, statusName } = appointmentStatusMapping(status);
  return (
    <View style={[styles.chip, { backgroundColor: statusColor }]}>
      <Text style={styles.chipText}>{statusName}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  lines: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scale(10) },
  time: { ...font.semiBold, fontSize: scale(22), color: color.mineShaft },
  date: text.detail,
  chip: { paddingVertical: scale(2), paddingHorizontal: scale(10), borderRadius: scale(10) },
  chipText: { ...font.bold, fontSize: scale(12), color: color.white },
});
