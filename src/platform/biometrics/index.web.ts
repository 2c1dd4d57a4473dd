import { deviceStandIn } from '../deviceStandIn';
import type { Biometrics, SensorKind } from './types';

export const biometrics: Biometrics = {
  async sensor() {
    const answer = await deviceStandIn?.get<{ kind: SensorKind | 'none' }>('/sensor');
    return !answer || answer.data.kind === 'none' ? null : answer.data.kind;
  },

  async prompt(texts) {
    if (!deviceStandIn) throw new Error('No biometric sensor');
    const { data } = await deviceStandIn.post<{ passed: boolean }>('/sensor/prompt', texts);
    return data.passed;
  },
};
