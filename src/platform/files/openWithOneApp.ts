import { requireNativeModule } from 'expo';

/** The native half of `expo-intent-launcher`, which only Android has. */
type IntentLauncher = {
  startActivity: (
    action: string,
    intent: { data: string; type: string; flags: number },
  ) => Promise<unknown>;
};

const mayRead = 0x00000001;

/**
 * Shows a file in the Android app that the member chooses, which alone may read it: `File.preview`
 * lets all read it that could show it. Resolves when he comes back from there. With a flag that
 * starts a task of its own the launcher never hears of that, and opens nothing more.
 */
export const openWithOneApp = (data: string, type: string) =>
  requireNativeModule<IntentLauncher>('ExpoIntentLauncher').startActivity(
    'android.intent.action.VIEW',
    { data, type, flags: mayRead },
  );
