import { type ReactNode, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type HostInstance,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { listenToPulls } from './pulls';
import type { PullToRefresh as Type } from './types';

/** What the list adds: itself, and its own style. */
type FromList = { children?: ReactNode; style?: StyleProp<ViewStyle> };

const listIn = ({ current }: RefObject<HostInstance | null>) =>
  (current as unknown as HTMLElement).lastElementChild as HTMLElement;

/** A browser's library of widgets has none: here the list becomes its last child. */
export const PullToRefresh: Type = ({ onPull, color, tintColor: _, label, ...fromList }) => {
  const { children, style } = fromList as FromList;
  const frame = useRef<HostInstance>(null);
  const indicator = useRef<HostInstance>(null);
  const [isFocused, setFocused] = useState(false);
  const pull = useEffectEvent(onPull);

  useEffect(() => {
    const element = indicator.current as unknown as HTMLElement;
    // Without React: the list must not be drawn anew while it is pulled.
    const show = (progress: number) => {
      element.style.opacity = String(progress);
      element.style.transform = `translateY(${progress * 72}px) rotate(${progress * 360}deg)`;
    };
    return listenToPulls(listIn(frame), show, () => pull());
  }, []);

  function showButton(): void {
    // Further down, the list may have something of its own in this place.
    listIn(frame).scrollTop = 0;
    setFocused(true);
  }

  return (
    <View ref={frame} style={[styles.frame, style]}>
      <Pressable
        role="button"
        onPress={onPull}
        onFocus={showButton}
        onBlur={() => setFocused(false)}
        style={[styles.over, styles.button, isFocused && styles.shown]}
      >
        <Text style={[styles.label, { color }]}>{label}</Text>
      </Pressable>
      <View ref={indicator} aria-hidden style={[styles.over, styles.indicator]}>
        <ActivityIndicator color={color} animating={false} hidesWhenStopped={false} />
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  // As high as there is room, whatever scrolls in it.
  frame: { flexGrow: 1, flexShrink: 1 },
  over: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)',
    opacity: 0,
    pointerEvents: 'none',
  },
  indicator: { top: -48 },
  // For the keyboard and screen readers.
  button: { top: 8, paddingHorizontal: 16 },
  shown: { opacity: 1 },
  label: { fontFamily: 'Barlow-SemiBold', fontWeight: '600' },
});
