import { NavigationContext } from '@react-navigation/native';
import { createContext, type ReactNode, use, useId, useLayoutEffect, useState } from 'react';
import { Animated, Keyboard, StyleSheet } from 'react-native';
import { keepFocus } from '../../platform/focus';
import { Covered } from './Covered';
import { useAppearance } from './useAppearance';
import { useIsOnTop } from './useIsOnTop';

/** `isOnTop` is said of the screen that it belongs to. */
type Shown = { content: ReactNode; isOnTop: boolean };
type Show = (id: string, layer: Shown | null) => void;

const ShowLayer = createContext<Show>(() => undefined);

/**
 * Draws what lies over the screens: pop-ups, spinners, sheets. They are views of the app's own
 * window, since a phone refuses to open a second system window while a first one closes.
 */
export function LayerHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<ReadonlyMap<string, Shown>>(new Map());
  const [show] = useState<Show>(() => (id: string, layer: Shown | null) => {
    setLayers((before) => {
      const after = new Map(before);
      if (layer) after.set(id, layer);
      else after.delete(id);
      return after;
    });
  });
  const highest = [...layers].filter(([, { isOnTop }]) => isOnTop).at(-1)?.[0];
  return (
    <ShowLayer value={show}>
      <Covered isCovered={highest !== undefined} style={styles.whole}>
        {children}
      </Covered>
      {[...layers].map(([id, { content, isOnTop }]) => (
        <Covered key={id} isCovered={id !== highest} style={StyleSheet.absoluteFill}>
          <WithScreen isOnTop={isOnTop}>{content}</WithScreen>
        </Covered>
      ))}
    </ShowLayer>
  );
}

/** Fades when another screen comes over its own, and is back with it, as it was. */
function WithScreen({ isOnTop, children }: { isOnTop: boolean; children: ReactNode }) {
  const { progress } = useAppearance(isOnTop, 200, isOnTop);
  return <Animated.View style={[styles.whole, { opacity: progress }]}>{children}</Animated.View>;
}

/** Shows its children over everything else for as long as it is there. */
export function OverScreens({ children }: { children: ReactNode }) {
  const id = useId();
  const show = use(ShowLayer);
  const screen = use(NavigationContext);
  const isOnTop = useIsOnTop();
  useLayoutEffect(keepFocus, []);
  useLayoutEffect(() => {
    // A phone would leave its keyboard over the layer.
    if (isOnTop) Keyboard.dismiss();
  }, [isOnTop]);
  useLayoutEffect(() => {
    const content = <NavigationContext value={screen}>{children}</NavigationContext>;
    show(id, { content, isOnTop });
  }, [id, show, screen, isOnTop, children]);
  useLayoutEffect(() => () => show(id, null), [id, show]);
  return null;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
