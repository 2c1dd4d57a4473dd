import { Pressable, StyleSheet } from 'react-native';

/** The room around what lies over a screen; a screen reader has the cross. */
export const Beside = ({ onPress }: { onPress: () => void }) => (
  <Pressable style={StyleSheet.absoluteFill} onPress={onPress} tabIndex={-1} aria-hidden />
);
