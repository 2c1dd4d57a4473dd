import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { type ScrollViewInstance, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scale } from '../../core/theme/windowDimensions';
import { FieldScroller } from '../../platform/keyboard';
import { WrongFields } from '../inputs/parts/wrongFields';
import { margin } from './margin';
import { useFaultInSight } from './useFaultInSight';

type Props = {
  scroller?: Ref<ScrollViewInstance>;
  /** Of `useForm`: after each check the first field that is wrong comes into sight. */
  inputError?: object;
  /** Of what it holds: its gaps, and the room above. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/** The part of a page that scrolls. It keeps what is typed in sight; buttons work meanwhile. */
export function FormBody({ scroller: ref, inputError, style, testID, children }: Props) {
  const { scroller, wrongFields } = useFaultInSight(inputError);
  useImperativeHandle(ref, () => scroller.current!, [scroller]);
  const { bottom } = useSafeAreaInsets();
  return (
    <FieldScroller
      ref={scroller}
      testID={testID}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, style, { paddingBottom: bottom + scale(20) }]}
    >
      <WrongFields value={wrongFields}>{children}</WrongFields>
    </FieldScroller>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: margin },
});
