import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import {
  type HostInstance,
  Keyboard,
  type KeyboardEvent,
  Platform,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** An iPhone tells early enough to move with its keyboard. */
const [opening, closing] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/**
 * Keeps its children above the phone's keyboard, wherever in the window it stands: the view of React
 * Native that is made for it only works at the top.
 */
export function AboveKeyboard({ style, children }: Props) {
  const view = useRef<HostInstance>(null);
  const keyboardTop = useRef<number>(undefined);
  const [covered, setCovered] = useState(0);

  const makeRoom = useCallback(() => {
    const top = keyboardTop.current;
    if (!top) return setCovered(0);
    view.current?.measure((_x, _y, _width, height, _left, y) =>
      setCovered(Math.max(0, y + height - top)),
    );
  }, []);

  useEffect(() => {
    const follow = (event: KeyboardEvent, top?: number) => {
      keyboardTop.current = top;
      Keyboard.scheduleLayoutAnimation(event);
      makeRoom();
    };
    const listening = [
      Keyboard.addListener(opening, (event) => follow(event, event.endCoordinates.screenY)),
      Keyboard.addListener(closing, (event) => follow(event)),
    ];
    return () => {
      for (const listener of listening) listener.remove();
    };
  }, [makeRoom]);

  return (
    <View ref={view} onLayout={makeRoom} style={[style, covered > 0 && { paddingBottom: covered }]}>
      {children}
    </View>
  );
}
