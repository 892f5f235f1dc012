/*
 * Keeps the player out of the tree until the parent calls `show` through the ref; the first
 * showing also loads its code. Closing unmounts the player, then tells the parent.
 */
import type { Ref } from 'react';
import { lazy, Suspense, useImperativeHandle, useState } from 'react';

import { wholeAddress } from '@/platform/wholeAddress';

const FullScreenVideo = lazy(() => import('@/platform/fullScreenVideo'));

export interface VideoPlayerHandle {
  show: () => void;
}

interface VideoPlayerProps {
  url: string;
  onClose?: () => void;
  ref?: Ref<VideoPlayerHandle>;
}

/** Plays a video full screen. There is nothing to see until a screen calls `show`. */
export function VQVideoPlayer({ url, onClose, ref }: VideoPlayerProps) {
  const [isVisible, setIsVisible] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setIsVisible(true) }), []);
  // Must stay below the hooks, which React needs in the same order on every render.
  if (!isVisible) return null;

  const close = () => {
    setIsVisible(false);
    onClose?.();
  };
  return (
    <Suspense>
      <FullScreenVideo url={wholeAddress(url)} onClose={close} />
    </Suspense>
  );
}
