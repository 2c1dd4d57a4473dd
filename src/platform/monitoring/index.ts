import { ConfigurationBuilder, Dynatrace } from '@dynatrace/react-native-plugin';
import type { Monitoring } from './types';

let isStarted = false;

export const monitoring: Monitoring = {
  start({ beaconUrl, applicationId }) {
    // The agent refuses empty settings.
    if (!beaconUrl || !applicationId) return;
    const configuration = new ConfigurationBuilder(beaconUrl, applicationId).buildConfiguration();
    Dynatrace.start(configuration).then(
      () => {
        isStarted = true;
      },
      () => undefined,
    );
  },

  identifyUser(name) {
    // Before its start the agent would write the name into the phone's log instead.
    if (isStarted) Dynatrace.identifyUser(name);
  },
};
