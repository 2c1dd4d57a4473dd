/*
 * Fills the window with a page of fixed texts for a failed call; of the error itself only the code
 * appears. The page offers two ways out: the first button runs goHome, which looks up the stored
 * member to choose a destination, and the second calls the parent's callback. Screen only places
 * the page in a Layer and passes visibility on, while Page holds the layout and the insets.
 */
import { ScrollView, StatusBar, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LogoIcon } from '../../assets/brand/LogoIcon';
import { TechnicalProblemPicture } from '../../assets/errors/TechnicalProblemPicture';
import { translate } from '../../core/i18n/translate';
import { navigate, navigationType } from '../../core/navigation/navigate';
import { ScreenNames } from '../../core/navigation/ScreenNames';
import type { UserInfo } from '../../core/server/records/member';
import { AppManager } from '../../core/session/AppManager';
import { homeOf } from '../../core/session/memberAccess';
import { StorageKeys } from '../../core/storage/StorageKeys';
import { storedValue } from '../../core/storage/storage';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale, verticalScale, windowDimensions } from '../../core/theme/windowDimensions';
import { Layer } from '../layer/Layer';
import { type Identified, partIds } from '../partIds';
import { TextButton } from '../popups/TextButton';
import { StyledText } from '../styledText/StyledText';
import { ErrorCode } from './ErrorCode';

/**
 * Ends in one of three ways: at the home of the stored member's contract type, on the login screen
 * when the read fails, or in a logout when no home can be named. It doesn't call callback, so
 * going home doesn't itself tell the parent to hide the error.
 */
async function goHome(): Promise<void> {
  // The failure handler is the second argument of then, so it answers a failed read only. A catch
  // at the end would also turn an error thrown by homeOf into a visit to the login screen.
  const screen = await storedValue<UserInfo>(StorageKeys.userInfo).then(
    (member) => member?.adherent && homeOf(member.adherent.contractType),
    // What can't be read is no broken session: the next start may find it again.
    () => ScreenNames.login,
  );
  // A stored value without adherent, or none at all, leaves screen empty and leads to the logout.
  // The failed read yields a screen name, so it navigates and leaves the session alone.
  if (screen) navigate(navigationType.setRoot, screen);
  // Who has no home yet may have tokens all the same: on the login screen nobody has any.
  else await AppManager.logOut();
}

type PageProps = Identified & { code: string | null; callback: () => void };

/** The servers' own fault: a page over the whole window, with a way home. */
export function Screen({ show, ...page }: PageProps & { show: boolean }) {
  return (
    <Layer visible={show} style={styles.layer}>
      <Page {...page} />
    </Layer>
  );
}

function Page({ code, callback, accessibilityLabel }: PageProps) {
  const idOf = partIds(accessibilityLabel);
  // The top inset pads the scrolled content, not the ScrollView, so the page can slide up under
  // the status line. The bottom inset belongs to the row of buttons.
  const { top, bottom } = useSafeAreaInsets();

  // The buttons stand outside the ScrollView and stay in sight when large text makes the page
  // long. Dark status bar content is needed on the white layer, and holds while Page is mounted.
  // The title's three parts are nested in one Text so that they wrap as one sentence; JSX drops
  // the line breaks between them, so any space has to come from the translations. The picture is
  // square, its height being the window's width.
  return (
    <>
      <ScrollView contentContainerStyle={{ paddingTop: top }}>
        <StatusBar barStyle="dark-content" />
        <View style={styles.logo} testID={idOf('_screen_lumo_image')}>
          <LogoIcon width={scale(126)} height={scale(39)} />
        </View>
        <View style={styles.code}>
          <ErrorCode code={code} testID={idOf('_screen_code')} />
        </View>
        <View testID={idOf('_screen_image')}>
          <TechnicalProblemPicture width={windowDimensions.width} height={windowDimensions.width} />
        </View>
        <Text role="heading" style={styles.title}>
          <Text testID={idOf('_screen_title_1')}>{translate('api_error_screen_title_1')}</Text>
          <Text style={styles.strong} testID={idOf('_screen_title_2')}>
            {translate('api_error_screen_title_2')}
          </Text>
          {translate('api_error_screen_title_3')}
        </Text>
        <StyledText
          text={translate('api_error_screen_message_1')}
          style={[styles.message, styles.firstMessage]}
          testID={idOf('_screen_message_1')}
        />
        <StyledText
          text={translate('api_error_screen_message_2')}
          style={styles.message}
          testID={idOf('_screen_message_2')}
        />
      </ScrollView>
      <View style={[styles.buttons, { marginBottom: bottom }]}>
        <TextButton
          label={translate('api_error_screen_button_1')}
          color={color.mineShaft}
          onPress={goHome}
          testID={idOf('_screen_button_1')}
        />
        <TextButton
          label={translate('api_error_screen_button_2')}
          color={color.forestGreen}
          onPress={callback}
          testID={idOf('_screen_button_2')}
        />
      </View>
    </>
  );
}

/**
 * firstMessage comes after message in the style list, so its weight and size win while margins and
 * colour stay shared.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'stretch', justifyContent: 'flex-start', backgroundColor: color.white },
  logo: { alignItems: 'center', marginTop: verticalScale(16) },
  code: { marginHorizontal: scale(16) },
  title: {
    marginHorizontal: scale(16),
    textAlign: 'center',
    ...font.medium,
    fontSize: verticalScale(26),
    color: color.black,
  },
  strong: { ...font.bold, color: color.flushOrange },
  message: {
    marginTop: verticalScale(12),
    marginHorizontal: scale(24),
    textAlign: 'center',
    ...font.regular,
    fontSize: verticalScale(14),
    color: color.emperor,
  },
  firstMessage: { ...font.semiBold, fontSize: verticalScale(16) },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: verticalScale(12),
    paddingHorizontal: scale(16),
    paddingBottom: verticalScale(16),
  },
});
