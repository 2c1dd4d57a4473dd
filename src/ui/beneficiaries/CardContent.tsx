/*
 * Draws the inside of a beneficiary card: a row with avatar and name and, if there is a birth
 * date, a tab below it. Border and outer padding belong to the card around it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';

type Props = {
  avatar: ReactNode;
  name: string;
  /** Shown on a tab that rests on the lower border of the card. */
  birth?: string | null;
  /**
   * Each kind of card passes its own identifiers, so tests can tell the cards apart.
   */
  testIDs: { row?: string; avatar: string; name: string; birth?: string };
};

/**
 * The avatar is hidden from screen readers, which get the name beside it. `!!birth` turns an empty
 * string into false, as React Native accepts no bare string inside a view.
 */
export const CardContent = ({ avatar, name, birth, testIDs }: Props) => (
  <>
    <View style={[styles.row, !birth && styles.lastRow]} testID={testIDs.row}>
      <View testID={testIDs.avatar} aria-hidden>
        {avatar}
      </View>
      <Text style={styles.name} testID={testIDs.name}>
        {name}
      </Text>
    </View>
    {!!birth && (
      <View style={styles.tab}>
        <Text style={styles.birth} testID={testIDs.birth}>
          {birth}
        </Text>
      </View>
    )}
  </>
);

/**
 * The tab's negative margin pulls it up by the same `scale(9)` that `lastRow` adds below the row
 * when there is no tab.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(9), paddingEnd: scale(56) },
  lastRow: { marginBottom: scale(9) },
  name: {
    flexShrink: 1,
    ...font.medium,
    fontSize: scale(13),
    color: color.darkGrey,
  },
  tab: {
    alignSelf: 'flex-end',
    marginTop: scale(-9),
    marginEnd: scale(15),
    borderTopStartRadius: scale(48),
    borderTopEndRadius: scale(48),
    paddingHorizontal: scale(14),
    paddingVertical: scale(3),
    backgroundColor: color.wildSand,
  },
  birth: { ...font.bold, fontSize: scale(11), color: color.grey },
});
