import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { Circle } from 'react-native-svg';

import { wantsLessMotion } from './lessMotion.web';
import type { Glide, MotionReaction, MovingCircleProps, MovingViewProps } from './types';

export const onScriptThread = <Args extends unknown[]>(act: (...args: Args) => void, ...args: Args) =>
  act(...args);

class BrowserMotion {
  private listeners = new Set<() => void>();
  /** The next step of a glide. */
  frame = 0;

  constructor(private value: number) {}

  get = () => this.value;

  set(value: number) {
    cancelAnimationFrame(this.frame);
    this.value = value;
    [...this.listeners].forEach((listener) => listener());
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
}

export const useMotion = (initial: number) => useState(() => new BrowserMotion(initial))[0];

const slowAtBothEnds = (time: number) => (time < 0.5 ? 2 * time ** 2 : 1 - 2 * (1 - time) ** 2);

export function glide(motion: BrowserMotion, to: number, { duration, easing = slowAtBothEnds }: Glide) {
  const from = motion.get();
  const start = performance.now();
  function step() {
    const time = (performance.now() - start) / duration;
    if (time >= 1) return motion.set(to);
    motion.set(from + (to - from) * easing(time));
    motion.frame = requestAnimationFrame(step);
  }
  if (from === to || wantsLessMotion()) motion.set(to);
  else step();
}

export function useMotionReaction(motion: BrowserMotion, react: MotionReaction) {
  const before = useRef<number>(null);
  useEffect(() => {
    function hear() {
      react(motion.get(), before.current);
      before.current = motion.get();
    }
    hear();
    return motion.subscribe(hear);
  }, [motion, react]);
}

const useValueOf = ({ subscribe, get }: BrowserMotion) => useSyncExternalStore(subscribe, get);

type InBrowser<Props> = Omit<Props, 'motion'> & { motion: BrowserMotion };

/** Only this view is drawn again in each frame: its children stay the same. */
export function MovingView({ motion, styleAt, style, ...rest }: InBrowser<MovingViewProps>) {
  return <View {...rest} style={[style, styleAt(useValueOf(motion))]} />;
}

export function MovingCircle({ motion, propsAt, ...rest }: InBrowser<MovingCircleProps>) {
  return <Circle {...rest} {...propsAt(useValueOf(motion))} />;
}
