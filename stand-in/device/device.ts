import type { SensorKind } from '../../src/platform/biometrics/types.ts';
import { PushService } from './PushService.ts';

/** What a phone has and a browser lacks. */
export class Device {
  /** Texts by key. The defaults let everybody in and show every feature. */
  readonly remoteConfig: Record<string, string> = {
    android_maintenance: 'false',
    android_current_version: '1.0.0',
    android_show_update_alert: 'true',
    android_update_required: 'false',
    force_update_play_store_url: 'https://play.google.com/store/apps',
    ios_maintenance: 'false',
    ios_current_version: '1.0.0',
    ios_show_update_alert: 'true',
    ios_force_update_required: 'false',
    force_update_app_store_url: 'https://apps.apple.com/',
    show_offline_pec: 'true',
    show_blood_centers: 'true',
  };

  /** The biometric sensor, and whether the finger or face that it sees next is the member's. */
  readonly sensor: { kind: SensorKind | 'none'; passes: boolean } = {
    kind: 'faceAndTouchId',
    passes: true,
  };

  readonly push = new PushService();

  /** Changes values of the remote configuration; null takes one away. */
  configure(changes: Record<string, string | null>): void {
    for (const [key, text] of Object.entries(changes)) {
      if (text === null) delete this.remoteConfig[key];
      else this.remoteConfig[key] = text;
    }
  }
}
