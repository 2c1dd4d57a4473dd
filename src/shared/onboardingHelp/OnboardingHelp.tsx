/*
 * Shows a full-screen help page over whatever screen asked for it, with a title, an explanation
 * and the card for calling the help line. The owner holds the visibility: show goes straight to
 * the Layer, and the ways out of the page all run the same callback, which must set show to false.
 * CallView takes no props and finds out by itself whether the line is open.
 */
import { ScrollView, StatusBar, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { BackgroundImage } from '../../ui/basics/BackgroundImage';
import { Touchable } from '../../ui/buttons/Touchable';
import { BackArrow } from '../../ui/headers/BackArrow';
import { Dialog, DialogTitle } from '../../ui/layer/Dialog';
import { Layer } from '../../ui/layer/Layer';
import { CallView } from './CallView';

type Props = {
  /**
   * Passed on as the visibility of the Layer; nothing in this component changes it.
   */
  show: boolean;
  /** Hides the pop-up, which never does so itself. */
  callback: () => void;
  /** Adds a link back to the form that identifies a new member. */
  fromSignUp?: boolean;
};

/** "Contactez-nous": for those who can't log in, register or recover their account. */
export function OnboardingHelp({ show, callback, fromSignUp = false }: Props) {
  // The page fills the screen, so the insets are added to the padding of the scrolled content.
  // With a top inset of 47, the content starts at 47 + verticalScale(24), clear of the status bar,
  // while the background still reaches the edges.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Layer visible={show} onBack={callback} style={styles.layer}>
      <Dialog role="dialog" style={styles.page}>
        <StatusBar barStyle="dark-content" />
        <BackgroundImage />
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[
            styles.content,
            { paddingTop: top + verticalScale(24), paddingBottom: bottom + verticalScale(32) },
          ]}
        >
          <BackArrow
            onPress={callback}
            isThick
            isOnMargin
            size={28}
            tint={color.forestGreen}
            testID="onboarding_help_arrow_left_thick"
          />
          <DialogTitle style={styles.title} testID="onboarding_help_title">
            {translate('onboarding_help_title')}
          </DialogTitle>
          <Text style={styles.description} testID="onboarding_help_description">
            {translate('onboarding_help_description')}
          </Text>
          <CallView />
          {fromSignUp && (
            <Touchable onPress={callback} style={styles.again} testID="onboarding_help_try_button">
              <Text style={styles.againText} testID="onboarding_help_try_label">
                {translate('onboarding_help_try')}
              </Text>
            </Touchable>
          )}
        </ScrollView>
      </Dialog>
    </Layer>
  );
}

/**
 * The content aligns its children to the start, so the call card stretches itself to the full
 * width and the link moves itself to the end. The link's minimum height of 44 is not scaled, which
 * keeps it easy to press on small screens.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'stretch', justifyContent: 'flex-start', backgroundColor: color.white },
  page: { flex: 1 },
  content: { alignItems: 'flex-start', paddingHorizontal: '5%' },
  title: {
    marginTop: verticalScale(24),
    ...font.bold,
    fontSize: scale(30),
    lineHeight: scale(38),
    color: color.carnation,
  },
  description: {
    marginTop: verticalScale(8),
    marginBottom: verticalScale(28),
    ...font.regular,
    fontSize: scale(16),
    lineHeight: scale(23),
    color: color.emperor,
  },
  again: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44, marginTop: scale(12) },
  againText: {
    ...font.semiBold,
    fontSize: scale(15),
    textDecorationLine: 'underline',
    color: color.darkPastelGreen,
  },
});
