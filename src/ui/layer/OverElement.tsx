import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { OverScreens } from './LayerHost';
import { useIsOnTop } from './useIsOnTop';

export type Size = { width: number; height: number };

/** Measured from the left of the window, in Arabic too. */
export type Box = Size & { x: number; y: number };

type Props = {
  element: RefObject<HostInstance | null>;
  /** Goes while the element is scrolled out of the window, and takes no touch meanwhile. */
  isOnlyInSight?: boolean;
  /** Draws what belongs to the element, in a layer as large as `window`. */
  children: (place: Box, window: Size) => ReactNode;
};

/** Draws over the screens what points at an element, and stays with it when it moves. */
export function OverElement({ isOnlyInSight = false, ...props }: Props) {
  const isOnTop = useIsOnTop();
  const [isInSight, setInSight] = useState(true);
  if (!isOnTop) return null;
  const isShown = isInSight || !isOnlyInSight;
  return (
    <OverScreens isOpen={isShown}>
      <Follower {...props} isShown={isShown} onSight={setInSight} />
    </OverScreens>
  );
}

type FollowerProps = Omit<Props, 'isOnlyInSight'> & {
  isShown: boolean;
  /** Tells whether the element lies in the window. */
  onSight: (isInSight: boolean) => void;
};

/** Nothing tells that an element has moved with what lies around it: it is looked at this often. */
const lookInterval = 100;

function Follower({ element, isShown, onSight, children }: FollowerProps) {
  const layer = useRef<HostInstance>(null);
  const [found, setFound] = useState<{ place: Box; window: Size }>();
  useEffect(() => {
    const look = () =>
      layer.current?.measureInWindow((left, top, ...size) =>
        element.current?.measureInWindow((x, y, width, height) => {
          const window = { width: size[0], height: size[1] };
          const place = { x: x - left, y: y - top, width, height };
          onSight(place.y + height > 0 && place.y < window.height);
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
  }, [element, onSight]);
  return (
    <View ref={layer} style={StyleSheet.absoluteFill} collapsable={false}>
      {isShown && found && children(found.place, found.window)}
    </View>
  );
}
