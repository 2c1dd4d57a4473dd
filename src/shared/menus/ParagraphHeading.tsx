/*
 * Draws the title above a group of menu entries, with a thin line under it. The language direction
 * is asked for at each render, and the letter spacing is added only when the text runs from left
 * to right.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isRTL } from '../../core/i18n/i18n';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { menuMargin } from './menuMargin';

/** The title of a section of a side menu. */
export const ParagraphHeading = ({ title }: { title: string }) => (
  <View style={styles.heading}>
    <Text role="heading" style={[styles.title, !isRTL() && styles.spaced]}>
      {title}
    </Text>
  </View>
);

/**
 * The line is the bottom border of the wrapping View, so it spans the menu between its margins
 * however short the title is.
 */
const styles = StyleSheet.create({
  heading: {
    marginTop: scale(18),
    marginHorizontal: menuMargin,
    paddingBottom: scale(6),
    borderBottomWidth: 1,
    borderBottomColor: color.lightSilver,
  },
  title: {
    ...font.medium,
    fontSize: scale(15),
    fontVariant: ['small-caps'],
    color: color.grey,
  },
  // On phones it would tear Arabic letters apart.
  spaced: { letterSpacing: 0.4 },
});
