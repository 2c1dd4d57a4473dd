/*
 * Shows the medical adviser on a card that folds. `Foldable` passes its state to the function
 * inside it: closed, the card keeps the portrait, with a phone badge, the name and the speciality;
 * open, it drops the badge and adds the address, the phone number, the city, the advice on
 * appointments and the call button.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import type { CounterVisitDoctor } from '../../../../core/server/records/folders';
import { color } from '../../../../core/theme/color';
import { disc } from '../../../../core/theme/disc';
import { scale } from '../../../../core/theme/windowDimensions';
import { nullableText } from '../../../../ui/basics/nullableText';
import { sliceName } from '../../../../ui/basics/shortNames';
import { Icon } from '../../../../ui/icon/Icon';
import { Appointment } from './Appointment';
import { CallButton } from './CallButton';
import { DoctorPortrait } from './DoctorPortrait';
import { Foldable } from './Foldable';
import { Person } from './Person';
import { Rule } from './Rule';
import { Value, ValueRow } from './ValueRow';

/**
 * Null and undefined count the same, and the card is drawn in either case.
 */
type Props = {
  /** Missing when the insurer's letter names nobody. */
  doctorInfos?: CounterVisitDoctor | null;
};

/** The medical adviser whom the member visits, for complementary claims and quotes. */
export const DetailDoctorDetail = ({ doctorInfos }: Props) => {
  // The empty object lets a missing adviser be taken apart without an error. Each field is then
  // undefined: the texts go through `nullableText`, and `CallButton` turns grey. That button takes
  // the number as it came, not the text shown for it, since it looks for a number in it.
  const { doctor, doctorAdress, doctorPhoneNumber, doctorCity } = doctorInfos ?? {};
  return (
    <Foldable title={translate('amc_details_doctor_card_title')} whenOpen="down">
      {(isOpen) => (
        <>
          <Rule />
          <Person
            portrait={
              <View>
                <DoctorPortrait />
                {!isOpen && <PhoneBadge />}
              </View>
            }
            name={doctor ? sliceName(doctor, 15) : nullableText(doctor)}
            band={translate('amc_details_doctor_specialite')}
          />
          {isOpen && (
            <>
              <ValueRow>
                <Value title={translate('amc_details_doctor_address')}>
                  {nullableText(doctorAdress)}
                </Value>
              </ValueRow>
              <ValueRow>
                <Value title={translate('amc_details_doctor_phone')}>
                  {nullableText(doctorPhoneNumber)}
                </Value>
                <Value title={translate('amc_details_doctor_city')} isNarrow>
                  {nullableText(doctorCity)}
                </Value>
              </ValueRow>
              <Rule />
              <Appointment />
              <Rule />
              <CallButton phone={doctorPhoneNumber} label="pharmacy_card_call" />
            </>
          )}
        </>
      )}
    </Foldable>
  );
};

/** Says that the closed card holds a number to call. */
const PhoneBadge = () => (
  <View style={styles.badge}>
    <Icon name="phone" size={scale(10)} color={color.white} />
  </View>
);

/**
 * The position is set after `disc` is spread, so nothing from there can override it. The negative
 * `end` lets the badge stick out 4 scaled units past the portrait, on the side where a line of
 * text ends.
 */
const styles = StyleSheet.create({
  badge: { ...disc(18, color.green), position: 'absolute', top: 0, end: -scale(4) },
});
