import { createContext, type ReactNode, use, useId, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keepFocus } from '../../platform/focus';
import { Covered } from './Covered';

type Layers = ReadonlyMap<string, ReactNode>;
type Show = (id: string, content: ReactNode | null) => void;

const ShowLayer = createContext<Show>(() => undefined);

/**
 * Draws what lies over the screens: pop-ups, spinners, sheets. They are views of the app's own
 * window, since a phone refuses to open a second system window while a first one closes.
 */
export function LayerHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<Layers>(new Map());
  const [show] = useState<Show>(() => (id: string, content: ReactNode | null) => {
    setLayers((before) => {
      const after = new Map(before);
      if (content === null) after.delete(id);
      else after.set(id, content);
      return after;
    });
  });
  return (
    <ShowLayer value={show}>
      <Covered isCovered={layers.size > 0} style={styles.screens}>
        {children}
      </Covered>
      {[...layers].map(([id, content]) => (
        <View key={id} style={StyleSheet.absoluteFill} accessibilityViewIsModal>
          {content}
        </View>
      ))}
    </ShowLayer>
  );
}

/** Shows its children over everything else for as long as it is there. */
export function OverScreens({ children }: { children: ReactNode }) {
  const id = useId();
  const show = use(ShowLayer);
  useLayoutEffect(keepFocus, []);
  useLayoutEffect(() => show(id, children), [id, show, children]);
  useLayoutEffect(() => () => show(id, null), [id, show]);
  return null;
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
