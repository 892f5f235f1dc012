import type { ReactNode } from 'react';
import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { clipped } from '@/platform/clipped';
import type { Motion } from '@/platform/motion';
import {
  glide,
  MovingView,
  onScriptThread,
  SwipeView,
  useMotion,
  useMotionReaction,
} from '@/platform/motion';
import { useScreenFocus } from '@/platform/screenFocus';

interface PagerProps {
  pageCount: number;
  /** The window's, unless told otherwise. */
  pageWidth?: number;
  index: number;
  /** Told where a swipe leads. Where the index stays as it is, the pages move back. Without it nobody can swipe. */
  onIndexChange?: (index: number) => void;
  /** Told when a swipe begins and ends. */
  onHold?: (isHeld: boolean) => void;
  renderPage: (index: number) => ReactNode;
  /** Whether the first page follows the last. */
  loops?: boolean;
  /** How many pages on each side of the current one are drawn. With none, the one before stays until it has slid out. */
  reach?: number;
  /** The page that `reach` counts from, for an owner who follows the pages that pass on a long way. */
  reachFrom?: number;
  /** Where the current page rests. */
  align?: 'center' | 'start';
  /** Milliseconds of the move to a new `index`. */
  moveDuration?: number;
  /** Is told in every frame where the pages stand: 2.5 is halfway from page 2 to page 3. Never past one round. */
  offset?: Motion;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side. They follow the finger, or the mouse, and settle one by one. */
export function Pager({
  pageCount,
  pageWidth: ownWidth,
  index,
  onIndexChange,
  onHold = () => {},
  renderPage,
  loops = false,
  reach = pageCount,
  reachFrom = index,
  align = 'center',
  moveDuration = 300,
  offset,
  style,
}: PagerProps) {
  const window = useWindowDimensions();
  const pageWidth = ownWidth ?? window.width;
  /** In pages; where the pages loop it counts on past the last. */
  const position = useMotion(index);
  const dragStart = useMotion(index);
  const [swipes, setSwipes] = useState(0);
  const leaving = useLeavingPage(reach === 0 ? index : undefined, moveDuration);

  const moveTo = useEffectEvent((to: number) =>
    moveDuration ? glide(position, to, { duration: moveDuration }) : position.set(to),
  );
  useEffect(() => {
    const rounds = loops ? Math.round((position.get() - index) / pageCount) : 0;
    moveTo(index + rounds * pageCount);
  }, [index, swipes, loops, pageCount, position]);

  useMotionReaction(position, (place) => {
    'worklet';
    offset?.set(loops ? modulo(place, pageCount) : place);
  });

  const settle = (step: number) => {
    const page = index + step;
    onHold(false);
    setSwipes(swipes + 1);
    const target = loops ? modulo(page, pageCount) : Math.min(Math.max(page, 0), pageCount - 1);
    if (target !== index) onIndexChange?.(target);
  };

  const pickUp = () => {
    'worklet';
    dragStart.set(position.get());
    onScriptThread(onHold, true);
  };
  const follow = (distance: number) => {
    'worklet';
    const to = dragStart.get() - distance / pageWidth;
    position.set(loops ? to : Math.min(Math.max(to, -0.2), pageCount - 0.8));
  };
  const letGo = (distance: number, speed: number) => {
    'worklet';
    const moved = -(distance + speed * 0.2) / pageWidth;
    onScriptThread(settle, Math.abs(moved) < 0.4 ? 0 : Math.sign(moved));
  };

  return (
    <SwipeView
      isEnabled={pageCount > 1 && Boolean(onIndexChange)}
      onStart={pickUp}
      onMove={follow}
      onEnd={letGo}
      style={[clipped, style]}
    >
      {Array.from({ length: pageCount }, (_, page) => {
        const distance = Math.abs(page - reachFrom);
        const isNear = distance <= reach || (loops && pageCount - distance <= reach);
        const isLeaving = !isNear && page === leaving;
        return (
          (isNear || isLeaving) && (
            <Page
              key={page}
              page={page}
              position={position}
              width={pageWidth}
              align={align}
              round={loops ? pageCount : undefined}
              isLeaving={isLeaving}
              onFocus={() => page !== index && onIndexChange?.(page)}
            >
              {reach === 0 ? <LonePage isLeaving={isLeaving}>{renderPage(page)}</LonePage> : renderPage(page)}
            </Page>
          )
        );
      })}
    </SwipeView>
  );
}

function useLeavingPage(index: number | undefined, moveDuration: number) {
  const [shown, setShown] = useState<{ index?: number; leaving?: number }>({ index });
  if (shown.index !== index) setShown({ index, leaving: shown.index });
  useEffect(() => {
    if (shown.leaving === undefined) return;
    const timer = setTimeout(() => setShown({ index: shown.index }), moveDuration);
    return () => clearTimeout(timer);
  }, [shown, moveDuration]);
  return shown.leaving;
}

interface PageProps {
  page: number;
  position: Motion;
  width: number;
  align: PagerProps['align'];
  /** Number of pages in a round, where they loop. */
  round?: number;
  isLeaving: boolean;
  onFocus: () => void;
  children: ReactNode;
}

function Page({ page, position, width, align, round, isLeaving, onFocus, children }: PageProps) {
  // How many pages of a round lie to the left. At the edge, a page that has left is needed on the right at once.
  const behind = align === 'start' ? 0.999 : (round ?? 0) / 2;
  const side = align === 'start' ? { left: 0 } : { marginLeft: -width / 2 };
  const placeAt = (pages: number) => {
    'worklet';
    const away = page - pages;
    const nearest = round ? modulo(away + behind, round) - behind : away;
    return { transform: [{ translateX: nearest * width }] };
  };
  return (
    <MovingView
      motion={position}
      styleAt={placeAt}
      onFocus={onFocus}
      aria-hidden={isLeaving}
      style={[styles.page, { width }, side, isLeaving && styles.leaving]}
    >
      {children}
    </MovingView>
  );
}

/** A page without neighbours is like a screen: the focus leaves it with the turn, and goes to the one that comes. */
function LonePage({ isLeaving, children }: Pick<PageProps, 'isLeaving' | 'children'>) {
  const page = useScreenFocus(!isLeaving);
  return (
    <View ref={page} style={styles.lone}>
      {children}
    </View>
  );
}

function modulo(value: number, divisor: number) {
  'worklet';
  return ((value % divisor) + divisor) % divisor;
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, bottom: 0, left: '50%' },
  lone: { flex: 1 },
  leaving: { pointerEvents: 'none' },
});
