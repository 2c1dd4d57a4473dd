/*
 * Lays the video carousel and the player into one layer. Which of them can be seen depends on
 * selectedVideo alone, while the layer itself follows showVideoCarousel.
 */
import { StyleSheet } from 'react-native';
import { Covered } from '../../ui/layer/Covered';
import { CarouselLayer } from '../shared/carousel/CarouselLayer';
import { LSVideoPlayer } from './LSVideoPlayer';
import type { useVideoLibrary } from './useVideoLibrary';
import { VideoCarousel } from './VideoCarousel';

/**
 * Takes what the hook returns, except the loading function, so a change there shows up here as a
 * type error.
 */
type Props = Omit<ReturnType<typeof useVideoLibrary>, 'getVideos'>;

/** Short films that present the app, and their player. */
export function VideoLibrary({ videoList, selectedVideo, onPlay, onClose, ...props }: Props) {
  // Only null means that nothing plays.
  const isPlaying = selectedVideo !== null;
  return (
    <CarouselLayer visible={props.showVideoCarousel} onClose={onClose} cross={{ size: 40, top: 0 }}>
      {/* It stays there, on its page, while a video plays. */}
      <Covered isCovered={isPlaying} style={isPlaying && styles.hidden}>
        <VideoCarousel data={videoList} onPlay={onPlay} />
      </Covered>
      {isPlaying && <LSVideoPlayer videoUri={selectedVideo} />}
    </CarouselLayer>
  );
}

/**
 * Opacity keeps the carousel mounted and laid out, so its page is not lost.
 */
const styles = StyleSheet.create({ hidden: { opacity: 0 } });
