import { type ReactNode, useLayoutEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { i18n } from '../core/i18n/i18n';
import { applyLanguageAtStart } from '../core/i18n/languageAtStart';
import { useDirection } from '../core/i18n/useDirection';
import { usePressingKeys } from '../platform/focus';
import { KeyboardFrame } from '../platform/keyboard';
import { LayoutDirection } from '../platform/layoutDirection';
import { LayerHost } from '../ui/layer/LayerHost';

/** What every screen stands in: the language, the side it reads from, the layers over it. */
export function Frame({ children }: { children: ReactNode }) {
  const [isReady, setReady] = useState(false);
  // Nothing shows before it is known, and an effect would begin only after the first, empty frame.
  useLayoutEffect(() => {
    applyLanguageAtStart().finally(() => setReady(true));
  }, []);
  const direction = useDirection();
  usePressingKeys();
  if (!isReady) return null;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <LayoutDirection direction={direction} language={i18n.language}>
        <KeyboardFrame>
          <LayerHost>{children}</LayerHost>
        </KeyboardFrame>
      </LayoutDirection>
    </SafeAreaProvider>
  );
}
