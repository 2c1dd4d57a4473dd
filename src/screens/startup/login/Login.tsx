/*
 * Stacks the logged-out screen: a background, a scroller holding one of two views above the app
 * version, then the side menu, two carousels, the help, the loading indicator and the error modal.
 * The hooks own most of the state, and their results are split here between the view that starts
 * something and the one that shows it. `state.showKeycloakView` decides which view stands in the
 * scroller. Login and videos run through the same `requests` object, so one indicator and one
 * modal serve both.
 */
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BgLogin } from '../../../assets/backgrounds/BgLogin';
import { translate } from '../../../core/i18n/translate';
import { useRequests } from '../../../core/requests/useRequests';
import { color } from '../../../core/theme/color';
import { verticalScale, windowDimensions } from '../../../core/theme/windowDimensions';
import { FieldScroller } from '../../../platform/keyboard';
import { OnboardingHelp } from '../../../shared/onboardingHelp/OnboardingHelp';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { ErrorApiModal } from '../../../ui/errors/ErrorApiModal';
import { Settling } from '../../../ui/layer/Settling';
import { useTitleFocus } from '../../../ui/layer/useTitleFocus';
import { AppVersion } from '../kit/AppVersion';
import { Appearing } from './Appearing';
import { KeycloakView } from './KeycloakView';
import { hasCard } from './loginState';
import { OfflineSideMenu } from './menu/OfflineSideMenu';
import { pageMargin } from './pageMargin';
import { ProspectingCarousel } from './products/ProspectingCarousel';
import { useProspecting } from './products/useProspecting';
import { type LoginProps, useLogin } from './useLogin';
import { useVideoLibrary } from './videos/useVideoLibrary';
import { VideoLibrary } from './videos/VideoLibrary';
import { WelcomeView } from './WelcomeView';
import { welcomeActions } from './welcomeActions';

/** Where everybody arrives who is not logged in. */
export function Login(props: LoginProps) {
  const { componentId } = props;
  // The indicator and the error modal below read this same object, so a hook given another one
  // would load and fail without either of them following it.
  const requests = useRequests();
  // `showKeycloakView` the function goes to the welcome view's actions, while the flag of the same
  // name stays in `state`. The rest is spread into `KeycloakView` last, so a key in it named like
  // an earlier prop would win over that prop.
  const { state, showKeycloakView, ...login } = useLogin(props, requests);
  // The menu gets the starter `getVideos`; what remains drives `VideoLibrary`, and its
  // `showVideoCarousel` also hides the welcome view.
  const { getVideos, ...videoLibrary } = useVideoLibrary(requests.load);
  const { showProspecting, ...products } = useProspecting(componentId);
  const [showSideDrawer, setShowSideDrawer] = useState(false);
  // One flag serves four callers: the form, the welcome view, the side menu and the first button
  // of the error modal.
  const [showOnboardingHelp, setShowOnboardingHelp] = useState(false);
  const { errorApiResponse, hideError } = requests;
  // Both views receive this one ref for their title. Only one of them is rendered at a time, so
  // they do not compete for it.
  const titleRef = useTitleFocus(state.showKeycloakView);
  const openHelp = () => setShowOnboardingHelp(true);
  const { top, bottom } = useSafeAreaInsets();

  // Both comparisons are strict: while the flag is neither true nor false, no view is drawn and
  // the version stands alone. The key of `Settling` joins the flag with the result of `hasCard`,
  // so forgetting the remembered member changes the key, and mounts it anew, although the form
  // stays.
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <View style={StyleSheet.absoluteFill} aria-hidden>
        <BgLogin {...windowDimensions} />
      </View>
      <FieldScroller
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.page,
          { paddingTop: top + verticalScale(20), paddingBottom: bottom + verticalScale(16) },
        ]}
      >
        {state.showKeycloakView === true && (
          <Appearing key="credentials">
            <KeycloakView
              state={state}
              titleRef={titleRef}
              onHelpButtonPress={openHelp}
              {...login}
            />
          </Appearing>
        )}
        {state.showKeycloakView === false && (
          <Appearing
            key="welcome"
            // Its texts would run into the cards and their dots.
            isHidden={products.isShown || videoLibrary.showVideoCarousel}
          >
            <WelcomeView
              titleRef={titleRef}
              showPecOffline={state.showPecOffline}
              showBloodCenters={state.showBloodCenters}
              openSideDrawer={() => setShowSideDrawer(true)}
              {...welcomeActions(componentId, showKeycloakView, openHelp)}
            />
          </Appearing>
        )}
        <AppVersion />
      </FieldScroller>
      {/* Each view, and the form without the card, stands where the one before was pressed. */}
      <Settling key={`${state.showKeycloakView} ${hasCard(state)}`} />
      <OfflineSideMenu
        showSideDrawer={showSideDrawer}
        closeDrawer={() => setShowSideDrawer(false)}
        componentId={componentId}
        showOnboardingHelp={openHelp}
        showProspecting={showProspecting}
        onPressVideoTheque={getVideos}
      />
      <VideoLibrary {...videoLibrary} />
      <ProspectingCarousel {...products} />
      <OnboardingHelp show={showOnboardingHelp} callback={() => setShowOnboardingHelp(false)} />
      <LoadingIndicator isLoading={requests.isLoading} />
      <ErrorApiModal
        errorApiResponse={errorApiResponse}
        show={errorApiResponse.showAlert}
        callback={hideError}
        firtsLabel={translate('login_help')}
        firstCallback={() => {
          // The error is hidden before the help is shown, so that the two do not lie over each
          // other. The second button only hides it.
          hideError();
          openHelp();
        }}
        secondLabel={translate('login_keycloak_error_api_alert_button')}
        secondCallback={hideError}
      />
    </View>
  );
}

/**
 * `flexGrow` lets a short page fill the window and a long one scroll. `pageMargin` is shared with
 * the row of shortcuts, which cancels it with a negative margin; another value used here alone
 * would shift that row off the window's edges.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.catalinaBlue },
  page: {
    flexGrow: 1,
    // The version has its place before there is a view above it.
    justifyContent: 'flex-end',
    gap: verticalScale(20),
    paddingHorizontal: pageMargin,
  },
});
