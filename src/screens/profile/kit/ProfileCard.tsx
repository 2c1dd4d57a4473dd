import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';

/** The white ground of what the insurer knows of a member. */
export const ProfileCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    gap: scale(12),
    padding: scale(16),
    borderRadius: scale(13),
    borderWidth: 1,
    borderColor: color.gallery,
    backgroundColor: color.white,
  },
});
