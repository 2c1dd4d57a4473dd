import { useEffect, useEffectEvent, useState } from 'react';

/**
 * A widget whose code is loaded when it opens; nothing until then. A browser that has lost its
 * connection can't load it: `onMissing` runs, and the next opening tries again.
 */
export function useLater<Widget>(load: () => Promise<Widget>, onMissing?: () => void) {
  const [widget, setWidget] = useState<Widget>();
  const giveUp = useEffectEvent(() => onMissing?.());
  useEffect(() => {
    let isGone = false;
    load().then(
      (loaded) => setWidget(() => loaded),
      () => isGone || giveUp(),
    );
    return () => {
      isGone = true;
    };
  }, [load]);
  return widget;
}
