import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import type { SwipeViewProps } from './types';
import { SWIPE_SLOP } from './types';

/** Stands around the app, and inside each window of its own: gestures don't reach from one into the other. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';

/** Follows a finger that goes sideways, and leaves one that goes up or down to the page. */
export function SwipeView({ isEnabled, onStart, onMove, onEnd, ...view }: SwipeViewProps) {
  const swipe = Gesture.Pan()
    .enabled(isEnabled)
    .activeOffsetX([-SWIPE_SLOP, SWIPE_SLOP])
    .failOffsetY([-SWIPE_SLOP, SWIPE_SLOP])
    .onStart(() => onStart())
    .onUpdate(({ translationX }) => onMove(translationX))
    .onEnd(({ translationX, velocityX }) => onEnd(translationX, velocityX));
  return (
    <GestureDetector gesture={swipe}>
      <View {...view} />
    </GestureDetector>
  );
}
