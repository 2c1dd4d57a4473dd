import {
  Component,
  createContext,
  type ReactNode,
  use,
  useId,
  useLayoutEffect,
  useState,
} from 'react';
import { Animated, Keyboard, StyleSheet } from 'react-native';
import { keepFocus } from '../../platform/focus';
import { Covered } from './Covered';
import { screenContexts } from './screenContexts';
import { useAppearance } from './useAppearance';
import { useIsOnTop } from './useIsOnTop';

type Shown = {
  content: ReactNode;
  /** Said of the screen that it belongs to. */
  isOnTop: boolean;
  /** False while it is on its way out. */
  isOpen: boolean;
  onFault: (error: unknown) => void;
};
type Show = (id: string, layer: Shown | null) => void;

const ShowLayer = createContext<Show>(() => undefined);

/** Tells the screens, and what lies over them, whether something lies over it. */
export const ScreensCovered = createContext(false);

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
  const highest = [...layers].filter(([, { isOnTop, isOpen }]) => isOnTop && isOpen).at(-1)?.[0];
  return (
    <ShowLayer value={show}>
      <Covered isCovered={highest !== undefined} style={styles.whole}>
        <ScreensCovered value={highest !== undefined}>{children}</ScreensCovered>
      </Covered>
      {[...layers].map(([id, { content, isOnTop, onFault }]) => (
        <Covered key={id} isCovered={id !== highest} style={StyleSheet.absoluteFill}>
          <WithScreen isOnTop={isOnTop}>
            <ScreensCovered value={highest !== undefined && id !== highest}>
              <Catcher onFault={onFault}>{content}</Catcher>
            </ScreensCovered>
          </WithScreen>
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

type CatcherProps = Pick<Shown, 'onFault'> & { children: ReactNode };

/** A layer that can't be drawn is a fault of the screen that shows it, not of all that is drawn. */
class Catcher extends Component<CatcherProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    this.props.onFault(error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

type Props = {
  /** False once it is on its way out: what lies below is reached again. */
  isOpen?: boolean;
  children: ReactNode;
};

/** Shows its children over everything else for as long as it is there. */
export function OverScreens({ isOpen = true, children }: Props) {
  const id = useId();
  const show = use(ShowLayer);
  const isOnTop = useIsOnTop();
  const [fault, setFault] = useState<{ error: unknown }>();
  if (fault) throw fault.error;

  // Those that come later are none that it stands in.
  const [contexts] = useState(() => [...screenContexts]);
  const values = contexts.map((context) => use(context));
  useLayoutEffect(keepFocus, []);
  useLayoutEffect(() => {
    // A phone would leave its keyboard over the layer.
    if (isOnTop) Keyboard.dismiss();
  }, [isOnTop]);
  useLayoutEffect(() => {
    let content = children;
    for (const [position, Context] of contexts.entries()) {
      content = <Context value={values[position]}>{content}</Context>;
    }
    show(id, { content, isOnTop, isOpen, onFault: (error) => setFault({ error }) });
  });
  useLayoutEffect(() => () => show(id, null), [id, show]);
  return null;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
