/*
 * Draws a heading and below it a row of shortcuts that scrolls sideways. Each shortcut calls one
 * callback from the props, and `shortcutActions` returns an object with just these callback names.
 * What a press opens, locks or counts is therefore settled there, while this code settles the
 * order, the icons and the labels.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { footRoom, text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { pullRow } from '../../../../platform/swipe';
import { LHRacourcies, type ShortcutName } from '../../../../shared/shortcuts/LHRacourcies';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { card } from './card';
import { pageMargin } from './pageMargin';

type Props = {
  /**
   * The only shortcut that depends on a condition. When false it leaves no gap, and the pharmacies
   * come first. In `useDashboard` the value is false until the phone's storage has been read, so
   * the shortcut may appear a moment after the others.
   */
  showBloodCenters: boolean;
  showBloodCentersScreen: () => void;
  /**
   * `shortcutActions` wraps this one and the approved establishments in `unlessLocked`; the other
   * shortcuts open without that step.
   */
  gotoPharmaciesScreen: () => void;
  gotoApprovedEstablishment: () => void;
  goToLumoSos: () => void;
  goToMedicalAppointment: () => void;
  goToFaq: () => void;
};

/** The services that a member finds at the top of his dashboard. */
export const Raccourcies = (props: Props) => (
  <View>
    <Text role="heading" style={card.title}>
      {translate('redesign_dashboard_racourcies')}
    </Text>
    <ScrollView
      ref={pullRow}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      contentContainerStyle={styles.row}
    >
      {props.showBloodCenters && (
        <Shortcut
          icon="bloodCenter"
          label="login_blood_center_label"
          onPress={props.showBloodCentersScreen}
          testID="login_blood_center_button"
        />
      )}
      <Shortcut
        icon="pharmacies"
        label="login_pharmacies_label"
        onPress={props.gotoPharmaciesScreen}
        testID="login_pharmacies_button"
      />
      <Shortcut
        icon="prestataires"
        label="login_prestatires_label"
        onPress={props.gotoApprovedEstablishment}
        testID="login_prestatires_button"
      />
      <Shortcut icon="sos" label="lumo_sos_login_button_label" onPress={props.goToLumoSos} />
      <Shortcut
        icon="doctorIcon"
        label="medical_appointment_login_button_label"
        onPress={props.goToMedicalAppointment}
        testID="medical_appointment_login_button"
      />
      <Shortcut
        icon="faq"
        label="app_faq_login_faq_button_label"
        onPress={props.goToFaq}
        testID="app_faq_login_faq_button"
      />
    </ScrollView>
  </View>
);

type ShortcutProps = {
  /**
   * Chooses the picture, and for "faq" also the narrower label.
   */
  icon: ShortcutName;
  /**
   * A key and not the words themselves: `Shortcut` translates it while rendering.
   */
  label: TextKey;
  onPress: () => void;
  /**
   * The SOS shortcut has none, so a test has to find it in another way.
   */
  testID?: string;
};

const Shortcut = ({ icon, label, onPress, testID }: ShortcutProps) => (
  <Touchable onPress={onPress} style={styles.shortcut} testID={testID}>
    <LHRacourcies name={icon} />
    <Text style={[styles.label, icon === 'faq' && styles.narrow]}>{translate(label)}</Text>
  </Touchable>
);

/**
 * The scroller's negative margin and the row's padding are the same `pageMargin`, and they cancel
 * out: at rest the first shortcut starts right below the heading, yet the row can scroll to the
 * window's edge. Change one and the other has to follow. In `label` the line height stands after
 * the spread of `text.remark`, so that it wins over any set there.
 */
const styles = StyleSheet.create({
  // As wide as the window, so that shortcuts scroll out at its edge.
  scroller: { marginHorizontal: -pageMargin, marginBottom: footRoom.marginBottom },
  row: {
    gap: scale(16),
    paddingTop: scale(12),
    paddingBottom: footRoom.paddingBottom,
    paddingHorizontal: pageMargin,
  },
  shortcut: { alignItems: 'center', gap: scale(8) },
  label: {
    textAlign: 'center',
    ...text.remark,
    lineHeight: scale(15),
  },
  // It has no line break of its own.
  narrow: { width: scale(55) },
});
