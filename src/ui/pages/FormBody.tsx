import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scale } from '../../core/theme/windowDimensions';
import { WrongFields } from '../inputs/parts/wrongFields';
import { AboveKeyboard } from '../layer/AboveKeyboard';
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

/** The part of a page that scrolls. It makes room for the keyboard; buttons work while that is open. */
export function FormBody({ scroller: ref, inputError, style, testID, children }: Props) {
  const { scroller, wrongFields } = useFaultInSight(inputError);
  useImperativeHandle(ref, () => scroller.current!, [scroller]);
  const { bottom } = useSafeAreaInsets();
  return (
    <AboveKeyboard style={styles.body}>
      <ScrollView
        ref={scroller}
        testID={testID}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, style, { paddingBottom: bottom + scale(20) }]}
      >
        <WrongFields value={wrongFields}>{children}</WrongFields>
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: margin },
});
