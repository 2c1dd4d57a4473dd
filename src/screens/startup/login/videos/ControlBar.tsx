/*
 * Draws the row of controls under a video: play or pause, seek bar, time, sound and full screen.
 * It keeps no state: icons and labels follow what the player last reported, and presses go to the
 * player through its ref, so a button changes its look once the player has answered. Times are cut
 * down to whole seconds and minutes are not turned into hours: 125.7 reads 2:05, and 3725 reads
 * 62:05.
 */
import type { RefObject } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Directed } from '../../../../platform/layoutDirection';
import type { VideoHandle, VideoState } from '../../../../platform/video/types';
import { Touchable } from '../../../../ui/buttons/Touchable';
import type { IconName } from '../../../../ui/icon/glyphs';
import { Icon } from '../../../../ui/icon/Icon';
import { SeekBar } from './SeekBar';

/**
 * The ref is passed instead of the handle, so that it is read at the moment of a press: a player
 * that has been replaced is reached too, and before there is one the press does nothing. toggle
 * comes from the owner, since after a failure it has to replace the player, which the handle can't
 * do.
 */
type Props = { state: VideoState; video: RefObject<VideoHandle | null>; toggle: () => void };

/** Always in sight, and from left to right in Arabic too, as time runs on every player. */
export const ControlBar = ({ state, video, toggle }: Props) => (
  <Directed direction="ltr">
    <View style={styles.bar}>
      <Control
        icon={state.isPlaying ? 'pause' : 'play'}
        label={state.isPlaying ? 'video_player_pause' : 'video_player_play'}
        onPress={toggle}
      />
      <SeekBar {...state} onSeek={(position) => video.current?.seek(position)} />
      <Text style={styles.time}>
        {clock(state.position)} / {clock(state.duration)}
      </Text>
      <Control
        icon={state.isMuted ? 'volume-off' : 'volume-high'}
        label={state.isMuted ? 'video_player_unmute' : 'video_player_mute'}
        onPress={() => video.current?.mute(!state.isMuted)}
      />
      <Control
        icon="fullscreen"
        label="video_player_full_screen"
        onPress={() => video.current?.fillScreen()}
      />
    </View>
  </Directed>
);

type ControlProps = { icon: IconName; label: TextKey; onPress: () => void };

/**
 * The icon is the whole visible content, hence the translated label for screen readers.
 */
const Control = ({ icon, label, onPress }: ControlProps) => (
  <Touchable onPress={onPress} style={styles.control} accessibilityLabel={translate(label)}>
    <Icon name={icon} size={scale(24)} color={color.white} />
  </Touchable>
);

/** Minutes and seconds. */
const clock = (time: number) =>
  `${Math.floor(time / 60)}:${String(Math.floor(time % 60)).padStart(2, '0')}`;

/**
 * Shared by the bar and its buttons, so that the whole height of the bar reacts to a press.
 */
const height = scale(35);

/**
 * Digits of equal width keep the time from changing its width with every second, which would make
 * the seek bar beside it jump.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height, paddingHorizontal: scale(4) },
  control: { width: 44, height, alignItems: 'center', justifyContent: 'center' },
  time: {
    marginStart: scale(10),
    ...font.medium,
    fontSize: scale(12),
    fontVariant: ['tabular-nums'],
    color: color.white,
  },
});
