import { type ReactNode, useCallback, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AnalyticsTag } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { translate } from '../../../../core/i18n/translate';
import { pop } from '../../../../core/navigation/navigate';
import { useBackButton } from '../../../../core/navigation/useBackButton';
import type { Requests } from '../../../../core/requests/useRequests';
import { color } from '../../../../core/theme/color';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { FieldScroller } from '../../../../platform/keyboard';
import { OnboardingHelp } from '../../../../shared/onboardingHelp/OnboardingHelp';
import { BackgroundImage } from '../../../../ui/basics/BackgroundImage';
import { LoadingIndicator } from '../../../../ui/basics/LoadingIndicator';
import { ErrorApiModal } from '../../../../ui/errors/ErrorApiModal';
import { Settling } from '../../../../ui/layer/Settling';
import { useTitleFocus } from '../../../../ui/layer/useTitleFocus';
import { type Bars, StepperView } from './StepperView';
import { StepTitleRef } from './StepTitle';
import { HelpContext } from './useHelp';

type Props = {
  componentId: string;
  /** While one of them runs the window is blocked; the alert shows their failures. */
  requests: Requests;
  /** Names the view that shows: each new one begins at its top, with its title. */
  step?: string;
  bars?: Bars;
  /** What the arrow does. Without it there is none. */
  onBack?: () => void;
  /** What the phone's back button does, if it does not close the screen. */
  onPhoneBack?: () => void;
  /** Stays below what scrolls. */
  foot?: ReactNode;
  /** For a person who can't be identified: the alert offers help, and the help another try. */
  fromSignUp?: boolean;
  /** Identifies the alert. */
  alertId?: string;
  children: ReactNode;
};

/** What all account flows stand in: the way back, the steps' bars, help, spinner and alert. */
export function AccountPage({ componentId, requests, step, fromSignUp, ...props }: Props) {
  const { isLoading, errorApiResponse, hideError } = requests;
  const [isHelpOpen, setHelpOpen] = useState(false);
  const openHelp = useCallback((event?: AnalyticsTag) => {
    if (event) fireTag(event);
    setHelpOpen(true);
  }, []);
  const titleRef = useTitleFocus(step);
  const { bottom } = useSafeAreaInsets();
  useBackButton(props.onPhoneBack ?? (() => pop(componentId)));

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <BackgroundImage />
      <StepperView bars={props.bars} onBackPressed={props.onBack} />
      <FieldScroller
        // Not the key of what settles beside it.
        key={`body ${step}`}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <HelpContext value={openHelp}>
          <StepTitleRef value={titleRef}>{props.children}</StepTitleRef>
        </HelpContext>
      </FieldScroller>
      <View style={{ paddingBottom: bottom }}>{props.foot}</View>
      <Settling key={step} />
      <OnboardingHelp
        show={isHelpOpen}
        callback={() => setHelpOpen(false)}
        fromSignUp={fromSignUp}
      />
      <LoadingIndicator isLoading={isLoading} />
      <ErrorApiModal
        errorApiResponse={errorApiResponse}
        show={errorApiResponse.showAlert}
        callback={hideError}
        accessibilityLabel={props.alertId}
        firtsLabel={translate('login_help')}
        firstCallback={() => {
          hideError();
          openHelp();
        }}
        secondLabel={fromSignUp === true && translate('api_error_alert_button_2')}
        secondCallback={hideError}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  content: {
    flexGrow: 1,
    gap: verticalScale(24),
    paddingTop: verticalScale(12),
    paddingHorizontal: scale(20),
    paddingBottom: verticalScale(24),
  },
});
