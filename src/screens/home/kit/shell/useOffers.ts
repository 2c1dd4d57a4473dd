/*
 * Decides which pop-up or screen greets the member, one at a time. The effect asks whether
 * biometric login is to be offered: if so the pop-up opens, and if not the campaign is looked up
 * straight away. Closing either pop-up runs `finish`, which then makes that same campaign lookup.
 * `popUp` holds a single value, so the offer and its success message cannot show together.
 */
import { useCallback, useEffect, useReducer, useState } from 'react';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { navigate, navigationType } from '../../../../core/navigation/navigate';
import { ScreenNames } from '../../../../core/navigation/ScreenNames';
import { useRequests } from '../../../../core/requests/useRequests';
import { BiometricsHelper } from '../../../../core/services/BiometricsHelper';
import { CampaignHelper } from '../../../../core/services/CampaignHelper';

/**
 * Due only with a campaign id, an activated campaign and an id that the helper does not already
 * hold. The cheap null check comes first and spares the two awaited calls.
 */
async function isCampaignDue(): Promise<boolean> {
  const helper = CampaignHelper.getInstance();
  const id = helper.getCampaignId();
  if (id === null || !(await helper.isCampaignActivated())) return false;
  return !(await helper.checkIfCampaignIdExists(id));
}

const toggle = (isSelected: boolean) => !isSelected;

/**
 * What a member is offered when he comes home: biometric login, and once that is settled the
 * campaign.
 */
export function useOffers(componentId: string) {
  const { load, send } = useRequests();
  const [popUp, setPopUp] = useState<'offer' | 'success' | null>(null);
  const [ignoreBiometrySelected, toggleIgnoreBiometry] = useReducer(toggle, false);

  const getCampain = useCallback(() => {
    const follow = (isDue: boolean) => {
      if (isDue) navigate(navigationType.push, ScreenNames.campaignScreen, componentId);
    };
    load('offer', isCampaignDue, follow);
  }, [load, componentId]);

  useEffect(() => {
    // Exactly one branch runs. When the offer opens, the campaign waits for `finish`, so its
    // screen is not pushed over the pop-up.
    const follow = (isDue: boolean) => (isDue ? setPopUp('offer') : getCampain());
    load('offer', () => BiometricsHelper.getInstance().showBiometryActivationAlert(), follow);
  }, [load, getCampain]);

  // Shared by "not now" and by the success message, the two ways on to the campaign.
  function finish() {
    setPopUp(null);
    getCampain();
  }

  return {
    activation: {
      showModal: popUp === 'offer',
      ignoreBiometrySelected,
      onPressIgnoreBiometry() {
        fireTag(AnalyticsTags.biometryHideActivation);
        toggleIgnoreBiometry();
      },
      firstButtonFunction() {
        fireTag(AnalyticsTags.biometryNotNow);
        const helper = BiometricsHelper.getInstance();
        // The tick is read only here: toggling it stores nothing, and it has no effect if the
        // member goes on to activate.
        if (ignoreBiometrySelected) helper.ignoreBiometryActivation().catch(() => undefined);
        helper.activateBiometryButton = false;
        finish();
      },
      secondButtonFunction() {
        fireTag(AnalyticsTags.biometryActivation);
        const helper = BiometricsHelper.getInstance();
        // The offer stays: the member can try again, or close it.
        const refuse = () => {
          helper.activateBiometryButton = false;
        };
        // An answer of false and a failed call both end in `refuse`, which leaves `popUp` on
        // 'offer'. Only a true answer swaps it for 'success'.
        const follow = (isOn: boolean) => (isOn ? setPopUp('success') : refuse());
        send('offer', () => helper.activate(), follow, refuse);
      },
    },
    success: { show: popUp === 'success', callback: finish },
  };
}
