import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { OverScreens } from './LayerHost';
import { useIsOnTop } from './useIsOnTop';

export type Size = { width: number; height: number };

/** Measured from the left of the window, in Arabic too. */
export type Box = Size & { x: number; y: number };

type Props = {
  element: RefObject<HostInstance | null>;
  /** Draws what belongs to the element, in a layer as large as `window`. */
  children: (place: Box, window: Size) => ReactNode;
};

/** Draws over the screens what points at an element, and stays with it when it moves. */
export function OverElement(props: Props) {
  const isOnTop = useIsOnTop();
  if (!isOnTop) return null;
  return (
    <OverScreens>
      <Follower {...props} />
    </OverScreens>
  );
}

/** Nothing tells that an element has moved with what lies around it: it is looked at this often. */
const lookInterval = 100;

function Follower({ element, children }: Props) {
  const layer = useRef<HostInstance>(null);
  const [found, setFound] = useState<{ place: Box; window: Size }>();
  useEffect(() => {
    const look = () =>
      layer.current?.measureInWindow((left, top, ...size) =>
        element.current?.measureInWindow((x, y, width, height) => {
          const window = { width: size[0], height: size[1] };
          const place = { x: x - left, y: y - top, width, height };
          setFound((before) =>
            JSON.stringify(before) === JSON.stringify({ place, window })
              ? before
              : { place, window },
          );
        }),
      );
    look();
    const timer = setInterval(look, lookInterval);
    return () => clearInterval(timer);
  }, [element]);
  return (
    <View ref={layer} style={StyleSheet.absoluteFill} collapsable={false}>
      {found && children(found.place, found.window)}
    </View>
  );
}
