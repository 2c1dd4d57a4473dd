import { type Ref, useEffect, useState } from 'react';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardEvents,
  KeyboardProvider,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type {
  AboveKeyboard as AboveKeyboardType,
  FieldScroller as FieldScrollerType,
  KeyboardFrame as KeyboardFrameType,
  UseKeyboardHeight,
} from './types';

export const KeyboardFrame: KeyboardFrameType = ({ children }) => (
  // An iPhone would prepare its keyboard while the app starts.
  <KeyboardProvider preload={false}>{children}</KeyboardProvider>
);

export const AboveKeyboard: AboveKeyboardType = (props) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" {...props} />
);

/** A keyboard that comes or goes without a slide is told of afterwards only. */
const moves = [
  'keyboardWillShow',
  'keyboardDidShow',
  'keyboardWillHide',
  'keyboardDidHide',
] as const;

export const useKeyboardHeight: UseKeyboardHeight = () => {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const listening = moves.map((move) =>
      KeyboardEvents.addListener(move, (event) => setHeight(event.height)),
    );
    return () => {
      for (const listener of listening) listener.remove();
    };
  }, []);
  return height;
};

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
