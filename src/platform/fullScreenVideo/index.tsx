import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';

import { VideoWindow } from './VideoWindow';
import type { FullScreenVideoProps } from './types';

export default function FullScreenVideo({ url, onClose }: FullScreenVideoProps) {
  const player = useVideoPlayer(url, (created) => created.play());
  return (
    <VideoWindow onClose={onClose}>
      <VideoView player={player} style={styles.video} />
    </VideoWindow>
  );
}

const styles = StyleSheet.create({ video: { flex: 1 } });
