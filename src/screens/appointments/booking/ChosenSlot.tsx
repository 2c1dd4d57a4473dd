/*
 * Sets a titled block around the time of a slot; the form and the calendar use it bare, the
 * closing page with a doctor inside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { scale } from '../../../core/theme/windowDimensions';
import { AppointmentTimeCart } from '../kit/AppointmentTimeCart';
import { SectionTitle } from '../kit/SectionTitle';
import type { Slot } from './bookingRules';

/**
 * The slot is spread into `AppointmentTimeCart`, so its fields must keep the names of that
 * component's props.
 */
type Props = {
  slot: Slot;
  titleColor?: string;
  /** With whom it is, where that stands nowhere else. */
  children?: ReactNode;
};

/** When the appointment is to be. */
export const ChosenSlot = ({ slot, titleColor, children }: Props) => (
  <View style={styles.block}>
    <SectionTitle tint={titleColor}>
      {translate('doctor_detail_screen_selected_appointment_title')}
    </SectionTitle>
    {children}
    <AppointmentTimeCart {...slot} />
  </View>
);

/**
 * `gap` counts only what is drawn: without children there is one, not two.
 */
const styles = StyleSheet.create({ block: { gap: scale(12) } });
