/*
 * Lays a number over the top end corner of its parent by absolute position. A count of 0 yields
 * false, which React draws as nothing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';

/** How much there is to see, on the icon of a header's button; nothing for none. */
export const CountBadge = ({ count }: { count: number }) =>
  count !== 0 && (
    <View style={styles.badge}>
      <Text allowFontScaling={false} style={styles.count}>
        {count}
      </Text>
    </View>
  );

/**
 * Sets height, least width and line height, with half of it as radius: one digit sits in a circle,
 * longer numbers stretch it.
 */
const size = Math.round(scale(16));

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: scale(7),
    end: scale(7),
    minWidth: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scale(3),
    borderRadius: size / 2,
    backgroundColor: color.flushOrange,
  },
  count: { ...font.bold, fontSize: scale(10), lineHeight: size, color: color.white },
});
