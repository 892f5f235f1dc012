import { useEffect, useEffectEvent, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { dropNextPress } from '../press.web';

import type { SwipeViewProps } from './types';
import { SWIPE_SLOP } from './types';

/** The speed is the mean over this time, so that moves which a busy browser reports in bursts can't turn it around. */
const SPEED_OVER_MS = 100;

export const GestureRoot = View;

export function SwipeView({ isEnabled, onStart, onMove, onEnd, style, children }: SwipeViewProps) {
  const view = useRef<View>(null);
  const start = useEffectEvent(onStart);
  const move = useEffectEvent(onMove);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (!isEnabled) return;
    const element = view.current as unknown as HTMLElement;
    const follow = (down: PointerEvent) => followSwipe(down, { onStart: start, onMove: move, onEnd: end });
    element.addEventListener('pointerdown', follow);
    return () => element.removeEventListener('pointerdown', follow);
  }, [isEnabled]);

  return (
    <View ref={view} style={[style, isEnabled && styles.swipeable]}>
      {children}
    </View>
  );
}

/** Of views that lie in each other, only the innermost follows. */
const followed = new WeakSet<PointerEvent>();

function followSwipe(
  down: PointerEvent,
  { onStart, onMove, onEnd }: Pick<SwipeViewProps, 'onStart' | 'onMove' | 'onEnd'>,
) {
  if (!down.isPrimary || down.button !== 0 || followed.has(down)) return;
  followed.add(down);

  /** The moves since it is clear that this is a swipe. */
  const moves: PointerEvent[] = [];
  const distance = () => moves.at(-1)!.clientX - moves[0]!.clientX;
  const listening = new AbortController();

  function move(event: PointerEvent) {
    if (!moves.length) {
      if (Math.abs(event.clientY - down.clientY) > SWIPE_SLOP) return listening.abort();
      if (Math.abs(event.clientX - down.clientX) <= SWIPE_SLOP) return;
      onStart();
    }
    moves.push(event);
    onMove(distance());
  }

  function end({ timeStamp: now }: PointerEvent) {
    listening.abort();
    if (!moves.length) return;
    const since = [down, ...moves].find(({ timeStamp }) => now - timeStamp <= SPEED_OVER_MS);
    const speed = since ? (moves.at(-1)!.clientX - since.clientX) / Math.max(now - since.timeStamp, 1) : 0;
    dropNextPress();
    onEnd(distance(), speed * 1000);
  }

  const on = (name: 'pointermove' | 'pointerup' | 'pointercancel', hear: (event: PointerEvent) => void) =>
    document.addEventListener(name, (event) => event.pointerId === down.pointerId && hear(event), {
      signal: listening.signal,
    });
  on('pointermove', move);
  on('pointerup', end);
  on('pointercancel', end);
}

const styles = StyleSheet.create({
  swipeable: { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
});
