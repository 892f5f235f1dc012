import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { logError } from '../log';

import { colorOf } from './browser/colors';
import type { Look } from './browser/runMirror';
import { runMirror } from './browser/runMirror';
import type { PerfectcorpCameraViewProps } from './types';

/** The front camera as a mirror, with the shade on the hair. */
export function PerfectcorpCameraView({
  ref,
  isComparatorPaneVisible,
  onFailure,
  onLook,
}: PerfectcorpCameraViewProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const look = useRef<Look>({});
  const running = useRef<AbortController>(undefined);
  const [isReady, setReady] = useState(false);
  const fail = useEffectEvent((error: unknown) => {
    logError('No try-on camera', error);
    onFailure();
  });
  const tellLook = useEffectEvent((isHairFound: boolean) => {
    setReady(true);
    onLook(isHairFound);
  });

  useEffect(() => {
    look.current.sparesLeftHalf = isComparatorPaneVisible;
  }, [isComparatorPaneVisible]);

  useEffect(() => {
    const run = (running.current = new AbortController());
    runMirror(canvas.current!, look.current, run.signal, tellLook).catch((error) => {
      if (!run.signal.aborted) fail(error);
      run.abort();
    });
    return () => run.abort();
  }, []);

  useImperativeHandle(ref, () => ({
    applyEffect: ({ guid }) => void (look.current.color = colorOf(guid)),
    removeAllEffects: () => void (look.current.color = undefined),
    takePhoto() {
      if (isReady) look.current.onFullSize = () => download(canvas.current!);
    },
    stopCamera: () => running.current?.abort(),
  }));

  return (
    <>
      <canvas ref={canvas} data-testid="try-on-picture" aria-hidden style={PICTURE} />
      {!isReady && (
        <ActivityIndicator size="large" color="white" aria-label="Loading" style={StyleSheet.absoluteFill} />
      )}
    </>
  );
}

const PICTURE = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  objectPosition: '50% 35%',
} as const;

function download(canvas: HTMLCanvasElement) {
  const href = canvas.toDataURL('image/png');
  Object.assign(document.createElement('a'), { href, download: 'velmora-try-on.png' }).click();
}
