import Sheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  BottomSheetScrollView,
  useBottomSheetTimingConfigs,
} from '@gorhom/bottom-sheet';
import { type ComponentProps, useEffect, useEffectEvent, useRef } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { Dialog } from '../layer/Dialog';
import { useLayerBack } from '../layer/useLayerBack';
import type { BottomSheetProps } from './BottomSheet';
import { useFieldInSight } from './useFieldInSight';

type Props = Omit<BottomSheetProps, 'ref' | 'onClose'> & {
  isClosing: boolean;
  onClosed: () => void;
};

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    opacity={0.4}
    accessibilityLabel={translate('alert_close')}
    accessibilityHint={translate('alert_close')}
  />
);

/** A screen reader would take the sheet for one control, and not find what is in it. */
const silent = { accessible: false, accessibilityRole: null, accessibilityLabel: null };

const Background = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[styles.ground, style]} />
);

const Handle = (props: ComponentProps<typeof BottomSheetHandle>) => (
  <BottomSheetHandle {...props} {...silent} accessibilityHint={null} />
);

export function MovingSheet(props: Props) {
  const { height, openDuration = 250, cornerRadius = 13, isClosing, onClosed } = props;
  const sheet = useRef<Sheet>(null);
  const { bottom } = useSafeAreaInsets();
  const animation = useBottomSheetTimingConfigs({ duration: openDuration });

  const isToClose = useRef(false);
  const close = () => {
    isToClose.current = true;
    sheet.current?.close();
  };
  const follow = useEffectEvent(close);
  useEffect(() => {
    if (isClosing) follow();
  }, [isClosing]);
  useLayerBack(close);
  const scroller = useFieldInSight();

  return (
    <GestureHandlerRootView style={styles.window}>
      <KeyboardAvoidingView behavior="padding" style={styles.window}>
        <Dialog role="dialog" label={props.label} style={styles.window}>
          <Sheet
            ref={sheet}
            snapPoints={[height]}
            enableDynamicSizing={false}
            enablePanDownToClose
            animateOnMount
            animationConfigs={animation}
            backdropComponent={Backdrop}
            backgroundComponent={Background}
            handleComponent={Handle}
            backgroundStyle={{ borderRadius: cornerRadius }}
            handleIndicatorStyle={styles.handle}
            onClose={onClosed}
            // It does not hear what is asked of it before it stands.
            onChange={() => isToClose.current && sheet.current?.close()}
            {...silent}
          >
            {props.header}
            <BottomSheetScrollView
              ref={scroller}
              contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
            >
              {props.children}
            </BottomSheetScrollView>
          </Sheet>
        </Dialog>
      </KeyboardAvoidingView>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  content: { flexGrow: 1 },
  ground: { backgroundColor: color.white },
  handle: { backgroundColor: color.lightSilver, width: 40 },
});
