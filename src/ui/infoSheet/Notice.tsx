/*
 * Draws a rounded band with an icon on a round badge and, beside it, a text that may be partly
 * bold. It keeps no state and expects text that is already translated, as InfoParagraph hands it
 * over.
 */
import { StyleSheet, View } from 'react-native';
import { InfoIcon } from '../../assets/icons/InfoIcon';
import { color } from '../../core/theme/color';
import { disc } from '../../core/theme/disc';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { StyledText } from '../styledText/StyledText';

type Props = {
  /** May hold "<bold>". */
  text: string;
  /**
   * Changes the band alone; the badge keeps its yellow.
   */
  backgroundColor?: string;
  testID?: string;
};

/** A yellow band with something to mind. */
export const Notice = ({ text, backgroundColor = color.yellowDark, testID }: Props) => (
  <View style={[styles.band, { backgroundColor }]}>
    <View style={styles.badge}>
      <InfoIcon width={scale(11)} height={scale(11)} />
    </View>
    <StyledText text={text} tagStyles={tagStyles} style={styles.text} testID={testID} />
  </View>
);

/**
 * The text's `flex: 1` gives it the width left beside the badge, so that long text wraps within
 * the band.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    gap: scale(10),
    padding: scale(12),
    borderRadius: scale(8),
  },
  badge: disc(20, color.yellow),
  text: {
    flex: 1,
    ...font.medium,
    fontSize: scale(13),
    lineHeight: scale(19),
    color: color.darkGrey,
  },
});

const tagStyles = { bold: { ...font.bold } };
