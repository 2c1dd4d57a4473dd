/*
 * Lets a short segment run along the track again and again, with a text under it. One animated
 * value goes from 0 to 1 and back, and is translated into a distance; the loop starts on mounting
 * and runs until the component is gone.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { isRTL } from '../../../core/i18n/i18n';
import { translate } from '../../../core/i18n/translate';
import { text } from '../../../core/theme/texts';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import { useNativeDriver } from '../../../platform/animation';
import { trackLength, trackStyles } from './track';

/** How far the segment moves along the track. */
const farthest = trackLength * 0.75;

/** For the end of an upload: nobody knows how long the servers take. */
export function AnimatedProgressBar() {
  // Kept in a ref, so that a new render does not put the segment back to its start.
  const place = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const move = (toValue: number, duration: number) =>
      Animated.timing(place, { toValue, duration, easing: Easing.linear, useNativeDriver });
    // A slow run of 1.5 s, then a return in 0.1 s that looks like a fresh start.
    const movement = Animated.loop(Animated.sequence([move(1, 1500), move(0, 100)]));
    movement.start();
    // Without this the endless loop would outlive the row.
    return () => movement.stop();
  }, [place]);
  // A transform does not turn round with the layout, so right-to-left needs a negative distance.
  const way = isRTL() ? -farthest : farthest;
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, way] });
  return (
    <View style={styles.bar}>
      <View style={trackStyles.track}>
        <Animated.View
          style={[trackStyles.fill, styles.segment, { transform: [{ translateX }] }]}
        />
      </View>
      <Text style={styles.text}>{translate('processing')}</Text>
    </View>
  );
}

/**
 * On a window 400 wide the track has 280, the segment 80 and its way 210. It ends at 290, so the
 * track cuts off the last 10.
 */
const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: scale(4) },
  segment: { width: windowDimensions.width * 0.2 },
  text: text.remark,
});
