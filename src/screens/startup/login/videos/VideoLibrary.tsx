/*
 * Lays the video player over the carousel of videos, in one layer with one `onClose`. State and
 * callbacks come from `useVideoLibrary`: a chosen address brings up the player, and closing first
 * clears that address, then hides the layer.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { Covered } from '../../../../ui/layer/Covered';
import { CarouselLayer } from '../carousel/CarouselLayer';
import { LSVideoPlayer } from './LSVideoPlayer';
import type { useVideoLibrary } from './useVideoLibrary';
import { VideoCarousel } from './VideoCarousel';

/**
 * Taken from the hook's result, so a field added there reaches this component's props too;
 * `getVideos` stays with the screen that opens the library.
 */
type Props = Omit<ReturnType<typeof useVideoLibrary>, 'getVideos'>;

/** Short films that present the app, and their player. */
export function VideoLibrary({ videoList, selectedVideo, onPlay, onClose, ...props }: Props) {
  const isPlaying = selectedVideo !== null;
  return (
    <CarouselLayer
      visible={props.showVideoCarousel}
      label={translate('side_drawer_user_guide_title')}
      onClose={onClose}
      cross={{ size: 40, top: 0 }}
    >
      {/* It stays there, on its page, while a video plays. */}
      <Covered isCovered={isPlaying} style={[styles.carousel, isPlaying && styles.hidden]}>
        <VideoCarousel data={videoList} onPlay={onPlay} />
      </Covered>
      {isPlaying && <LSVideoPlayer videoUri={selectedVideo} />}
    </CarouselLayer>
  );
}

/**
 * `hidden` only makes the carousel transparent: it stays mounted, which is what keeps its page.
 */
const styles = StyleSheet.create({ carousel: { flexShrink: 1 }, hidden: { opacity: 0 } });
