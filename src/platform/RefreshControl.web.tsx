import type { ReactElement } from 'react';
import { cloneElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RefreshControlProps, ViewStyle } from 'react-native';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { RefreshIcon } from '@/assets/icons';

import { dropNextPress } from './press.web';

const COLOR = '#911885';
const SIZE = 38;
/** Room for the indicator's shadow, and for the indicator below the edge. */
const MARGIN = 12;
/** How far the indicator comes down before letting go refreshes. */
const ENOUGH = SIZE + 2 * MARGIN;

type BrowserRefreshControlProps = RefreshControlProps & {
  /** The scroll view, which wraps itself in its control. */
  children?: ReactElement<{ style: ViewStyle }>;
};

/** Pulled down with a finger or the mouse. For the keyboard it is a button that shows while it has the focus. */
export function RefreshControl({ refreshing, onRefresh, style, children }: BrowserRefreshControlProps) {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const [isFocused, setIsFocused] = useState(false);

  const refresh = useEffectEvent(() => !refreshing && onRefresh?.());
  useEffect(() => followPull(frame.current as unknown as HTMLElement, setPulled, refresh), []);

  const distance = refreshing || isFocused ? ENOUGH : pulled;
  return (
    <View ref={frame} style={[styles.frame, style]}>
      {children && cloneElement(children, { style: styles.scroller })}
      <Pressable
        role="button"
        aria-label="Refresh"
        aria-busy={refreshing}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onPress={() => !refreshing && onRefresh?.()}
        style={[styles.indicator, { transform: [{ translateY: distance }] }, !pulled && styles.settling]}
      >
        {refreshing ? (
          <ActivityIndicator color={COLOR} />
        ) : (
          <SvgXml xml={RefreshIcon} width={20} height={20} color={COLOR} />
        )}
      </Pressable>
    </View>
  );
}

function followPull(frame: HTMLElement, onPull: (distance: number) => void, onRefresh: () => void) {
  const scroller = frame.firstElementChild as HTMLElement;
  // Else the browser takes the pull for a wish to load the page anew.
  scroller.style.overscrollBehaviorY = 'contain';

  let start: number | undefined;
  let distance = 0;
  const pullTo = (to: number) => onPull((distance = to));
  const begin = (y: number) => (start = scroller.scrollTop > 0 ? undefined : y);
  const move = (y: number) => {
    if (start !== undefined) pullTo(Math.min(Math.max((y - start) / 2, 0), ENOUGH));
  };
  const end = () => {
    start = undefined;
    if (!distance) return;
    if (distance === ENOUGH) onRefresh();
    pullTo(0);
  };

  const listening = new AbortController();
  const on = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => frame.addEventListener(name, listener, { passive: true, signal: listening.signal });
  on('touchstart', ({ touches }) => begin(touches[0]!.clientY));
  on('touchmove', ({ touches }) => move(touches[0]!.clientY));
  on('touchend', end);
  on('touchcancel', end);
  on('mousedown', ({ clientY }) => begin(clientY));
  on('mousemove', ({ clientY }) => move(clientY));
  on('mouseleave', end);
  on('mouseup', () => {
    if (distance) dropNextPress();
    end();
  });
  return () => listening.abort();
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  scroller: { flex: 1, overflow: 'scroll' },
  indicator: {
    position: 'absolute',
    top: -SIZE - MARGIN,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px #34343433',
  },
  settling: { transitionProperty: 'transform', transitionDuration: '0.2s' } as ViewStyle,
});
