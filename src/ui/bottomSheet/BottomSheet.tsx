import {
  lazy,
  type ReactNode,
  type Ref,
  Suspense,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { OverScreens } from '../layer/LayerHost';

/** What the owner of a sheet holds: it opens and closes the sheet with it. */
export type BottomSheetHandle = {
  open: () => void;
  close: () => void;
  /** False again before `onClose` runs. */
  isVisible: () => boolean;
};

export type BottomSheetProps = {
  /** A reference, or a callback that receives the handle. */
  ref?: Ref<BottomSheetHandle>;
  height: number;
  /** Milliseconds. */
  openDuration?: number;
  cornerRadius?: number;
  /** Runs after every close, whoever asked for it: once each time. */
  onClose?: () => void;
  /** Stays in its place while the content scrolls. */
  header?: ReactNode;
  children: ReactNode;
};

/** The sheet with its gestures is the heaviest widget: it is loaded when a first one opens. */
const MovingSheet = lazy(async () => ({ default: (await import('./MovingSheet')).MovingSheet }));

/** A panel that slides in from below; a drag down, a tap outside and the back button close it. */
export function BottomSheet({ ref, onClose, ...props }: BottomSheetProps) {
  const [state, setState] = useState<'closed' | 'open' | 'closing'>('closed');
  const isVisible = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      open: () => {
        isVisible.current = true;
        setState('open');
      },
      close: () => setState((before) => (before === 'open' ? 'closing' : before)),
      isVisible: () => isVisible.current,
    }),
    [],
  );
  if (state === 'closed') return null;
  return (
    <OverScreens>
      <Suspense fallback={null}>
        <MovingSheet
          {...props}
          isClosing={state === 'closing'}
          onClosed={() => {
            isVisible.current = false;
            setState('closed');
            onClose?.();
          }}
        />
      </Suspense>
    </OverScreens>
  );
}
