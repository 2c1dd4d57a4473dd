/*
 * Shows the offer of biometric login: the picture for the device's sensor, a box to stop further
 * offers, and two answers. It keeps no state. Visibility and tick come from the owner, and each
 * press is only reported, so the alert stays open until the owner changes `showModal`.
 */
import { StyleSheet, Text } from 'react-native';
import { BiometricIdIcon } from '../../../../assets/startup/BiometricIdIcon';
import { translate } from '../../../../core/i18n/translate';
import { BiometricsHelper } from '../../../../core/services/BiometricsHelper';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { TickMark } from '../../../../ui/buttons/TickMark';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Answers } from '../../../../ui/popups/Answers';
import { PictureAlert } from '../../../../ui/popups/PictureAlert';

type Props = {
  showModal: boolean;
  /**
   * The tick as the owner holds it; the box changes only when this prop does.
   */
  ignoreBiometrySelected: boolean;
  /**
   * Reports a tap on the box and carries no value, so the owner has to flip the tick itself.
   */
  onPressIgnoreBiometry: () => void;
  /** Declines, for good if the box is ticked. */
  firstButtonFunction: () => void;
  /** Turns biometric login on. */
  secondButtonFunction: () => void;
};

/** Offers biometric login to a member who has just come home. */
export const BiometryActivationAlert = (props: Props) => (
  <PictureAlert
    visible={props.showModal}
    drawing={
      <BiometricIdIcon
        typeID={BiometricsHelper.getInstance().sensorIcon}
        width={scale(77)}
        height={scale(77)}
        color={color.forestGreen}
      />
    }
    title={translate('biometrics_login_activation_title')}
    message={translate('biometrics_login_activation_description')}
  >
    <NeverAgain isChecked={props.ignoreBiometrySelected} onPress={props.onPressIgnoreBiometry} />
    <Answers
      no={translate('biometrics_login_not_now')}
      yes={translate('biometrics_settings_activate_Modale_button')}
      onNo={props.firstButtonFunction}
      onYes={props.secondButtonFunction}
    />
  </PictureAlert>
);

/**
 * The whole row takes the press, not just the mark, so the label can be tapped too. Role and
 * checked state sit on the row for screen readers, and the label turns bold when ticked.
 */
const NeverAgain = ({ isChecked, onPress }: { isChecked: boolean; onPress: () => void }) => (
  <Touchable
    accessibilityRole="checkbox"
    aria-checked={isChecked}
    onPress={onPress}
    style={styles.choice}
  >
    <TickMark role="checkbox" isChecked={isChecked} />
    <Text style={[styles.label, isChecked && styles.checkedLabel]}>
      {translate('biometrics_login_activation_checkbox')}
    </Text>
  </Touchable>
);

/**
 * `checkedLabel` has to come after `label` in the style array: both set the font, and the later
 * one wins. `flex: 1` keeps a long label within the row, where it wraps.
 */
const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    paddingVertical: verticalScale(12),
    paddingHorizontal: scale(8),
    marginBottom: verticalScale(8),
  },
  label: { flex: 1, ...font.regular, fontSize: verticalScale(14), color: color.emperor },
  checkedLabel: font.bold,
});
