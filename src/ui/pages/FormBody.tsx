import type { ReactNode, Ref } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scale } from '../../core/theme/windowDimensions';
import { AboveKeyboard } from '../layer/AboveKeyboard';
import { margin } from './margin';

type Props = {
  scroller?: Ref<ScrollViewInstance>;
  /** Of what it holds: its gaps, and the room above. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/** The part of a page that scrolls. It makes room for the keyboard; buttons work while that is open. */
export function FormBody({ scroller, style, testID, children }: Props) {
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
        {children}
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: margin },
});
