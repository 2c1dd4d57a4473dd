/*
 * Draws a progress bar and turns touches, arrow keys and screen reader actions into wanted
 * positions in seconds. The bar keeps no position of its own: each input goes through `seekTo` to
 * `onSeek`, and the fill moves when the parent passes a new `position`. Touches also need the
 * width measured at layout.
 */
import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';

type Props = {
  /** In seconds. */
  position: number;
  duration: number;
  onSeek: (position: number) => void;
};

/** How far a key, or a screen reader, moves. */
const step = 5;

/** How much of a video has been played; a finger moves to another place in it. */
export function SeekBar({ position, duration, onSeek }: Props) {
  // A ref, as the touch handlers only read it and a new width needs no render. It stays 0 until
  // the first layout.
  const width = useRef(0);
  // Keeps the result between 0 and `duration`: from 58 of 60 seconds a step forward gives 60, from
  // 3 a step back gives 0.
  const seekTo = (wanted: number) => onSeek(Math.min(Math.max(wanted, 0), duration));
  // A touch 50 along a bar 200 wide, in a video of 60 seconds, asks for 50 / 200 * 60 = 15. Before
  // the layout is known it does nothing, which avoids dividing by 0.
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    width.current > 0 && seekTo((nativeEvent.locationX / width.current) * duration);
  // While the duration is 0 the bar stays empty; 0 / 0 would give NaN as a width.
  const done = duration > 0 ? position / duration : 0;
  return (
    <View
      style={styles.area}
      accessible
      focusable
      accessibilityRole="adjustable"
      accessibilityLabel={translate('video_player_progress')}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        seekTo(position + (nativeEvent.actionName === 'increment' ? step : -step))
      }
      aria-valuemin={0}
      aria-valuemax={Math.round(duration)}
      aria-valuenow={Math.round(position)}
      onKeyDown={({ nativeEvent: { key } }) => {
        if (key === 'ArrowRight') seekTo(position + step);
        if (key === 'ArrowLeft') seekTo(position - step);
      }}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
    >
      <View style={styles.track}>
        <View style={[styles.done, { width: `${done * 100}%` }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  // What lies inside would be taken for the element that a touch is measured from.
  track: {
    pointerEvents: 'none',
    height: scale(4),
    borderRadius: scale(2),
    backgroundColor: color.white30Opacity,
    overflow: 'hidden',
  },
  done: { height: '100%', backgroundColor: color.darkPastelGreen },
});
