import { VideoWindow } from './VideoWindow';
import type { FullScreenVideoProps } from './types';

export default function FullScreenVideo({ url, onClose }: FullScreenVideoProps) {
  return (
    <VideoWindow onClose={onClose}>
      <video src={url} controls autoPlay playsInline style={{ width: '100%', height: '100%' }} />
    </VideoWindow>
  );
}
