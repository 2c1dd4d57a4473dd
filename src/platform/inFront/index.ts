import { AppState } from 'react-native';

/** Waits for somebody to see the app: a message may have started it on a phone in a pocket. */
export async function inFront(): Promise<void> {
  if (AppState.currentState === 'active') return;
  await new Promise<void>((resolve) => {
    const listening = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      listening.remove();
      resolve();
    });
  });
}
