/*
 * Covers the app with a full-screen maintenance notice whose one button calls `exitApp`. The
 * splash screen decides through `showModal` whether it is seen; the component holds no state and
 * reports nothing back. It offers no way to close it, so a maintenance gate from the remote
 * configuration ends the start here.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LogoIcon } from '../../../assets/brand/LogoIcon';
import { MaintenancePicture } from '../../../assets/startup/MaintenancePicture';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale, verticalScale, windowDimensions } from '../../../core/theme/windowDimensions';
import { exitApp } from '../../../platform/exitApp';
import { Dialog, DialogTitle } from '../../../ui/layer/Dialog';
import { Layer } from '../../../ui/layer/Layer';
import { TextButton } from '../../../ui/popups/TextButton';

/**
 * Computed once, when the module loads: on a window 400 wide the picture is 280 by 280. It does
 * not follow a later change of the window.
 */
const pictureSize = windowDimensions.width * 0.7;

/** Nobody gets past it: the app has to be started again when the maintenance is over. */
export function MaintenaceAlert({ showModal }: { showModal: boolean }) {
  // The panel reaches the edges of the screen, so the insets are added as padding inside the
  // scrolled content. That keeps the logo and the button clear of the system bars while the white
  // background still runs beneath them.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Layer visible={showModal} style={styles.layer}>
      <Dialog role="alertdialog" style={styles.panel}>
        <ScrollView
          contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom }]}
        >
          <LogoIcon width={scale(126)} height={scale(39)} />
          <MaintenancePicture width={pictureSize} height={pictureSize} />
          <DialogTitle style={styles.title}>{translate('maintenace_text_1')}</DialogTitle>
          <Text style={styles.text}>{translate('maintenace_text_2')}</Text>
          <Text style={styles.text}>{translate('maintenace_text_3')}</Text>
          <View style={styles.button}>
            <TextButton
              label={translate('maintenace_text_4')}
              color={color.forestGreen}
              labelStyle={styles.buttonLabel}
              onPress={exitApp}
            />
          </View>
        </ScrollView>
      </Dialog>
    </Layer>
  );
}

/**
 * `layer` stretches its child so that `panel` can fill the screen. In `content`, `flexGrow` makes
 * short content at least as high as the scroll view, which lets it be centred; longer content
 * grows past that and scrolls.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'stretch', justifyContent: 'flex-start' },
  panel: { flex: 1, backgroundColor: color.white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: verticalScale(20),
    paddingHorizontal: scale(28),
  },
  title: {
    textAlign: 'center',
    ...font.bold,
    fontSize: scale(20),
    lineHeight: scale(27),
    color: color.catalinaBlue,
  },
  text: {
    textAlign: 'center',
    ...font.regular,
    fontSize: scale(16),
    lineHeight: scale(23),
    color: color.emperor,
  },
  button: { paddingVertical: verticalScale(12) },
  buttonLabel: { ...font.bold, fontSize: scale(18) },
});
