import type { Ref } from 'react';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type {
  AboveKeyboard as AboveKeyboardType,
  FieldScroller as FieldScrollerType,
  KeyboardFrame as KeyboardFrameType,
} from './types';

export const KeyboardFrame: KeyboardFrameType = ({ children }) => (
  // An iPhone would prepare its keyboard while the app starts.
  <KeyboardProvider preload={false}>{children}</KeyboardProvider>
);

export const AboveKeyboard: AboveKeyboardType = (props) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" {...props} />
);

/** Below the line that is typed: the rest of its field, and what is wrong with it or the button. */
const room = 100;

export const FieldScroller: FieldScrollerType = ({ ref, ...props }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAwareScrollView
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
      bottomOffset={room}
      // What scrolls keeps clear of the system's bar, which lies under the keyboard.
      extraKeyboardSpace={-bottom}
      disableScrollOnKeyboardHide
      {...props}
    />
  );
};
