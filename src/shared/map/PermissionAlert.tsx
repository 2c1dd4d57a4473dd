/*
 * Draws the pop-up that tells the member how to let the app have his position. The platform picks
 * one of two bodies inside the same layer and card: on Android the content depends on whether
 * location services are off or access was refused, elsewhere on what the position is wanted for.
 * Neither body keeps any state. Visibility comes in as a prop and the button only calls back, so
 * the owner has to turn that prop off.
 */
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { MarkIcon } from '../../assets/account/MarkIcon';
import { LocationQuestion } from '../../assets/finders/LocationQuestion';
import { translate } from '../../core/i18n/translate';
import { platforms } from '../../core/settings/platforms';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { text } from '../../core/theme/texts';
import { scale, verticalScale, windowDimensions } from '../../core/theme/windowDimensions';
import { Divider } from '../../ui/basics/Divider';
import { DialogTitle } from '../../ui/layer/Dialog';
import { Layer } from '../../ui/layer/Layer';
import { Card } from '../../ui/popups/Card';
import { TextButton } from '../../ui/popups/TextButton';
import { StyledText } from '../../ui/styledText/StyledText';
import { AndroidGpsContent, AndroidPermissionContent } from './AndroidContents';

/**
 * The layer takes `show` and the body gets the rest unchanged, but reads only a part of it:
 * `isGpsActivation` has no effect outside Android, and `fromPharmacy` has none on it.
 */
export type PermissionAlertProps = {
  show: boolean;
  /** Location services are off; otherwise access was refused. */
  isGpsActivation: boolean;
  /**
   * Has to make `show` false, since nothing here hides the pop-up by itself. `usePosition` also
   * takes this press as the moment to ask an iPhone for access.
   */
  hidePopUp: () => void;
  /** What the position is wanted for: pharmacies, or care centres. */
  fromPharmacy?: boolean;
};

/** Explains why the phone's position is needed and how to allow it. Only its button closes it. */
export const PermissionAlert = ({ show, ...content }: PermissionAlertProps) => (
  <Layer visible={show}>
    <Card>
      {Platform.OS === platforms.android ? (
        <AndroidExplanation {...content} />
      ) : (
        <Explanation {...content} />
      )}
    </Card>
  </Layer>
);

type Content = Omit<PermissionAlertProps, 'show'>;

/**
 * Leaving out `fromPharmacy` gives the text about care centres. The picture keeps its proportions
 * of 337 to 270: 300 wide, it is about 240 high. Title and button stand outside the scroll view,
 * so a long text does not carry them away.
 */
function Explanation({ fromPharmacy, hidePopUp }: Content) {
  return (
    <>
      <View style={styles.logo}>
        <MarkIcon width={scale(40)} height={scale(40)} />
      </View>
      <DialogTitle style={[styles.title, styles.centred]}>
        {translate('pharmacy_popup_permission_ios_title')}
      </DialogTitle>
      <Divider height={1} color={color.alto} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <LocationQuestion width={pictureWidth} height={(pictureWidth * 270) / 337} />
        <StyledText
          text={translate(
            fromPharmacy
              ? 'pharmacy_popup_permission_ios_pharmacy'
              : 'pharmacy_popup_permission_ios_center',
          )}
          style={[styles.text, styles.centred]}
        />
      </ScrollView>
      <Divider height={1} color={color.alto} />
      <View style={[styles.button, styles.middle]}>
        <TextButton
          label={translate('create_pec_success_button')}
          color={color.forestGreen}
          labelStyle={styles.buttonText}
          onPress={hidePopUp}
        />
      </View>
    </>
  );
}

/**
 * The names of the text keys do not tell where they are used: `pharmacy_popup_gps_ios_title` is a
 * paragraph shown here when access was refused, and the title of that case is shared with the
 * other platforms.
 */
function AndroidExplanation({ isGpsActivation, hidePopUp }: Content) {
  return (
    <>
      <DialogTitle style={styles.title}>
        {translate(
          isGpsActivation
            ? 'pharmacy_popup_gps_android_title'
            : 'pharmacy_popup_permission_ios_title',
        )}
      </DialogTitle>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {!isGpsActivation && (
          <StyledText text={translate('pharmacy_popup_gps_ios_title')} style={styles.text} />
        )}
        {isGpsActivation ? <AndroidGpsContent /> : <AndroidPermissionContent />}
      </ScrollView>
      <View style={styles.button}>
        <TextButton
          label={translate('ok')}
          color={color.forestGreen}
          labelStyle={styles.buttonText}
          onPress={hidePopUp}
        />
      </View>
    </>
  );
}

/** As drawn, but never wider than the card leaves room for. */
const pictureWidth = Math.min(337, windowDimensions.width * 0.9 - scale(24));

/**
 * Order counts in the spreads: a `lineHeight` written after one replaces whatever the shared text
 * style brings. Without `flexGrow: 0` a scroll view would stretch into free space even when its
 * content is short.
 */
const styles = StyleSheet.create({
  logo: { alignItems: 'center' },
  title: {
    marginVertical: verticalScale(12),
    ...text.cardTitle,
    lineHeight: scale(23),
  },
  centred: { textAlign: 'center' },
  scroll: { flexGrow: 0 },
  content: { gap: verticalScale(16), paddingVertical: verticalScale(16), alignItems: 'center' },
  text: { ...text.smallSoftParagraph, lineHeight: scale(20) },
  button: { alignItems: 'flex-end', paddingTop: verticalScale(16), paddingHorizontal: scale(8) },
  middle: { alignItems: 'center' },
  buttonText: { ...font.bold, fontSize: scale(16) },
});
