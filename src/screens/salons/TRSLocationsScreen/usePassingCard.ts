import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** The card nearest to the resting place. It changes once for each card that passes, not with every frame. */
export function usePassingCard(offset: SharedValue<number>, count: number) {
  const [card, setCard] = useState(0);
  useAnimatedReaction(
    () => Math.round(offset.get()) % Math.max(count, 1),
    (now, before) => {
      if (now !== before) scheduleOnRN(setCard, now);
    },
  );
  return card;
}
