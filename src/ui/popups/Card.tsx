/*
 * Wraps its children in an alert dialog with the card's padding, corners and ground. It has no say
 * in when it shows or closes: whoever renders it decides that.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { color } from '../../core/theme/color';
import { scale, verticalScale } from '../../core/theme/windowDimensions';
import { Dialog } from '../layer/Dialog';

type Props = {
  /** Of the window's width. */
  width?: '90%' | '95%';
  children: ReactNode;
  testID?: string;
};

/** The white card that pop-ups and errors stand on. */
export function Card({ width = '90%', children, testID }: Props) {
  return (
    <Dialog role="alertdialog" style={[styles.card, { width }]} testID={testID}>
      {children}
    </Dialog>
  );
}

/**
 * The height is only capped, so the card is as tall as its contents until it reaches 90% of its
 * parent.
 */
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
