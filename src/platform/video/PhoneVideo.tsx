/*
 * Plays a video with expo-video and hands `onChange` a full snapshot of the player at each of its
 * listed events. Commands go the other way, through the handle in `ref`, to the same player. What
 * they change comes back as events, except for a seek, which reports by itself.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Video } from './types';

/**
 * A field of the state whose event is missing here would stay out of date until one of the others
 * fires.
 */
const changes = [
  'playingChange',
  'mutedChange',
  'statusChange',
  'timeUpdate',
  'sourceLoad',
] as const;

export const PhoneVideo: Video = ({ uri, ref, onChange }) => {
  const view = useRef<VideoView>(null);
  const [fillsScreen, setFillsScreen] = useState(false);
  const player = useVideoPlayer(uri, (created) => {
    // In seconds. The default of 0 sends no `timeUpdate` at all, and the reported position would
    // stand still while the video plays.
    created.timeUpdateEventInterval = 0.25;
    created.play();
  });

  // The default is read from the player at each call. A seek passes its own target instead, so the
  // report doesn't depend on how soon the player shows the new time.
  const tell = useCallback(
    (position = player.currentTime) =>
      onChange({
        isPlaying: player.playing,
        isMuted: player.muted,
        isLoading: player.status === 'loading',
        hasFailed: player.status === 'error',
        position,
        duration: player.duration,
      }),
    [player, onChange],
  );

  useEffect(() => {
    // The inner arrow drops the event's payload, which `tell` would otherwise take for a position.
    const subscriptions = changes.map((change) => player.addListener(change, () => tell()));
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player, tell]);

  useImperativeHandle(
    ref,
    () => ({
      // With a duration of 60, playing at 59.8 starts over, as 0.2 is less than 0.25; at 59 it
      // goes on from there.
      play() {
        // It may stop shortly before its end.
        if (player.duration - player.currentTime < 0.25) player.replay();
        else player.play();
      },
      pause: () => player.pause(),
      seek(position) {
        player.currentTime = position;
        // A paused player tells nothing.
        tell(position);
      },
      mute(isMuted) {
        player.muted = isMuted;
      },
      fillScreen: () => void view.current?.enterFullscreen().catch(() => undefined),
    }),
    [player, tell],
  );

  return (
    <VideoView
      ref={view}
      player={player}
      // Without them an iPhone would offer no way back.
      nativeControls={fillsScreen}
      onFullscreenEnter={() => setFillsScreen(true)}
      onFullscreenExit={() => setFillsScreen(false)}
      // The other kind of surface does not fade with what it stands in.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
};
