/*
 * Joins a platform player with its own controls, spinner and failure message. The player reports
 * its whole state through onChange; that state is kept here and drives the picture and the control
 * bar. Commands go the other way, through the ref. After a failure, toggle starts over with a new
 * player instead of a command.
 */
import { Suspense, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Video } from '../../../../platform/video';
import type { VideoHandle, VideoState } from '../../../../platform/video/types';
import { LiveText } from '../../../../ui/basics/LiveText';
import { ControlBar } from './ControlBar';

/**
 * Loading from the outset, so the spinner already turns while the player component itself is being
 * fetched and Suspense shows nothing.
 */
const atStart: VideoState = {
  isPlaying: false,
  isMuted: false,
  isLoading: true,
  hasFailed: false,
  position: 0,
  duration: 0,
};

/** Plays a video in a black box across the window, over a layer. */
export function LSVideoPlayer({ videoUri }: { videoUri: string }) {
  const [state, setState] = useState(atStart);
  // Serves as the key of the player: a new number makes React drop the old instance and mount
  // another for the same address.
  const [attempt, setAttempt] = useState(1);
  const video = useRef<VideoHandle>(null);
  function toggle(): void {
    // Tested before isPlaying, as pausing or playing a failed player would lead nowhere. Resetting
    // the state takes the message away at once and brings back the spinner, without waiting for
    // the new player's first report.
    if (state.hasFailed) {
      // No player goes on after a failure: a new one takes its place.
      setState(atStart);
      setAttempt(attempt + 1);
    } else if (state.isPlaying) video.current?.pause();
    else video.current?.play();
  }
  // The pressable over the picture is kept from keyboard and screen readers because the bar offers
  // the same action with a label. The bar lies outside the picture, so the failure message doesn't
  // cover the button that tries again.
  return (
    <View style={styles.box}>
      <View style={styles.picture}>
        <Suspense fallback={null}>
          <Video key={attempt} uri={videoUri} ref={video} onChange={setState} />
        </Suspense>
        <Pressable style={styles.over} onPress={toggle} tabIndex={-1} aria-hidden>
          {state.isLoading && <ActivityIndicator size="large" color={color.white} />}
        </Pressable>
        {state.hasFailed && <Failure />}
      </View>
      <ControlBar state={state} video={video} toggle={toggle} />
    </View>
  );
}

/**
 * The alert role has the message announced when it appears, without the focus moving to it.
 */
const Failure = () => (
  <View style={styles.over} role="alert">
    <LiveText style={[styles.text, styles.title]}>{translate('api_error_title')}</LiveText>
    <LiveText style={styles.text}>{translate('api_error_serveur')}</LiveText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: '20%',
    height: '60%',
    start: 0,
    end: 0,
    backgroundColor: color.black,
  },
  picture: { flex: 1 },
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(8),
    padding: scale(32),
  },
  text: {
    textAlign: 'center',
    ...font.regular,
    fontSize: scale(15),
    lineHeight: scale(21),
    color: color.white,
  },
  title: font.bold,
});
