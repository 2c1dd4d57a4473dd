import { AppManager } from '../../core/session/AppManager';

/**
 * For a login that has let nobody in, whatever it failed of: its tokens would go with the calls of
 * whoever uses the app next.
 */
export function dropLogin(_error: unknown, alert: () => void): void {
  alert();
  void AppManager.forgetSession();
}
