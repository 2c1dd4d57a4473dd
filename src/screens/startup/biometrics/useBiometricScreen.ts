/*
 * Holds the state of the biometric screen and moves it from press to alert to request to popup.
 * The toggle moves at the press, so from then on `isSwitch` is the wanted position, and each later
 * step reads its direction from it.
 */
import { useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { pop } from '../../../core/navigation/navigate';
import { useRequests } from '../../../core/requests/useRequests';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';

const activate = () => BiometricsHelper.getInstance().activate();

/**
 * Gives true so that `onEnd` handles both directions alike; a removal that throws ends in `undo`
 * instead.
 */
async function deactivate(): Promise<boolean> {
  await BiometricsHelper.getInstance().removeLoginCredentials();
  return true;
}

export function useBiometricScreen(componentId: string) {
  const [state, setState] = useState(() => ({
    /** Where the toggle stands: it moves before the member confirms. */
    isSwitch: BiometricsHelper.getInstance().isLoginOn(),
    showSecurityAlert: false,
    showSccessPopUp: false,
  }));
  const { isSwitch } = state;
  // Merges into the latest state, as `onEnd` may run long after the render that made it.
  const change = (part: Partial<typeof state>) => setState((before) => ({ ...before, ...part }));
  // Uses the `isSwitch` of the render that it belongs to: after a press from off to on it sets
  // false, however often it runs.
  const undo = () => change({ isSwitch: !isSwitch, showSecurityAlert: false });
  const { send, isLoading } = useRequests();

  return {
    ...state,
    isChanging: isLoading,

    onPressSwitch() {
      fireTag(
        isSwitch ? AnalyticsTags.biometryDeactivation : AnalyticsTags.biometryScreenActivation,
      );
      change({ isSwitch: !isSwitch, showSecurityAlert: true });
    },

    cancel() {
      fireTag(
        isSwitch
          ? AnalyticsTags.biometryCancelActivation
          : AnalyticsTags.biometryCancelDeactivation,
      );
      undo();
    },

    confirm() {
      change({ showSecurityAlert: false });
      fireTag(
        isSwitch
          ? AnalyticsTags.biometrySuccessActivation
          : AnalyticsTags.biometryDeactivationSuccess,
      );
      const onEnd = (isDone: boolean) => (isDone ? change({ showSccessPopUp: true }) : undo());
      // A prompt or a store that fails counts as a refusal.
      send('change', isSwitch ? activate : deactivate, onEnd, undo);
    },

    finish() {
      fireTag(AnalyticsTags.biometryConfirmSuccess);
      change({ showSccessPopUp: false });
      pop(componentId);
    },

    goBack: () => pop(componentId),
  };
}
