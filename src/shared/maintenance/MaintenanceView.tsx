/*
 * Builds a scrolling page of logo, picture, translated texts and an "OK" button, with a countdown
 * between them when an end is known and wanted. It keeps no state: `CountDown` does the ticking
 * and calls `reload`, and the parent then has to take this view away. The button closes the app on
 * the splash screen and calls `pop` anywhere else.
 */
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LogoIcon } from '../../assets/brand/LogoIcon';
import { MaintenancePicture } from '../../assets/startup/MaintenancePicture';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { exitApp } from '../../platform/exitApp';
import { TextButton } from '../../ui/popups/TextButton';
import { StyledText } from '../../ui/styledText/StyledText';
import { CountDown } from './CountDown';

/**
 * The union ties `pop` to the place: with `isSplashScreen` true it can't be passed, and without it
 * `pop` is required, so "OK" has something to do in both cases.
 */
type Props = {
  /** Seconds since the epoch; without one there is no end to count down to. */
  endTimer: number | null;
  /**
   * The countdown shows only if this is true and `endTimer` is neither null nor 0. Otherwise
   * `CountDown` isn't mounted, and `reload` is never called from here.
   */
  countDown: boolean | null;
  /** Called once, when the countdown has reached the end. */
  reload: () => void;
} & (
  | { /** "OK" closes the app. */ isSplashScreen: true; pop?: undefined }
  | { isSplashScreen?: false /** What "OK" does. */; pop: () => void }
);

/** Stands in the place of a screen while the app, or what the screen is for, is under maintenance. */
export function MaintenanceView({ endTimer, countDown, reload, isSplashScreen, pop }: Props) {
  // The insets go to the content and not to the scroll view, so the white background still reaches
  // the edges of the screen.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.view}
      contentContainerStyle={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
    >
      <StatusBar barStyle="dark-content" />
      <View style={styles.logo}>
        <LogoIcon width={scale(140)} height={scale(55)} />
      </View>
      <MaintenancePicture width={scale(270)} height={scale(270)} />
      <StyledText
        role="heading"
        text={translate('maintenance_globale_title').trim()}
        tagStyles={{ green: styles.green }}
        style={styles.title}
      />
      <StyledText text={translate('maintenance_globale_text')} style={styles.text} />
      {countDown && endTimer ? (
        <View style={styles.countDown}>
          <CountDown
            finishTime={endTimer}
            textStyle={styles.time}
            secondStyle={styles.timeLabel}
            reload={reload}
          />
        </View>
      ) : null}
      <View style={styles.button}>
        <TextButton
          label={translate('maintenance_globale_button_ok')}
          color={color.forestGreen}
          labelStyle={styles.buttonLabel}
          onPress={isSplashScreen ? exitApp : pop}
        />
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` stretches the page to the height of the screen, and the button's automatic top margin
 * takes up what is left, which puts "OK" at the bottom. Where the content is higher than the
 * screen, that margin shrinks to nothing and the page scrolls. The countdown's 58 covers its line
 * heights of 36 and 20.
 */
const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: color.white },
  page: { flexGrow: 1, alignItems: 'center', paddingHorizontal: scale(28) },
  logo: { marginTop: verticalScale(36), marginBottom: verticalScale(28) },
  title: {
    marginTop: verticalScale(28),
    textAlign: 'center',
    ...font.bold,
    fontSize: scale(22),
    lineHeight: scale(28),
    color: color.catalinaBlue,
  },
  green: { color: color.forestGreen },
  text: {
    marginTop: verticalScale(12),
    textAlign: 'center',
    ...font.regular,
    fontSize: scale(16),
    lineHeight: scale(23),
    color: color.emperor,
  },
  // High enough for both lines: nothing moves when the first second is over.
  countDown: { minHeight: scale(58), marginTop: verticalScale(28) },
  time: {
    textAlign: 'center',
    ...font.semiBold,
    fontSize: scale(28),
    lineHeight: scale(36),
    fontVariant: ['tabular-nums'],
    color: color.catalinaBlue,
  },
  timeLabel: {
    textAlign: 'center',
    ...font.regular,
    fontSize: scale(14),
    lineHeight: scale(20),
    color: color.gray2,
  },
  button: { marginTop: 'auto', paddingVertical: verticalScale(24) },
  buttonLabel: { ...font.bold, fontSize: scale(18) },
});
