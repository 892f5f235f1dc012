/*
 * Plays a silent, endless clip in a box of fixed height. The poster lies over the player until the
 * first frame has been drawn, so that no empty box shows while the clip loads.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import type { LoopingVideoProps } from './types';

/** A clip inside a page. It starts by itself, without sound, and doesn't stop the customer's music. */
export function LoopingVideo({ url, poster, height }: LoopingVideoProps) {
  const [hasStarted, setHasStarted] = useState(false);
  const player = useVideoPlayer(url, (created) => {
    created.loop = true;
    created.muted = true;
    created.audioMixingMode = 'mixWithOthers';
    created.play();
  });
  return (
    <View style={{ height }}>
      <VideoView
        player={player}
        contentFit="cover"
        style={styles.fill}
        onFirstFrameRender={() => setHasStarted(true)}
      />
      {!hasStarted && <Image source={poster} style={styles.fill} />}
    </View>
  );
}

/**
 * Both layers leave the flow and fill the box, so the poster covers the video exactly and only the
 * outer height counts.
 */
const styles = StyleSheet.create({ fill: { position: 'absolute', width: '100%', height: '100%' } });
