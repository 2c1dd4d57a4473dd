/*
 * Draws a titled row of shortcuts between two lines, which scrolls sideways when it is wider than
 * the window. Two of the shortcuts depend on flags and the other four are always there. Each
 * `Shortcut` joins a picture, one or two labels and a callback; the card itself neither navigates
 * nor loads anything, so its owner decides where each press leads.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ApprovalRequestIcon } from '../../../assets/startup/shortcuts/ApprovalRequestIcon';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { pullRow } from '../../../platform/swipe';
import { LHRacourcies, ShortcutCircle } from '../../../shared/shortcuts/LHRacourcies';
import { Divider } from '../../../ui/basics/Divider';
import { Touchable } from '../../../ui/buttons/Touchable';
import { pageMargin } from './pageMargin';

/**
 * The callbacks of the two optional shortcuts are required even when their flags are false, so an
 * owner can switch a flag without adding a handler.
 */
export type RaccourciesCardProps = {
  showPecOffline: boolean;
  showBloodCenters: boolean;
  goToOfflinePecScreen: () => void;
  showBloodCentersScreen: () => void;
  goToPharmacies: () => void;
  gotoApprovedEstablishment: () => void;
  goToLumoSos: () => void;
  goToFaq: () => void;
};

/** The services that need no account. */
export function RaccourciesCard(props: RaccourciesCardProps) {
  // With both flags off four shortcuts remain, with both on there are six. At 84 scaled units
  // each, six need 504 before any padding, which is why the row has to scroll.
  return (
    <View>
      <Text role="heading" style={styles.title} testID="login_raccourcies_title">
        {translate('login_raccourcies_title')}
      </Text>
      <Divider height={1} color={color.white30Opacity} />
      <ScrollView
        ref={pullRow}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.shortcuts}
      >
        {props.showPecOffline && (
          <Shortcut
            onPress={props.goToOfflinePecScreen}
            testID="login_offline_pec"
            labels={['login_keycloak_offline_pec_label', 'login_keycloak_offline_pec_sublabel']}
          >
            <ShortcutCircle>
              <ApprovalRequestIcon width={scale(29.7)} height={scale(29.7)} />
            </ShortcutCircle>
          </Shortcut>
        )}
        {props.showBloodCenters && (
          <Shortcut
            onPress={props.showBloodCentersScreen}
            testID="login_blood_center_button"
            labels={['login_blood_center_label']}
          >
            <LHRacourcies name="bloodCenter" />
          </Shortcut>
        )}
        <Shortcut
          onPress={props.goToPharmacies}
          testID="login_pharmacies_button"
          labels={['login_pharmacies_label']}
        >
          <LHRacourcies name="pharmacies" />
        </Shortcut>
        <Shortcut
          onPress={props.gotoApprovedEstablishment}
          testID="login_prestatires_button"
          labels={['login_prestatires_label']}
        >
          <LHRacourcies name="prestataires" />
        </Shortcut>
        <Shortcut onPress={props.goToLumoSos} labels={['lumo_sos_login_button_label']}>
          <LHRacourcies name="sos" />
        </Shortcut>
        <Shortcut
          onPress={props.goToFaq}
          testID="app_faq_login_faq_button"
          labels={['app_faq_login_faq_button_label']}
        >
          <LHRacourcies name="faq" />
        </Shortcut>
      </ScrollView>
      <Divider height={1} color={color.white30Opacity} />
    </View>
  );
}

/**
 * The labels are text keys, not finished texts: `Shortcut` translates them as it draws.
 */
type ShortcutProps = {
  onPress: () => void;
  /**
   * When it is given, each label also gets a test ID, namely its own text key. Without it, as for
   * the `sos` shortcut, the labels have none either.
   */
  testID?: string;
  /** One under the other. */
  labels: TextKey[];
  /**
   * The picture above the labels. It lies inside the touchable, so pressing it counts as pressing
   * the shortcut.
   */
  children: ReactNode;
};

/**
 * Text keys double as React keys, so the labels of one shortcut must differ from each other.
 */
const Shortcut = ({ onPress, testID, labels, children }: ShortcutProps) => (
  <Touchable onPress={onPress} style={styles.shortcut} testID={testID}>
    {children}
    <View>
      {labels.map((label) => (
        <Text key={label} style={styles.label} testID={testID && label}>
          {translate(label)}
        </Text>
      ))}
    </View>
  </Touchable>
);

/**
 * `flexGrow` with `space-between` spreads the shortcuts while they fit; otherwise they keep their
 * width and scroll. The padding is 13 less than the page margin because a shortcut is 84 wide with
 * its content centred: a picture of 84 − 2 × 13 = 58 then starts exactly on the margin, in line
 * with the title.
 */
const styles = StyleSheet.create({
  title: {
    marginBottom: scale(10),
    ...font.semiBold,
    fontSize: scale(16),
    color: color.white,
  },
  // As wide as the window, so that shortcuts scroll out at its edge.
  row: { marginHorizontal: -pageMargin },
  shortcuts: {
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingVertical: scale(16),
    paddingHorizontal: pageMargin - scale(13),
  },
  shortcut: { width: scale(84), alignItems: 'center', gap: scale(8) },
  label: {
    textAlign: 'center',
    ...font.medium,
    fontSize: scale(12),
    lineHeight: scale(15),
    color: color.white,
  },
});
