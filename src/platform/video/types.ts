import type { ComponentType, Ref } from 'react';

export type VideoState = {
  isPlaying: boolean;
  isMuted: boolean;
  /** Nothing to show yet, or not enough to go on. */
  isLoading: boolean;
  hasFailed: boolean;
  /** Both in seconds; no duration is known before the video has begun to arrive. */
  position: number;
  duration: number;
};

export type VideoHandle = {
  /** From the beginning again, once it has reached its end. */
  play: () => void;
  pause: () => void;
  /** In seconds. */
  seek: (position: number) => void;
  mute: (isMuted: boolean) => void;
  /** Shows the system's own player, with its own controls, until the member leaves it. */
  fillScreen: () => void;
};

/** Plays a video at once, fitted whole into its place, without any controls. */
export type Video = ComponentType<{
  uri: string;
  ref: Ref<VideoHandle>;
  onChange: (state: VideoState) => void;
}>;
