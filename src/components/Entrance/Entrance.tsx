import type { PropsWithChildren } from 'react';
import { useEffect, useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CSSAnimationProperties } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';

type EntranceProps = PropsWithChildren<{
  /** How far below its place the content starts; negative for above. */
  fromY: number;
  duration: number;
  style?: StyleProp<ViewStyle>;
}>;

/** Fades its content in while it glides to its place, once. The room is taken from the start. */
export function Entrance({ fromY, duration, style, children }: EntranceProps) {
  // A browser would play the animation again each time that a hidden tab comes to the front.
  const [hasArrived, setHasArrived] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasArrived(true), duration);
    return () => clearTimeout(timer);
  }, [duration]);

  const entrance = useMemo(
    (): CSSAnimationProperties => ({
      animationName: { from: { opacity: 0, transform: [{ translateY: fromY }] } },
      animationDuration: duration,
    }),
    [fromY, duration],
  );
  return <Animated.View style={[style, !hasArrived && entrance]}>{children}</Animated.View>;
}
