import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than a hurried finger takes to tap again. */
const doubleTap = 300;

/**
 * Stands last in a view whose content has just appeared and takes its touches for a moment: the
 * second half of a double tap was meant for what stood there before. A view that changes in place
 * gives it a new `key` each time. Keyboards and screen readers need not wait.
 */
export function Settling() {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), doubleTap);
    return () => clearTimeout(timer);
  }, []);
  if (isSettled) return null;
  // A phone would leave out a view that draws nothing.
  return <View style={styles.cover} collapsable={false} aria-hidden testID="settling" />;
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 10 } });
