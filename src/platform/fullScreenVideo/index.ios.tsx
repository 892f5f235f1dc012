import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';

import type { FullScreenVideoProps } from './types';

/** The system's own player. */
export default function FullScreenVideo({ url, onClose }: FullScreenVideoProps) {
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(url, (created) => created.play());
  useEffect(() => {
    // The view has to be on screen before it can hand the video over.
    const timer = setTimeout(() => view.current?.enterFullscreen(), 100);
    return () => clearTimeout(timer);
  }, []);
  return <VideoView ref={view} player={player} onFullscreenExit={onClose} />;
}
