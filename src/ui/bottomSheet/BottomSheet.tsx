import {
  type ComponentProps,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useReducer,
  useRef,
} from 'react';
import { OverScreens } from '../layer/LayerHost';
import { useLater } from '../layer/useLater';
import type { MovingSheet } from './MovingSheet';
import type { SheetContent } from './SheetContent';

/** What the owner of a sheet holds: it opens and closes the sheet with it. */
export type BottomSheetHandle = {
  open: () => void;
  close: () => void;
  /** False again before `onClose` runs. */
  isVisible: () => boolean;
};

export type BottomSheetProps = SheetContent & {
  /** A reference, or a callback that receives the handle. */
  ref?: Ref<BottomSheetHandle>;
  /**
   * Runs after every close, whoever asked for it: once each time. One that the owner has asked for
   * again meanwhile is none to him.
   */
  onClose?: () => void;
};

/** The sheet with its gestures is the heaviest widget: it is loaded when a first one opens. */
const loadSheet = async () => (await import('./MovingSheet')).MovingSheet;

function OpenSheet(props: ComponentProps<typeof MovingSheet>) {
  const Sheet = useLater(loadSheet, props.onClosed);
  return Sheet && <Sheet {...props} />;
}

type Phase = 'closed' | 'open' | 'closing' | 'reopening';

/**
 * What follows what. One that is to open while it still closes does so once it has closed: that it
 * leaves, whoever sent it away, is no news then.
 */
const phases: Record<'open' | 'close' | 'leaves' | 'closed', Record<Phase, Phase>> = {
  open: { closed: 'open', open: 'open', closing: 'reopening', reopening: 'reopening' },
  close: { closed: 'closed', open: 'closing', closing: 'closing', reopening: 'closing' },
  leaves: { closed: 'closed', open: 'closing', closing: 'closing', reopening: 'reopening' },
  closed: { closed: 'closed', open: 'closed', closing: 'closed', reopening: 'open' },
};

type State = { phase: Phase; closes: number };

const follow = ({ phase, closes }: State, event: keyof typeof phases): State => ({
  phase: phases[event][phase],
  closes: event === 'closed' ? closes + 1 : closes,
});

/** A panel that slides in from below; a drag down, a tap outside and the back button close it. */
export function BottomSheet({ ref, onClose, ...props }: BottomSheetProps) {
  const [{ phase, closes }, tell] = useReducer(follow, { phase: 'closed', closes: 0 });
  const isVisible = useRef(false);
  /** The sheet may tell of its end as it was drawn before. */
  const isWanted = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it may be open again after a close
  useLayoutEffect(() => {
    isVisible.current = phase !== 'closed';
    isWanted.current = phase === 'reopening';
  }, [phase, closes]);
  useImperativeHandle(
    ref,
    () => ({
      open: () => tell('open'),
      close: () => tell('close'),
      isVisible: () => isVisible.current,
    }),
    [],
  );
  if (phase === 'closed') return null;
  return (
    <OverScreens isOpen={phase === 'open'}>
      <OpenSheet
        key={closes}
        {...props}
        isClosing={phase !== 'open'}
        onLeave={() => tell('leaves')}
        onClosed={() => {
          isVisible.current = false;
          tell('closed');
          if (!isWanted.current) onClose?.();
        }}
      />
    </OverScreens>
  );
}
