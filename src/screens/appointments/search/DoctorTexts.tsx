/*
 * Stacks a doctor's name, speciality and address. A null or empty speciality leaves no line
 * behind, while the name and the address label are rendered even when their values are null. The
 * address sits between an opening and a closing direction mark, which must stay a pair.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';

type Props = { name?: string | null; speciality?: string | null; address?: string | null };

/** A doctor, in the row of a list. */
export const DoctorTexts = ({ name, speciality, address }: Props) => (
  <View style={styles.texts}>
    <Text style={[styles.text, styles.name]}>{name}</Text>
    {!!speciality && <Text style={styles.text}>{speciality}</Text>}
    <Text style={styles.text}>
      <Text style={styles.strong}>{translate('medical_appointment_doctor_list_address')}</Text>
      {/* Set apart from a label that is read the other way. */}
      {'\u2068'}
      {address}
      {'\u2069'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  texts: { gap: scale(2) },
  text: {
    ...text.smallParagraph,
    lineHeight: scale(20),
  },
  name: text.subheading,
  strong: { ...font.bold },
});
