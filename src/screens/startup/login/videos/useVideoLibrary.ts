import { useState } from 'react';
import type { Requests } from '../../../../core/requests/useRequests';
import { fetchData } from '../../../../core/server/fetchData';
import type { VideoEntry } from '../../../../core/server/records/content';

/** By then the side menu has gone, and the spinner is seen. */
const menuTime = 500;

async function readLibrary(): Promise<VideoEntry[]> {
  const { data } = await fetchData.getVideos();
  return data.data;
}

/** The video library of a screen, whose `load` shows its spinner and its errors. */
export function useVideoLibrary(load: Requests['load']) {
  const [videoList, setVideoList] = useState<VideoEntry[]>([]);
  const [showVideoCarousel, setShowVideoCarousel] = useState(false);
  const [selectedVideo, setSelectedVideo] = useState<string | null>(null);

  const open = (videos: VideoEntry[]) => {
    setVideoList(videos);
    setShowVideoCarousel(videos.length > 0);
  };

  return {
    getVideos: () => void setTimeout(load, menuTime, 'video library', readLibrary, open),
    videoList,
    showVideoCarousel,
    /** The address of the video that plays over the carousel. */
    selectedVideo,
    onPlay: (uri: string) => setSelectedVideo(uri),
    /** From the player to the carousel, from there to the screen. */
    onClose() {
      if (selectedVideo) setSelectedVideo(null);
      else setShowVideoCarousel(false);
    },
  };
}
