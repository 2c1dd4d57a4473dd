import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '../../core/theme/color';
import { scale, verticalScale } from '../../core/theme/windowDimensions';

type Props = {
  /** Of the window's width. */
  width?: '90%' | '95%';
  children: ReactNode;
  accessibilityLabel?: string;
};

/** The white card that pop-ups and errors stand on. */
export function Card({ width = '90%', children, accessibilityLabel }: Props) {
  return (
    <View
      role="alertdialog"
      style={[styles.card, { width }]}
      accessibilityLabel={accessibilityLabel}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    maxHeight: '90%',
    paddingTop: verticalScale(30),
    paddingHorizontal: scale(12),
    paddingBottom: verticalScale(20),
    borderRadius: scale(12),
    backgroundColor: color.white,
  },
});
