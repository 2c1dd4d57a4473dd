import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** The white ground of everything on a folder's page. */
export const FolderCard = ({ style, children }: Props) => (
  <View style={[styles.card, style]}>{children}</View>
);

/** Between a card's edge and what it holds. */
export const cardPadding = scale(16);

const styles = StyleSheet.create({
  card: {
    gap: scale(12),
    padding: cardPadding,
    borderRadius: scale(13),
    borderWidth: 1,
    borderColor: color.gallery,
    backgroundColor: color.white,
  },
});
