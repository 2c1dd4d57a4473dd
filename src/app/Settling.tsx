import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than a hurried finger takes to tap again. */
const doubleTap = 300;

/** A new screen hears no touch at first: a second tap was meant for the screen before. */
export function Settling({ children }: { children: ReactNode }) {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), doubleTap);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.screen} pointerEvents={isSettled ? 'auto' : 'none'}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
