/*
 * Closes the booking with a page of its own, which `CreateAppointment` shows in place of the
 * titled page. It repeats the slot and puts the doctor's name between the slot's title and its
 * time.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CalendarIcon } from '../../../assets/icons/CalendarIcon';
import { translate } from '../../../core/i18n/translate';
import type { DoctorProfile } from '../../../core/server/records/appointments';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { GreenButton } from '../../../ui/buttons/GreenButton';
import { SuccessPage, successTexts } from '../../../ui/pages/SuccessPage';
import type { Slot } from './bookingRules';
import { ChosenSlot } from './ChosenSlot';

/**
 * `callback` is `booking.finish`, run by the only button drawn here. A speciality is tested with
 * `!!` because an empty one would otherwise be left as a bare string inside a `View`, which React
 * Native doesn't allow.
 */
type Props = { doctor: DoctorProfile; slot: Slot; callback: () => void };

/** The doctor has the request, and will answer it. */
export const AppointmentSent = ({ doctor, slot, callback }: Props) => (
  <SuccessPage
    drawing={<CalendarIcon color={color.white} width={scale(64)} height={scale(64)} />}
    title={translate('doctor_detail_screen_success_title')}
    button={<GreenButton title={translate('ok')} onPress={callback} />}
  >
    <Text style={successTexts.text}>{translate('doctor_detail_screen_success_description')}</Text>
    <ChosenSlot slot={slot} titleColor={color.forestGreen}>
      <View>
        <Text style={[successTexts.text, styles.name]}>{doctor.name}</Text>
        {!!doctor.speciality && <Text style={successTexts.text}>{doctor.speciality}</Text>}
      </View>
    </ChosenSlot>
  </SuccessPage>
);

/**
 * Comes second in the style array, so its weight and colour replace those of the page's text; the
 * speciality below keeps the plain style.
 */
const styles = StyleSheet.create({ name: { ...font.bold, color: color.mineShaft } });
