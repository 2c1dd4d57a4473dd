/*
 * Draws the round pictures of the shortcuts. A name picks its drawing and measures from one table,
 * and LHRacourcies places that drawing inside ShortcutCircle, which is exported so that other
 * content can have the same white disc.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { BloodDonationIcon } from '../../assets/startup/shortcuts/BloodDonationIcon';
import { CareCentreIcon } from '../../assets/startup/shortcuts/CareCentreIcon';
import { DoctorIcon } from '../../assets/startup/shortcuts/DoctorIcon';
import { FaqIcon } from '../../assets/startup/shortcuts/FaqIcon';
import { PharmacyIcon } from '../../assets/startup/shortcuts/PharmacyIcon';
import { SosIcon } from '../../assets/startup/shortcuts/SosIcon';
import { color } from '../../core/theme/color';
import { disc } from '../../core/theme/disc';
import { scale } from '../../core/theme/windowDimensions';

/**
 * The keys make up the ShortcutName type, so a new shortcut starts with a line here.
 */
const shortcutNames = {
  prestataires: 'prestataires',
  pharmacies: 'pharmacies',
  sos: 'sos',
  faq: 'faq',
  doctorIcon: 'doctorIcon',
  bloodCenter: 'bloodCenter',
} as const;

export type ShortcutName = keyof typeof shortcutNames;

type Drawing = { Picture: ComponentType<SvgProps>; size: number; lowered?: number };

/**
 * Being a Record over all the names, this table doesn't compile while a name lacks its drawing.
 * Sizes are given before scaling and differ from picture to picture; the sos drawing is by far the
 * largest at 80 and is the one that needs to be lowered, by 10.
 */
const drawings: Record<ShortcutName, Drawing> = {
  prestataires: { Picture: CareCentreIcon, size: 32 },
  pharmacies: { Picture: PharmacyIcon, size: 32 },
  sos: { Picture: SosIcon, size: 80, lowered: 10 },
  faq: { Picture: FaqIcon, size: 29.7 },
  doctorIcon: { Picture: DoctorIcon, size: 33 },
  bloodCenter: { Picture: BloodDonationIcon, size: 33 },
};

/** The round picture of a shortcut. */
export function LHRacourcies({ name }: { name: ShortcutName }) {
  // A drawing without lowered gets 0 and stays where the circle puts it. The top offset moves a
  // drawing without changing the layout around it.
  const { Picture, size, lowered = 0 } = drawings[name];
  return (
    <ShortcutCircle>
      <View style={{ top: scale(lowered) }}>
        <Picture width={scale(size)} height={scale(size)} />
      </View>
    </ShortcutCircle>
  );
}

export const ShortcutCircle = ({ children }: { children: ReactNode }) => (
  <View style={styles.circle}>{children}</View>
);

/**
 * The hidden overflow trims what reaches past the disc, which the large sos drawing relies on to
 * look round.
 */
const styles = StyleSheet.create({
  circle: { ...disc(55, color.white), overflow: 'hidden' },
});
