import Sheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetScrollView,
  useBottomSheetTimingConfigs,
} from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '../../core/theme/color';
import { listenToBackButton } from '../../platform/backButton';
import type { BottomSheetProps } from './BottomSheet';

type Props = Omit<BottomSheetProps, 'ref' | 'onClose'> & {
  isClosing: boolean;
  onClosed: () => void;
};

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={0.4} />
);

export function MovingSheet(props: Props) {
  const { height, openDuration = 250, cornerRadius = 13, isClosing, onClosed, children } = props;
  const sheet = useRef<Sheet>(null);
  const { bottom } = useSafeAreaInsets();
  const animation = useBottomSheetTimingConfigs({ duration: openDuration });

  useEffect(() => {
    if (isClosing) sheet.current?.close();
  }, [isClosing]);
  useEffect(
    () =>
      listenToBackButton(() => {
        sheet.current?.close();
        return true;
      }),
    [],
  );

  return (
    <GestureHandlerRootView style={styles.window}>
      <KeyboardAvoidingView behavior="padding" style={styles.window}>
        <View style={styles.window}>
          <Sheet
            ref={sheet}
            snapPoints={[height]}
            enableDynamicSizing={false}
            enablePanDownToClose
            animateOnMount
            animationConfigs={animation}
            backdropComponent={Backdrop}
            backgroundStyle={{ borderRadius: cornerRadius }}
            handleIndicatorStyle={styles.handle}
            onClose={onClosed}
          >
            <BottomSheetScrollView
              contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
            >
              {children}
            </BottomSheetScrollView>
          </Sheet>
        </View>
      </KeyboardAvoidingView>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  content: { flexGrow: 1 },
  handle: { backgroundColor: color.lightSilver, width: 40 },
});
