import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { type ComponentRef, useEffect, useRef } from 'react';
import { Keyboard, type ScrollView, TextInput } from 'react-native';

type Scroller = BottomSheetScrollViewMethods & ComponentRef<typeof ScrollView>;

/** The sheet's handle, and room to breathe. */
const margin = 40;

/**
 * For the scroll area of a sheet: on a low window a phone's keyboard leaves it too little room for a
 * field far down, so it scrolls there.
 */
export function useFieldInSight() {
  const scroller = useRef<Scroller>(null);
  useEffect(() => {
    const listening = Keyboard.addListener('keyboardDidShow', () => {
      const field = TextInput.State.currentlyFocusedInput();
      if (field) scroller.current?.scrollResponderScrollNativeHandleToKeyboard(field, margin, true);
    });
    return () => listening.remove();
  }, []);
  return scroller;
}
