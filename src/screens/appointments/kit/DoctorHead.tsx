import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../core/theme/color';
import { disc } from '../../../core/theme/disc';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Icon } from '../../../ui/icon/Icon';
import { DialogTitle } from '../../../ui/layer/Dialog';

type Props = {
  name?: string | null;
  speciality?: string | null;
  /** At the end of the row. */
  children?: ReactNode;
};

/** Whom it is about: the title of a doctor's sheet and the head of a doctor's page. */
export const DoctorHead = ({ name, speciality, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.disc}>
      <Icon name="doctor" size={scale(30)} color={color.grey} />
    </View>
    <View style={styles.texts}>
      <DialogTitle style={styles.name}>{name}</DialogTitle>
      {!!speciality && <Text style={styles.speciality}>{speciality}</Text>}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  disc: disc(50, color.gallery),
  texts: { flex: 1, gap: scale(2) },
  name: text.heading,
  speciality: text.detail,
});
