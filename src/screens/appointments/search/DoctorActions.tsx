import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { TextButton } from '../../../ui/popups/TextButton';
import { OutlinedButton } from '../kit/OutlinedButton';

type Props = {
  /** Takes appointments online. */
  hasAgenda: boolean;
  /** Opens the doctor's page, or the agenda on it. */
  goToAppointmentCreation: (showCalendar?: boolean) => void;
};

/** From a doctor who was found or kept to his page, or straight to his agenda. */
export const DoctorActions = ({ hasAgenda, goToAppointmentCreation }: Props) => (
  <View style={styles.row}>
    <TextButton
      label={translate('medical_appointment_rbsheet_see_profil')}
      labelStyle={styles.link}
      onPress={() => goToAppointmentCreation()}
    />
    {hasAgenda && (
      <OutlinedButton
        label="medical_appointment_rbsheet_make_appointment"
        icon="calendar-month"
        onPress={() => goToAppointmentCreation(true)}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    // Large letters leave no room for both in one line.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(8),
    minHeight: scale(40),
  },
  link: {
    ...font.semiBold,
    fontSize: scale(14),
    textDecorationLine: 'underline',
    color: color.greyishBrown,
  },
});
