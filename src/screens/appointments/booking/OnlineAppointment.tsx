/*
 * Shows the heading for online booking and, under it, one of two things: a button that calls
 * `openCalendar`, or a yellow notice when `hasAgenda` is false. It keeps no state and fetches
 * nothing, so the caller decides what opening the calendar means.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Icon } from '../../../ui/icon/Icon';
import { OutlinedButton } from '../kit/OutlinedButton';
import { SectionTitle } from '../kit/SectionTitle';

/**
 * `openCalendar` can only be reached while `hasAgenda` is true, since the notice that replaces the
 * button has no press handler.
 */
type Props = { hasAgenda: boolean; openCalendar: () => void };

/** The way to the agenda of a doctor who takes appointments online. */
export const OnlineAppointment = ({ hasAgenda, openCalendar }: Props) => (
  <>
    <SectionTitle>{translate('doctor_detail_screen_take_appontment_title')}</SectionTitle>
    {hasAgenda ? (
      <OutlinedButton
        label="doctor_detail_screen_take_appontment_button"
        icon="calendar-month"
        onPress={openCalendar}
      />
    ) : (
      <View style={styles.notice}>
        <Icon name="alert-circle" size={scale(24)} color={color.yellow} />
        <Text style={styles.text}>{translate('doctor_detail_screen_added_empty_appontment')}</Text>
      </View>
    )}
  </>
);

/**
 * `flex: 1` makes the text take the width left beside the icon, so a long notice wraps inside the
 * box.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    padding: scale(14),
    borderRadius: scale(10),
    backgroundColor: color.flushOrangeWithOpacity,
  },
  text: {
    flex: 1,
    ...text.detail,
    lineHeight: scale(20),
  },
});
