import Sheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  createBottomSheetScrollableComponent,
  SCROLLABLE_TYPE,
  useBottomSheetTimingConfigs,
} from '@gorhom/bottom-sheet';
import { type ComponentProps, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type HostInstance, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { listenToOtherHands } from '../../platform/focus';
import { FieldScroller, useKeyboardHeight } from '../../platform/keyboard';
import { Dialog } from '../layer/Dialog';
import { Settling } from '../layer/Settling';
import { useLayerBack } from '../layer/useLayerBack';
import type { SheetContent } from './SheetContent';

type Props = SheetContent & {
  isClosing: boolean;
  /** It begins to slide away: the member may have sent it. */
  onLeave: () => void;
  onClosed: () => void;
};

/** What the library counts as below all stops. */
const closedStop = -1;

const shade = { appearsOnIndex: 0, disappearsOnIndex: closedStop, opacity: 0.4 };

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    {...shade}
    accessibilityLabel={translate('alert_close')}
    accessibilityHint={translate('alert_close')}
  />
);

/** A screen reader would take the sheet for one control, and not find what is in it. */
const silent = { accessible: false, accessibilityRole: null, accessibilityLabel: null };

const HeldBackdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} {...shade} {...silent} pressBehavior="none" />
);

const Background = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[styles.ground, style]} />
);

const Handle = (props: ComponentProps<typeof BottomSheetHandle>) => (
  <BottomSheetHandle {...props} {...silent} accessibilityHint={null} />
);

/** The library's own scroll area knows no keyboard. */
const Scroller = createBottomSheetScrollableComponent<
  ScrollViewInstance,
  ComponentProps<typeof FieldScroller>
>(SCROLLABLE_TYPE.SCROLLVIEW, Animated.createAnimatedComponent(FieldScroller));

export function MovingSheet(props: Props) {
  const { height, firstHeight = height, openDuration = 250, cornerRadius = 13 } = props;
  const { isClosing, isHeld = false, isFiltered = false, onLeave, onClosed } = props;
  const sheet = useRef<Sheet>(null);
  const { top, bottom: bar } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  // The sheet rises, not the window's end: in a window that the keyboard makes lower step by step, the
  // library stops a tall sheet short of the top.
  const bottom = isFiltered ? Math.max(bar, keyboard) : bar;
  const animation = useBottomSheetTimingConfigs({ duration: openDuration });

  const wish = useRef<'close' | 'expand'>(undefined);
  const ask = (what: 'close' | 'expand') => {
    wish.current = what;
    sheet.current?.[what]();
  };
  const follow = useEffectEvent(ask);
  useEffect(() => {
    if (isClosing) follow('close');
  }, [isClosing]);
  useLayerBack(() => ask('close'));

  // Only a finger pulls it up to the rows that lie below the window.
  const isLow = firstHeight < height;
  const window = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    if (isLow && window.current) return listenToOtherHands(window.current, () => follow('expand'));
  }, [isLow]);

  return (
    <GestureHandlerRootView style={styles.window}>
      <View ref={window} style={styles.window} collapsable={false}>
        <Dialog role="dialog" label={props.label} style={styles.window}>
          <Sheet
            ref={sheet}
            // What lies over its end covers none of the design's height, and the upper bar no sheet.
            snapPoints={[...new Set([firstHeight, height])].map((stop) => stop + bottom)}
            topInset={top}
            enableDynamicSizing={false}
            enablePanDownToClose={!isHeld}
            // Room for a pull beyond its height is laid out anew at each step, and may stay as it began.
            overDragResistanceFactor={0}
            animateOnMount
            animationConfigs={animation}
            backdropComponent={isHeld ? HeldBackdrop : Backdrop}
            backgroundComponent={Background}
            handleComponent={isHeld ? null : Handle}
            backgroundStyle={{ borderRadius: cornerRadius }}
            handleIndicatorStyle={styles.handle}
            onAnimate={(_, stop) => stop === closedStop && onLeave()}
            onClose={onClosed}
            // It does not hear what is asked of it before it stands.
            onChange={() => {
              const wanted = wish.current;
              if (wanted === 'expand') wish.current = undefined;
              if (wanted) sheet.current?.[wanted]();
            }}
            {...silent}
          >
            {props.header}
            <Scroller
              key={props.page}
              enabled={!isFiltered}
              mode="layout"
              contentContainerStyle={[styles.content, !props.footer && { paddingBottom: bottom }]}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
            >
              {props.children}
            </Scroller>
            {props.footer && <View style={{ paddingBottom: bottom }}>{props.footer}</View>}
          </Sheet>
        </Dialog>
      </View>
      {/* The first sheet comes later than its layer, and rows take the place of a foot that goes. */}
      <Settling key={String(Boolean(props.footer))} />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  content: { flexGrow: 1 },
  ground: { backgroundColor: color.white },
  handle: { backgroundColor: color.lightSilver, width: 40 },
});
