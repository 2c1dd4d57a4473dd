/*
 * Runs the checks of a start one after another and then opens the first real screen. The content
 * server's maintenance comes first, then the picture's three seconds, then the remote
 * configuration; a gate found on the way goes into `gates` and halts the chain until the member
 * acts. A check that fails counts as passed, so a silent server can't lock anybody out. With both
 * servers silent the timers add up to 10 + 3 + 10 = 23 seconds.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';
import { CampaignHelper } from '../../../core/services/CampaignHelper';
import { MaintenanceHelper } from '../../../core/services/MaintenanceHelper';
import { firebaseRemoteConfig } from '../../../core/services/remoteConfig';
import { SatisfactionHelper } from '../../../core/services/SatisfactionHelper';
import { AppConfig, isProduction } from '../../../core/settings/AppConfig';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { saveItem } from '../../../core/storage/storage';
import { device } from '../../../platform/device';
import { openUrl } from '../../../platform/links';
import { monitoring } from '../../../platform/monitoring';
import { openFirstScreen } from './firstScreen';
import { type Gates, maintenanceGate, openGates, remoteGate } from './gates';

/** How long the picture stays before the remote configuration is asked for. */
const pictureTime = 3000;
/** How long a silent server may hold a member up. */
const answerLimit = 10_000;

const after = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/**
 * Rejects when `answer` takes longer than `answerLimit`. The request itself is not cancelled; its
 * late result is ignored.
 */
async function inTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  const silence = after(answerLimit).then(() => {
    throw new Error('No answer in time');
  });
  return Promise.race([answer, silence]);
}

/** Stores the features that are switched on, for the screens that follow; resolves with the gate. */
async function readRemoteConfig(): Promise<Partial<Gates> | null> {
  // When this rejects, nothing below runs and the features stored by an earlier start stay as they
  // are.
  const values = await inTime(firebaseRemoteConfig());
  await saveItem(StorageKeys.showBloodCenters, values.showBloodCenters);
  await saveItem(StorageKeys.showOfflinePec, values.showOfflinePec);
  // Outside production the features are still stored, but neither maintenance nor an update stops
  // anybody.
  return isProduction() ? remoteGate(values, device) : null;
}

function startMonitoring(): void {
  const { dynatraceEnabled, dynatraceUrl = '', dynatraceApplicationId = '' } = AppConfig;
  // The setting is text, so `'false'` would be truthy; only the exact `'true'` starts the
  // monitoring.
  if (dynatraceEnabled !== 'true') return;
  monitoring.start({ beaconUrl: dynatraceUrl, applicationId: dynatraceApplicationId });
}

// Later screens ask for what these two find.
const checkModuleMaintenanceMode = () => MaintenanceHelper.getInstance().getMaintenanceApi();
const checkCampaign = () => CampaignHelper.getInstance().getCampaignApi();

/** Takes the member past the gates to the first real screen. */
export function useSplashScreen() {
  const [gates, setGates] = useState(openGates);
  // Remembers across renders that the first screen has been asked for. Several paths end in
  // `_retrieveData`, and a second run would set the root again. A ref changes at once, without
  // waiting for a render.
  const isRouted = useRef(false);
  const { load } = useRequests();

  const _retrieveData = useCallback(() => {
    if (isRouted.current) return;
    isRouted.current = true;
    void openFirstScreen();
  }, []);

  const getRemoteConfig = useCallback(() => {
    // Spreading over `openGates` drops what an earlier gate had set, so only one gate is in force
    // at a time.
    const pass = (gate: Partial<Gates> | null) =>
      gate ? setGates({ ...openGates, ...gate }) : _retrieveData();
    load('remote configuration', readRemoteConfig, pass, _retrieveData);
  }, [load, _retrieveData]);

  // Follows a passed or failed maintenance check, and is also the maintenance view's `reload`. It
  // does not ask the content server again.
  const continueToAppConfig = useCallback(() => {
    // Takes the maintenance view away, so the picture is on screen during the wait below.
    setGates(openGates);
    SatisfactionHelper.getInstance().getSatisfactionApi();
    BiometricsHelper.getInstance().biometryManager();
    startMonitoring();
    // The wait goes through `load` like a request, and its end leads on to the remote
    // configuration.
    load('picture', () => after(pictureTime), getRemoteConfig);
  }, [load, getRemoteConfig]);

  const checkAppMaintenanceMode = useCallback(() => {
    load(
      'app maintenance',
      () => inTime(fetchData.getMaintenanceMode()),
      ({ data }) => {
        // With a gate the chain stops here: the picture's time and the remote configuration wait
        // for `reload`.
        const gate = maintenanceGate(data.data);
        if (gate) setGates({ ...openGates, ...gate });
        else continueToAppConfig();
      },
      continueToAppConfig,
    );
  }, [load, continueToAppConfig]);

  // Only the first call leads to the next screen. The other two run beside it and hold nobody up.
  useEffect(() => {
    checkAppMaintenanceMode();
    checkModuleMaintenanceMode();
    checkCampaign();
  }, [checkAppMaintenanceMode]);

  return {
    gates,
    reload: continueToAppConfig,
    // Leaves the gates as they are, so the pop-up is still there when the member comes back from
    // the store.
    update: () => void openUrl({ store: gates.storeUrl }),
    // Hides the pop-up before the first screen is worked out, as reading the records takes a
    // moment.
    ignoreUpdate: () => {
      setGates(openGates);
      _retrieveData();
    },
  };
}
