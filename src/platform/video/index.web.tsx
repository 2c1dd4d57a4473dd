/*
 * Plays a video in the browser's own `<video>` element, which holds all the state. Its events lead
 * to a full snapshot for `onChange`, and the handle in `ref` acts on the element directly. As
 * React keeps no copy, the parent learns what a command did only from the event that follows it.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { Video as Type } from './types';

export const Video: Type = ({ uri, ref, onChange }) => {
  const element = useRef<HTMLVideoElement>(null);

  const tell = () => {
    const video = element.current;
    if (!video) return;
    // An ended video has no future data either, so without its check it would count as loading for
    // good. The duration is NaN until the metadata arrives, and `|| 0` turns that into 0.
    onChange({
      isPlaying: !video.paused && !video.ended,
      isMuted: video.muted,
      isLoading:
        !video.error && video.readyState < HTMLMediaElement.HAVE_FUTURE_DATA && !video.ended,
      hasFailed: video.error !== null,
      position: video.currentTime,
      duration: video.duration || 0,
    });
  };

  // The empty list holds because the element lives as long as the component: another `uri` only
  // changes its `src`. React has set `element` before this runs, hence the `!`.
  useImperativeHandle(ref, () => {
    const video = element.current!;
    // Nothing is needed here to start over: by the HTML standard, `play()` on an ended video goes
    // back to its beginning.
    return {
      // A browser may refuse to; then it stays as it is.
      play: () => void video.play().catch(() => undefined),
      pause: () => video.pause(),
      seek(position) {
        video.currentTime = position;
      },
      mute(isMuted) {
        video.muted = isMuted;
      },
      fillScreen: () => void video.requestFullscreen().catch(() => undefined),
    };
  }, []);

  // Members can also leave the full screen by the Escape key, so the controls follow the browser's
  // event and not the call of `fillScreen`.
  useEffect(() => {
    const video = element.current!;
    const showControls = () => {
      video.controls = document.fullscreenElement === video;
    };
    video.addEventListener('fullscreenchange', showControls);
    return () => video.removeEventListener('fullscreenchange', showControls);
  }, []);

  return (
    // biome-ignore lint/a11y/useMediaCaption: the content server has none
    <video
      ref={element}
      src={uri}
      autoPlay
      playsInline
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' }}
      onPlay={tell}
      onPause={tell}
      onEnded={tell}
      onTimeUpdate={tell}
      onDurationChange={tell}
      onVolumeChange={tell}
      onWaiting={tell}
      onCanPlay={tell}
      onError={tell}
    />
  );
};
