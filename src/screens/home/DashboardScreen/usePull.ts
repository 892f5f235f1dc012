import { useEffect } from 'react';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { CAN_OVERSCROLL, vibrate } from '@/platform/overscroll';

export const PULL_TO_REFRESH_THRESHOLD = -60;

/** Follows the page's scrolling on the animation thread, and takes a pull past its top for a wish to refresh. */
export function usePull(isRefetching: boolean, onPullToRefresh: () => void) {
  const ref = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useSharedValue(0);
  const mayVibrate = useSharedValue(false);

  const onScroll = useAnimatedScrollHandler({
    onBeginDrag: () => mayVibrate.set(true),
    onScroll: ({ contentOffset: { y }, layoutMeasurement }) => {
      // A browser reports once more when the scrolling has ended, and a page that was hidden meanwhile seems to be at its top.
      if (layoutMeasurement.height === 0) return;
      scrollY.set(y);
      if (y > PULL_TO_REFRESH_THRESHOLD || !mayVibrate.get()) return;
      mayVibrate.set(false);
      scheduleOnRN(vibrate);
    },
    onEndDrag: ({ contentOffset: { y } }) => {
      mayVibrate.set(false);
      if (y <= PULL_TO_REFRESH_THRESHOLD) scheduleOnRN(onPullToRefresh);
    },
  });

  useEffect(() => {
    // The page stays pulled down meanwhile. Who reads further down isn't thrown back to the top.
    if (CAN_OVERSCROLL && scrollY.get() <= 0)
      ref.current?.scrollTo({ y: isRefetching ? PULL_TO_REFRESH_THRESHOLD : 0 });
  }, [isRefetching, ref, scrollY]);

  return { ref, scrollY, onScroll };
}
