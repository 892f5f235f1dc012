import type { LoopingVideoProps } from './types';

export function LoopingVideo({ url, poster, height }: LoopingVideoProps) {
  // In a browser a packaged picture is a record with its address.
  const { uri } = poster as unknown as { uri: string };
  return (
    <video
      src={url}
      poster={uri}
      autoPlay
      muted
      loop
      controls
      playsInline
      style={{ width: '100%', height, objectFit: 'cover' }}
    />
  );
}
