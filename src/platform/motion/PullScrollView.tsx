import { useEffect } from 'react';
import { Vibration } from 'react-native';
import Animated, { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { RefreshControl } from '../RefreshControl';
import { CAN_OVERSCROLL } from '../overscroll';

import type { PullScrollViewProps } from './types';

const PULL_TO_REFRESH_THRESHOLD = -60;

/** Lets the finger feel that a pull has gone far enough. */
const vibrate = () => Vibration.vibrate();

/** A page whose scrolling others follow, and that takes a pull past its top for a wish to refresh. */
export function PullScrollView({ scrollY, isRefreshing, onRefresh, ...rest }: PullScrollViewProps) {
  const ref = useAnimatedRef<Animated.ScrollView>();
  const mayVibrate = useSharedValue(false);

  const onScroll = useAnimatedScrollHandler({
    onBeginDrag: () => mayVibrate.set(true),
    onScroll: ({ contentOffset: { y } }) => {
      scrollY.set(y);
      if (y > PULL_TO_REFRESH_THRESHOLD || !mayVibrate.get()) return;
      mayVibrate.set(false);
      scheduleOnRN(vibrate);
    },
    onEndDrag: ({ contentOffset: { y } }) => {
      mayVibrate.set(false);
      if (y <= PULL_TO_REFRESH_THRESHOLD) scheduleOnRN(onRefresh);
    },
  });

  useEffect(() => {
    // The page stays pulled down meanwhile. Who reads further down isn't thrown back to the top.
    if (CAN_OVERSCROLL && scrollY.get() <= 0)
      ref.current?.scrollTo({ y: isRefreshing ? PULL_TO_REFRESH_THRESHOLD : 0 });
  }, [isRefreshing, ref, scrollY]);

  return (
    <Animated.ScrollView
      {...rest}
      ref={ref}
      scrollToOverflowEnabled
      scrollEventThrottle={16}
      onScroll={onScroll}
      refreshControl={
        CAN_OVERSCROLL ? undefined : (
          <RefreshControl
            refreshing={isRefreshing}
            progressViewOffset={-PULL_TO_REFRESH_THRESHOLD}
            onRefresh={onRefresh}
          />
        )
      }
    />
  );
}
