/*
 * Draws one tile of the dashboard as a pressable box with a badge at the top, an icon in the
 * middle and one or two texts at the bottom. Test ids for the tile and its parts are derived from
 * accessibilityLabel. Two flags change the look only: dashedButton restyles the border, background
 * and main text, and depositedDocs turns the badge text red.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { type Identified, partIds } from '../../../../ui/partIds';

/**
 * Identified brings in accessibilityLabel, the base from which the ids of the parts are made.
 */
type Props = Identified & {
  onPress: () => void;
  icon: ReactNode;
  text: string;
  subText?: string;
  /**
   * Has an effect only together with subText, since it colours that line alone.
   */
  subTextColor?: string;
  /**
   * Undefined means no badge. An empty string would still get the filled background, because the
   * check is against undefined.
   */
  badgeText?: string;
  /** The tile that starts something new. */
  dashedButton?: boolean;
  /** Its badge wants to be noticed. */
  depositedDocs?: boolean;
};

/** A tile of the dashboard. */
export function RaccourcieButton({ dashedButton, accessibilityLabel, ...props }: Props) {
  // The badge box is rendered even without text and has a minimum height, so the icon of a tile
  // without a badge does not move up. The line for subText, in contrast, is left out entirely when
  // there is none.
  const { subText, badgeText } = props;
  // Returns a function that takes a suffix, so all ids of one tile share the same base.
  const idOf = partIds(accessibilityLabel);
  return (
    <Touchable
      onPress={props.onPress}
      style={[styles.tile, dashedButton && styles.dashed]}
      testID={idOf('_button')}
    >
      <View style={[styles.badge, badgeText !== undefined && styles.filledBadge]}>
        <Text
          style={[styles.badgeText, props.depositedDocs && styles.urgent]}
          testID={idOf('_badge_text')}
        >
          {badgeText}
        </Text>
      </View>
      <View style={styles.icon} testID={idOf('_icon')}>
        {props.icon}
      </View>
      <View style={styles.texts}>
        <Text style={dashedButton ? styles.dashedText : styles.text} testID={idOf('_text')}>
          {props.text}
        </Text>
        {subText && (
          <Text style={[styles.subText, { color: props.subTextColor }]} testID={idOf('_sub_text')}>
            {subText}
          </Text>
        )}
      </View>
    </Touchable>
  );
}

/**
 * Worked out once when the module loads, and used for both the width and the least height. The
 * width is only a starting point: flexGrow lets the tiles of a row share the space that is left.
 */
const size = Math.round(scale(135));

/**
 * Styles later in an array win, which is how dashed replaces the border colour and background of
 * tile, and urgent the text colour of badgeText.
 */
const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    justifyContent: 'space-between',
    width: size,
    // Large letters need more, and the tile beside it is as high.
    minHeight: size,
    padding: scale(8),
    borderWidth: 1,
    borderColor: color.lightGrey,
    borderRadius: scale(13),
    backgroundColor: color.white,
  },
  dashed: {
    borderStyle: 'dashed',
    borderColor: color.forestGreen,
    backgroundColor: color.feta,
  },
  badge: {
    alignSelf: 'flex-end',
    minHeight: scale(18),
    paddingHorizontal: scale(6),
    paddingVertical: scale(3),
    borderRadius: scale(9),
  },
  filledBadge: { backgroundColor: color.concrete },
  badgeText: { ...font.bold, fontSize: scale(10), color: color.greyishBrown },
  urgent: { color: color.red },
  icon: { alignItems: 'center' },
  texts: { alignItems: 'flex-start' },
  text: text.softParagraph,
  dashedText: { ...font.bold, fontSize: scale(13), color: color.forestGreen },
  subText: { ...font.bold, fontSize: scale(12) },
});
