import type { ImageRequireSource } from 'react-native';

export interface LoopingVideoProps {
  url: string;
  /** Shown until the video plays. */
  poster: ImageRequireSource;
  height: number;
}
