/*
 * Shows a heading with a short text below it, both given as translation keys. Each falls back to
 * its own default, so a card can replace one and keep the other.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';

type Props = { title?: TextKey; text?: TextKey };

/** The insurer's medical adviser sees nobody without an appointment. */
export const Appointment = ({
  title = 'pec_detail_doctor_rdv',
  text = 'pec_detail_doctor_rdv_msg',
}: Props) => (
  <View style={styles.texts}>
    <Text role="heading" style={styles.title}>
      {translate(title)}
    </Text>
    <Text style={styles.text}>{translate(text)}</Text>
  </View>
);

/**
 * Out here `text` is the theme's; inside the component the prop of that name hides it.
 */
const styles = StyleSheet.create({
  texts: { gap: scale(4) },
  title: { ...font.bold, fontSize: scale(14), color: color.danube },
  text: { ...text.note, lineHeight: scale(19) },
});
